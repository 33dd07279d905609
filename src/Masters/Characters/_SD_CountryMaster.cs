namespace Orvel.Masters;

/// <summary>A country that characters come from.</summary>
public class _SD_CountryMaster
{
    public int ID;
    public string name;
    /// <summary>The emblem, counted from 1; 101 for characters from an event.</summary>
    public int icon_id;
}
