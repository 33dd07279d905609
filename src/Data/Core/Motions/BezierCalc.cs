namespace Orvel.Game;

/// <summary>Curves through a first and a last value, drawn towards those between them.</summary>
public static class BezierCalc
{
    public static float BezierCurve(float t, float totaltime, IReadOnlyList<float>? list) => Evaluate_Float(MathF.Min(t, totaltime) / totaltime, list);

    /// <summary>The value at a share from 0 to 1; 0 without values.</summary>
    public static float Evaluate_Float(float t, IReadOnlyList<float>? list)
    {
        float value = 0;
        for (int i = 0, degree = (list?.Count ?? 0) - 1; i <= degree; i++)
            value += list![i] * Bernstein(degree, i, t);
        return value;
    }

    public static float Bernstein(int n, int i, float t) => Binomial(n, i) * MathF.Pow(t, i) * MathF.Pow(1 - t, n - i);

    public static float Binomial(int n, int k) => Factorial(n) / (Factorial(k) * Factorial(n - k));

    public static float Factorial(int a)
    {
        float product = 1;
        for (var i = 2; i <= a; i++)
            product *= i;
        return product;
    }
}
