namespace Orvel.InGame;

/// <summary>What holds for all matches.</summary>
public static class MatchRules
{
    public const int Season = 1;
}
