namespace Orvel.Masters;

/// <summary>How the computer opponent weighs a place for its block, by the height of its stack.</summary>
public class _SD_AiEvaluationMaster
{
    public int ID;
    public int hight_min;
    public int hight_max;
    public int ai_coefficient_a;
    public int ai_coefficient_b;
    public int ai_coefficient_c;
    public int ai_coefficient_d;
    public int ai_coefficient_e;
    public int ai_coefficient_f;
}
