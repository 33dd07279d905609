namespace Orvel.Masters;

/// <summary>A country that characters come from.</summary>
public class _SD_CountryMaster
{
    public int ID;
    public string name;
    public int icon_id;
}
