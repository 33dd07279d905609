namespace Orvel.OutGame;

/// <summary>A line in the list of missions: a mission, the name of an event, or a word on why an event has nothing to show.</summary>
public sealed record MissionScrollItemData(MissionData? missionData = null, string? eventTitle = null, string? eventPanelText = null)
{
    public const string NOTSHOW_MESSAGE = "表示可能なミッションはありません";
    public const string ALLCLEAR_MESSAGE = "全ミッションをクリアしました";

    public bool CanReceiveContent => missionData is { IsRewardReceivable: true };
}
