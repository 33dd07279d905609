namespace Orvel.Masters;

/// <summary>A page of the help menu.</summary>
public class _SD_HelpMaster
{
    public int ID;
    public int category;
    public string category_name;
    public string name;
    public int display_id;
    public string URL;
}
