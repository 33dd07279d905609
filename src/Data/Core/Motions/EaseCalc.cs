using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Values on their way from a least to a most one, by the time since the start. After the whole time they stay where they end.</summary>
public static class EaseCalc
{
    public static float Linear(float t, float totaltime, float max, float min) => Between(min, max, Share(t, totaltime));

    public static float InQuart(float t, float totaltime, float max, float min) => Between(min, max, MathF.Pow(Share(t, totaltime), 4));

    public static float OutQuart(float t, float totaltime, float max, float min) => Between(min, max, 1 - MathF.Pow(1 - Share(t, totaltime), 4));

    public static float InExp(float t, float totaltime, float max, float min) => Between(min, max, Ease.InExponential.At(Share(t, totaltime)));

    public static float OutExp(float t, float totaltime, float max, float min) => Between(min, max, Ease.OutExponential.At(Share(t, totaltime)));

    /// <summary>Goes a little too far and settles.</summary>
    public static float OutBack(float t, float totaltime, float max, float min) => Between(min, max, Ease.OutBack.At(Share(t, totaltime)));

    /// <summary>Up to the most and back.</summary>
    public static float SinCurve(float t, float totaltime, float max, float min) => Between(min, max, MathF.Sin(Share(t, totaltime) * MathF.PI));

    /// <summary>From the most down to as far below the least.</summary>
    public static float CosCurve(float t, float totaltime, float max, float min) => Between(min, max, MathF.Cos(Share(t, totaltime) * MathF.PI));

    private static float Share(float t, float totaltime) => t >= totaltime ? 1 : t / totaltime;

    private static float Between(float min, float max, float share) => (max - min) * share + min;
}
