namespace Orvel.InGame;

/// <summary>A line that goes up a level whenever it is reached. Heights are meters.</summary>
/// <param name="first">Height of level 0.</param>
/// <param name="step">From level 0 to level 1; each further step is longer by the growth.</param>
public sealed class RisingLine(int first, int step, int growth)
{
    /// <summary>How often it has risen.</summary>
    public int RizeCount { get; set; }

    public int Height => HeightOf(RizeCount);

    public int HeightOf(int level) => first + level * step + level * (level - 1) / 2 * growth;

    /// <summary>How many levels lie at or below a height; that is also the first level above it.</summary>
    public int CountReached(int meter)
    {
        if (step <= 0 || first > meter)
            return 0;
        var level = 1;
        while (HeightOf(level) <= meter && HeightOf(level) > HeightOf(level - 1))
            level++;
        return level;
    }

    /// <summary>The highest level at or below a height; at least level 0.</summary>
    public int HeightReached(int meter) => HeightOf(Math.Max(0, CountReached(meter) - 1));

    public bool IsLevel(int meter) => Enumerable.Range(0, RizeCount + 1).Any(x => HeightOf(x) == meter);
}
