namespace Orvel.Masters;

/// <summary>A growth type. No table of it is loaded.</summary>
public class _SD_GrowTypeTableMaster
{
    public int ID;
    public int[] need_exp;
}
