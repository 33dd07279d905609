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
        var missions = All<_SD_QuestMissionMaster>().ToLookup(DefineTexts.GetQuestMissinExplainText);
        Assert.All(missions, x => Assert.True(Array.Exists(Ways, way => Regex.IsMatch(x.Key, way.Asked)), $"No test knows missions like 「{x.Key}」. Add a way to reach what it asks for."));
        foreach (var (asked, reach, isLost) in Ways)
        {
            Restart();
            foreach (var (number, mission) in missions.Select(x => (Read: Regex.Match(x.Key, asked), Mission: x.First())).Where(static x => x.Read.Success)
                .Select(static x => (x.Read.Groups["n"].Success ? (int)PromisedText.Number(x.Read.Groups["n"]) : 1, x.Mission)).OrderBy(static x => x.Item1))
            {
                Battle.modelData.QuestData!.quest_mission_id = [mission.ID];
                reach(number - 1);
                Assert.Equal(isLost, Battle.CheckQuestMissionClearIDs().Contains(mission.ID));
                reach(number);
                Assert.Equal(!isLost, Battle.CheckQuestMissionClearIDs().Contains(mission.ID));
            }
        }
    }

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
