namespace Orvel.Masters;

/// <summary>The points that fill the beginners' support; each list runs by difficulty.</summary>
public class _SD_BeginnerSupportMaster
{
    public int ID;
    /// <summary>For the first turn in a row in which a block falls; then for the second and any later one.</summary>
    public int[] block1fall;
    public int[] block2fall;
    public int[] block3fall;
    /// <summary>When the party falls below half of its hit points; then below 40, 30 and 20 per cent.</summary>
    public int[] hpdown1;
    public int[] hpdown2;
    public int[] hpdown3;
    public int[] hpdown4;
    /// <summary>For the second turn in a row without a fall.</summary>
    public int[] block_ok;
}
