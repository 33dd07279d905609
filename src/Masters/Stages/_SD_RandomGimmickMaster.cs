namespace Orvel.Masters;

/// <summary>The gimmicks that a versus battle draws from.</summary>
public class _SD_RandomGimmickMaster
{
    public int ID;
    public int[] gimmickeffect_id;
    public int[] gimmick_strength;
    /// <summary>The weight of each in the draw.</summary>
    public int[] gimmick_per;
}
