namespace Orvel.Masters;

/// <summary>A bonus group.</summary>
public class _SD_GachaBonusMaster
{
    public int ID;
}
