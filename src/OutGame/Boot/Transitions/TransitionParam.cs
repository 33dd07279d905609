using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the out-game scene is given by the scene before it.</summary>
public sealed record TransitionParam
{
    /// <summary>The first screen; empty lets the scene choose.</summary>
    public string ToMenuPath { get; init; } = "";

    /// <summary>Where a hint after a defeat has led the player; it opens above the first screen.</summary>
    public DefineEtc.MISSION_GOTO Above { get; init; }

    /// <summary>The quest just played.</summary>
    public int QuestID { get; init; }

    public bool IsClearQuest { get; init; }

    /// <summary>The player wanted to play it once more, and the server did not let it begin.</summary>
    public bool IsRefused { get; init; }

    /// <summary>The quest was won for the first time, by this battle or one before it.</summary>
    public bool IsFirstClear { get; init; }

    /// <summary>The quest's closing story, when the game was closed before it could be told; else 0.</summary>
    public int UntoldStory { get; init; }

    /// <summary>What became of items that ran out of time during the battle.</summary>
    public IReadOnlyList<Conversion_ForItem> Conversion_ForItem { get; init; } = [];

    /// <summary>In a co-op battle this player had chosen the quest.</summary>
    public bool IsQuestSelectPlayer { get; init; }

    /// <summary>Where friends meet again after a battle together; empty for others.</summary>
    public string WaitingRoomID { get; init; } = "";

    /// <summary>Who makes that room.</summary>
    public long WaitingHostID { get; init; }

    /// <summary>The player comes from a story that was read again.</summary>
    public bool IsStory { get; init; }

    /// <summary>That story.</summary>
    public int ScenarioID { get; init; }
}
