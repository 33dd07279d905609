namespace Orvel.Masters;

/// <summary>The points that fill the beginners' support; each list runs by difficulty.</summary>
public class _SD_BeginnerSupportMaster
{
    public int ID;
    public int[] block1fall;
    public int[] block2fall;
    public int[] block3fall;
    public int[] hpdown1;
    public int[] hpdown2;
    public int[] hpdown3;
    public int[] hpdown4;
    public int[] block_ok;
}
