using System.Numerics;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>What became of a block that was let fall on a copy of the tower.</summary>
/// <param name="Number">How many places had been tried with it, this one included.</param>
/// <param name="Touched">Where it first met something.</param>
/// <param name="Lost">Blocks that have left the tower.</param>
public sealed record Trial(int Number, float X, float Angle, Vector2 Touched, Vector2 Rest, float TopBefore, float TopAfter, bool IsBalanced, bool IsFit, int Lost)
{
    private const float EVEL_BASE_VALUE = 20, EVEL_BLOCK_LENGTH_X4 = 1.84f, EVEL_VALUE_Z = 10000, EVAL_DROP_BLOCK_VALUE = 40;

    /// <param name="attackHeight">Of the next line, in meters.</param>
    public float Judge(_SD_AiEvaluationMaster terms, int attackHeight) =>
        terms.ai_coefficient_a * Math.Clamp(attackHeight - Rest.Y - 10, 0, EVEL_BASE_VALUE)
        + terms.ai_coefficient_b * Math.Clamp(EVEL_BASE_VALUE - Vector2.DistanceSquared(Touched, Rest), 0, EVEL_BASE_VALUE)
        + terms.ai_coefficient_c * EVEL_BASE_VALUE * Math.Clamp((TopAfter - TopBefore) / EVEL_BLOCK_LENGTH_X4, 0, 1)
        + terms.ai_coefficient_d * (IsBalanced ? EVEL_BASE_VALUE : 0)
        + terms.ai_coefficient_e * (IsFit ? EVEL_BASE_VALUE : 0)
        - terms.ai_coefficient_f * EVAL_DROP_BLOCK_VALUE * Lost + EVEL_VALUE_Z;
}
