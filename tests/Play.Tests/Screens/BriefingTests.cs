/*
 * Plays the way from the quest lists through the briefing into battle, and the cases in which the
 * player is held up on it. ScreenHere gives each test a new player at the home screen. The tests
 * then change the account or the masters before the screens open, or while they are open, so that
 * what is shown and what holds can differ. Most of the checking is done by the script, whose wait
 * steps fail when a text does not come.
 */
using System.Globalization;
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class BriefingTests
{
    /// <summary>The player has spent his stamina on another device, say.</summary>
    [Fact]
    public void A_quest_that_the_server_refuses_can_be_begun_after_all() => ScreenHere.Play(
        static account => { },
        static async screens =>
        {
            await GameHere.Run("tap Button_quest", "tap Button_story", "tap そらの落とし物", "tap はじめの一段", "wait Button_sortie");
            // Takes exactly what is held, which leaves zero. The game is not told, so it still
            // offers the quest, and the first tap on Button_sortie leads to the recovery. Only the
            // second tap begins the quest.
            ScreenHere.Account(static account => Stamina.Add(account, -Stamina.Held(account)));
            await GameHere.Run("tap Button_sortie", "tap つかう", "tap 回復する", "sleep 1", "shot artifacts/screens/briefing.png", "tap Button_sortie", "tap skipButton", "tap とばす");
            await Delay.Until(static () => Scenes.Active == DefineScene.CONST_INGAME_MAIN);
        });

    /// <summary>
    /// A new player has not played here today, so the row still shows one more time.
    /// </summary>
    [Fact]
    public void A_row_says_how_often_its_area_still_lets_play() => ScreenHere.Play(
        static _ => { },
        static _ => QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(401)!),
        "wait あと1回", "sleep 1", "shot artifacts/screens/daily_quests.png");

    /// <summary>The training of another day has begun while he looked at the list, or at his party.</summary>
    [Theory]
    [InlineData("QuestRow")]
    [InlineData("Button_sortie", "tap QuestRow", "wait Button_sortie", "sleep 1")]
    public void Whoever_chooses_a_quest_that_has_ended_is_refused_once(string button, params string[] way) => ScreenHere.Play(static _ => { }, async _ =>
    {
        var area = OutGame_QuestArea.GetQuestAreaData(401)!;
        QuestList_Base.Open(area);
        // The first case has no further way and taps the row in the list. The second goes on to
        // the briefing, so that it is refused at Button_sortie. The area may close only after
        // these steps, or the list would not show it at all.
        await GameHere.Run(["wait あと1回", "sleep 1", .. way]);
        area.model.master.next_chapter_quest_id = int.MaxValue;
        await GameHere.Run($"tap {button}", "wait いま、開いていません。", "sleep 0.5", "tap 閉じる", "wait \"いま 行けるクエストは ないよ。\"");
    });

    /// <summary>What the player's relics add counts here as it does there.</summary>
    [Fact]
    public void The_party_is_as_strong_in_battle_as_it_was_shown() => ScreenHere.Play(
        static account =>
        {
            // Without relics the two numbers could agree even if one side left out what relics
            // add.
            foreach (var relic in account.Masters.GetAllCrystalMaster())
                account.Crystals.Set(new PlayerCrystal(relic.ID, 30, 0));
        },
        static async screens =>
        {
            await GameHere.Run("tap Button_quest", "tap Button_story", "tap そらの落とし物", "tap はじめの一段", "wait Button_sortie", "sleep 1", "shot artifacts/screens/relics.png");
            // The label groups its digits, so "12,345" has to be read as 12345 whatever the
            // culture of the machine is.
            var shown = int.Parse(Scenes.Find("hpValue")!.Get<Label>()!.Text, NumberStyles.AllowThousands, CultureInfo.InvariantCulture);
            await GameHere.Run("tap Button_sortie", "tap skipButton", "tap とばす");
            // The strength of the party is asked for only when the battle has finished setting
            // itself up.
            await Delay.Until(static () => Scenes.Find<SoloPlayOrvelBattleMain>() is { initFinished: true });
            Assert.Equal(shown, Scenes.Find<SoloPlayOrvelBattleMain>()!.PartyMembersManagerObj.GetMaxHP());
        });

    /// <summary>
    /// The quest lies further down, so the list is dragged up by 1000 before it is tapped. After
    /// the back key it has to be in sight without another drag, which shows that the list has kept
    /// its place.
    /// </summary>
    [Fact]
    public void The_way_back_leads_to_the_quest_in_its_list() => ScreenHere.Play(
        Hoarder.Arrange, static _ => QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(307)!),
        "wait 花火と雲のけいこ", "sleep 1", "drag 540 1500 540 500", "sleep 1.5", "tap 六つの色のけいこ", "wait Button_sortie", "sleep 1", "key Back", "wait 六つの色のけいこ");

    /// <summary>A new player has six weapons, and with 950 no quest starts.</summary>
    [Fact]
    public void Whoever_has_too_much_equipment_reads_what_to_sell() => ScreenHere.Play(
        static account => account.Grant(RewardCategory.EQUIPMENT, 21110, 960), static _ => QuestList_Base.TellOfTooMuchEquipment(), "wait 武器を 17個", "sleep 0.5", "shot artifacts/screens/too_much_equipment.png");
}
