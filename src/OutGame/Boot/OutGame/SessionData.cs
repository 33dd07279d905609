namespace Orvel.OutGame;

/// <summary>What the out-game scene has made of the master tables, for everybody until the player returns to the title.</summary>
public sealed class SessionData
{
    private static SessionData? instance;

    public static SessionData Instance => instance ??= new SessionData();

    /// <summary>By quest area.</summary>
    public IReadOnlyDictionary<int, QuestDataBank> quest_Models { get; set; } = new Dictionary<int, QuestDataBank>();

    /// <summary>The campaign of each quest area that has one.</summary>
    public IReadOnlyDictionary<int, QuestCampaignModel> quest_Campaigns { get; set; } = new Dictionary<int, QuestCampaignModel>();

    public MissionCollection mission_GuildModels { get; set; } = new([]);

    /// <summary>Where the player last stood in the trial; none before he has been there.</summary>
    public int? TrialStep { get; set; }

    public static void Reset() => instance = null;
}
