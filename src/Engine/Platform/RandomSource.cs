namespace Orvel.Engine;

/// <summary>Random numbers that come again with the same seed.</summary>
public sealed class RandomSource(int seed)
{
    private Random _random = new(seed);

    /// <summary>The one that the game draws from where no other is named.</summary>
    public static RandomSource Shared { get; } = new(Environment.TickCount);

    public void Seed(int seed) => _random = new Random(seed);

    /// <summary>From the first number up to, but not, the second; the first where the two leave nothing.</summary>
    public int Next(int from, int to) => to > from ? _random.Next(from, to) : from;

    /// <summary>Between two numbers, both included.</summary>
    public float Next(float from, float to) => from + (to - from) * _random.NextSingle();
}
