namespace Orvel.Masters;

/// <summary>The texts of the resistance against a type of bad status.</summary>
public class _SD_BadStatusTextMaster
{
    public int ID;
    public int type_id;
    public string resistance_name;
    public string resistance_text;
}
