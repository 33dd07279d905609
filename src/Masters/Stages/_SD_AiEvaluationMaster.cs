namespace Orvel.Masters;

/// <summary>How the computer opponent weighs a place for its block, by the height of its stack.</summary>
public class _SD_AiEvaluationMaster
{
    public int ID;
    /// <summary>The band includes both its ends.</summary>
    public int hight_min;
    public int hight_max;
    /// <summary>How far the block comes to rest below the attack line.</summary>
    public int ai_coefficient_a;
    /// <summary>How close it stays to where it first touched the stack.</summary>
    public int ai_coefficient_b;
    /// <summary>How much the top of the stack rises.</summary>
    public int ai_coefficient_c;
    /// <summary>A balance trick.</summary>
    public int ai_coefficient_d;
    /// <summary>A fit.</summary>
    public int ai_coefficient_e;
    /// <summary>A block that falls off, which counts against the place.</summary>
    public int ai_coefficient_f;
}
