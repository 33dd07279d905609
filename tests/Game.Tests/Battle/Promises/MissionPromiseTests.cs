using System.Text.RegularExpressions;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>Missions of quests are met when what their texts ask for is reached, and not one step before.</summary>
public sealed class MissionPromiseTests : PromiseTest
{
    /// <summary>By what a text asks for: how to come to a number of it, and whether that is the end of the mission. The numbers only rise.</summary>
    private (string Asked, Action<int> Reach, bool IsLost)[] Ways =>
    [
        (@"^トリック(?<n>\d+)以上$", n => Battle.AddTrickPoints(n - Tricks.GetTrickPlayTotalPointInner()), false),
        (@"^トリックコンボ最大(?<n>\d+)以上$", ShowTricksInARow, false),
        (@"^オルヴェルの高さ(?<n>\d+)m$", RaiseTo, false),
        (@"^(?<n>\d+)分以内にクリア$", n => WaitFor(() => Battle.uimanager.TurnTimeElapseTotal > 60 * n + 1, 120 * n), true),
        ("^コンティニュー無しでクリア$", Fall, true),
    ];

    [Fact]
    public void They_are_met_in_time()
    {
        var missions = All<_SD_QuestMissionMaster>().DistinctBy(DefineTexts.GetQuestMissinExplainText).ToList();
        foreach (var (asked, reach, isLost) in Ways)
        {
            Restart();
            foreach (var (number, mission) in missions.ConvertAll(x => (NumberIn(x, asked), x)).FindAll(static x => x.Item1 > 0).OrderBy(static x => x.Item1))
            {
                missions.Remove(mission);
                Battle.modelData.QuestData!.quest_mission_id = [mission.ID];
                foreach (var missing in (int[])[1, 0])
                {
                    reach(number - missing);
                    Assert.Equal(missing > 0 == isLost, Battle.CheckQuestMissionClearIDs().Contains(mission.ID));
                }
            }
        }
        Assert.All(missions, static x => Assert.Fail($"No test knows missions like 「{DefineTexts.GetQuestMissinExplainText(x)}」. Add a way to reach what it asks for."));
    }

    /// <summary>0 where the text asks for something else, and 1 where it names none.</summary>
    private static int NumberIn(_SD_QuestMissionMaster mission, string asked) => Regex.Match(DefineTexts.GetQuestMissinExplainText(mission), asked) is not { Success: true } read ? 0
        : read.Groups["n"].Success ? (int)PromisedText.Number(read.Groups["n"]) : 1;

    private void ShowTricksInARow(int count)
    {
        while (Tricks.GetTrickPlayComboCount() < count)
            Earn(() => Roll(360));
    }

    private void Fall(int times)
    {
        while (Battle.ContinueCount < times)
        {
            Party.SetHPDirect(0);
            Drop();
            Continue();
        }
    }
}
