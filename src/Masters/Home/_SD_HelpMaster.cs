namespace Orvel.Masters;

/// <summary>A page of the help menu.</summary>
public class _SD_HelpMaster
{
    public int ID;
    /// <summary>One panel for each, in the order of the table.</summary>
    public int category;
    public string category_name;
    public string name;
    public int display_id;
    public string URL;
}
