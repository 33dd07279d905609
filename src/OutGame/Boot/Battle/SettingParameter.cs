namespace Orvel.OutGame;

/// <summary>What the scenes of a battle are given by whoever opens them.</summary>
public static partial class SettingParameter
{
    /// <summary>The row of the ranked matches that gives a versus battle its stage.</summary>
    public const int DummyRankMatchID = 1;

    public enum MatchType
    {
        Rank = 0,
        Friend = 1,
    }

    /// <summary>For the battle that opens next; its driver keeps it. <see cref="ToInGame"/> hands it over.</summary>
    public static FromOutGameParamator HandedOver { get; set; } = new();
}
