namespace Orvel.Masters;

/// <summary>A resistance. No table of it is loaded.</summary>
public class _SD_RegistMaster
{
    public int ID;
    public string name;
    public int[] regist_type_id;
    public int[] regist_power;
}
