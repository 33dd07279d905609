namespace Orvel.InGame;

/// <summary>Level and bar on the way from one amount of experience to another.</summary>
/// <param name="levelAt">The level that an amount of experience gives.</param>
/// <param name="startOf">The experience at which a level begins; beyond the last level, that of the last.</param>
public sealed class ExpCourse(int before, int after, int highestLevel, Func<int, int> levelAt, Func<int, int> startOf)
{
    /// <param name="share">0 before, 1 after.</param>
    /// <returns>The level, and the share of it that is reached.</returns>
    public (int Level, float Fill) At(float share)
    {
        var exp = before + (after - before) * share;
        var level = levelAt((int)exp);
        if (level >= highestLevel)
            return (highestLevel, 1);
        var (start, end) = (startOf(level), startOf(level + 1));
        return (level, end > start ? (exp - start) / (end - start) : 1);
    }
}
