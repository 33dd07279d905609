/*
 * Walks through what follows a battle: the result with its choice, another try, the questions
 * after a defeat, and dialogs. Begin comes first in each test, since the windows are reached
 * through the running battle. ShowResult opens the result and presses on to the choice, while
 * TapOnUntil sends real touches to one place. Windows open and close over several frames, so the
 * tests wait for their state before the next press.
 */
using System.Numerics;
using System.Text.Json;
using Orvel.Engine;
using Orvel.Game.Tests.Api;
using Orvel.InGame;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>What the player may do when a battle is over, and what becomes of dialogs that cannot be shown.</summary>
public sealed class ResultTests : BattleTest
{
    /// <summary>
    /// The quest must refuse 2 stamina and accept 3, so this has to agree with the cost of the
    /// first quest.
    /// </summary>
    private const int QuestCost = 3, QuestLog = 77;

    private GameUIManager Hud => Battle.uimanager;

    private GameResultManager Result => Hud.GetGameResultManager;

    /// <summary>
    /// False as well while there is no such object in the scene.
    /// </summary>
    private static bool IsChoiceShown => Scenes.Find("choice") is { IsActive: true };

    [Fact]
    public void The_quest_is_played_once_more_when_there_is_stamina_for_it()
    {
        // Only the request that prepares a quest gets a log id; others get an empty answer.
        using var server = new FakeServer { Answer = static request => (200, request.Path.EndsWith("prepareQuest") ? $"{{\"quest_log_id\":{QuestLog}}}" : "{}") };
        Begin();
        ShowResult(QuestCost - 1);
        Result.OnButton_RetryOnceMore();
        WaitFor(() => Scenes.Find<InGameQuestUnderStaminaError>() is { isOpen: true });
        Scenes.Find<InGameQuestUnderStaminaError>()!.BackKey();
        WaitFor(() => !Hud.isDialogOpen);
        // A refused try leaves the result open, and the second try below starts from it.
        Assert.True(Result.isOpen);

        GiveStamina(QuestCost);
        Result.OnButton_RetryOnceMore();
        Assert.False(Result.isOpen);
        // The result closes at once, but the log id is there only after the server has answered.
        WaitFor(static () => SettingParameter.HandedOver.logID == QuestLog);
        // The first request must be the one that prepares the quest, so nothing may be sent before
        // it.
        Assert.Equal(FirstQuest, JsonDocument.Parse(server.Requests[0].Body).RootElement.GetProperty("quest_master_id").GetInt32());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Another_try_has_a_price_only_where_it_can_be_had(bool isOver)
    {
        Begin();
        // Closed before the result opens, so that the price is already missing when the choice
        // appears.
        if (isOver)
            CloseQuest();
        ShowResult(QuestCost);
        Assert.Equal(!isOver, Scenes.Find<QuestList_ScrollItem_Cost>() is { Object.IsActive: true });
    }

    /// <summary>つぎへ comes up under his finger.</summary>
    [Fact]
    public void Whoever_taps_on_and_on_reads_his_finds_before_he_can_choose()
    {
        Begin();
        OpenResult(QuestCost);
        // The same place serves before and after the choice appears, so the later taps hit its
        // button.
        TapOnUntil(new(774, 105), static () => IsChoiceShown);
        var shownAt = Clock.RealTime;
        TapOnUntil(new(774, 105), () => !Result.isOpen);
        // Taps must do nothing until the time for seeing is over. They come about a third of a
        // second apart, so the one that counts may be that much late.
        Assert.Equal(Input.SecondsToSee, Clock.RealTime - shownAt, tolerance: 0.4);
    }

    /// <summary>Both questions have つづける at one place.</summary>
    [Fact]
    public void Whoever_taps_on_and_on_after_a_defeat_gives_no_mission_up()
    {
        Begin();
        Battle.PartyMembersManagerObj.SetHPDirect(0);
        Battle.uiController.SetLose();
        TapOnUntil(new(746, 764), static () => Scenes.Find<InGameContinueConfirmWindowManager>() is { isOpen: true });
        // Five seconds of steady tapping must not answer the second question.
        var end = Clock.RealTime + 5;
        TapOnUntil(new(746, 764), () => Clock.RealTime > end);
        Assert.True(Scenes.Find<InGameContinueConfirmWindowManager>() is { isOpen: true });
        // Taps are 9 frames apart; only after this longer pause does one count as meant.
        Frames(15);
        TapOnUntil(new(746, 764), () => Battle.PartyMembersManagerObj.GetNowHP() > 0);
    }

    [Fact]
    public void A_quest_that_has_closed_meanwhile_leads_out()
    {
        Begin();
        ShowResult(QuestCost);
        // Closed only after the choice is shown, so the press itself has to find it out.
        CloseQuest();
        Result.OnButton_RetryOnceMore();
        WaitFor(() => Hud.IsDialogOpen(DefinePaths.INGAME_DIALOG_EVENT_END) && !Hud.CheckDialogLoading);
        // The result stays behind the dialog and closes only with it.
        Assert.True(Result.isOpen);
        // An open dialog may still refuse input, and the back key would then come too early.
        WaitFor(static () => Scenes.Find<Dialog_IngameSingleButton>() is { CanNotAction: false });
        Hud.DialogBackKey();
        Assert.False(Result.isOpen);
    }

    [Fact]
    public void Nobody_waits_for_a_dialog_that_cannot_be_shown()
    {
        Begin();
        var isTold = false;
        Hud.OpenDialog("Dialog_ThatDoesNotExist", () => isTold = true);
        // The dialog counts as open from the call on, before it is known that it cannot be loaded.
        Assert.True(Hud.isDialogOpen);
        WaitFor(() => isTold);
        Assert.False(Hud.isDialogOpen);
        // A further drop shows that the battle goes on.
        Drop();
    }

    /// <summary>The question comes back although it has not quite left.</summary>
    [Fact]
    public void Who_does_not_give_up_after_all_may_still_continue()
    {
        Begin();
        Battle.PartyMembersManagerObj.SetHPDirect(0);
        Battle.uiController.SetLose();
        WaitFor(static () => Scenes.Find<ContinueWindowManager>() is { isOpen: true });
        Scenes.Find<ContinueWindowManager>()!.OnButtonGiveup();
        WaitFor(static () => Scenes.Find<GiveupWindowManager>() is { isOpen: true });
        Scenes.Find<GiveupWindowManager>()!.OnButtonCancel();
        // Both conditions are needed, since the two windows overlap for a while.
        WaitFor(static () => Scenes.Find<GiveupWindowManager>() == null && Scenes.Find<ContinueWindowManager>() is { isOpen: true });
        // The first round backs out of the confirmation, which must bring the question back; the
        // second accepts.
        foreach (var isMeant in (bool[])[false, true])
        {
            WaitFor(static () => Scenes.Find<ContinueWindowManager>() is { isOpen: true });
            Scenes.Find<ContinueWindowManager>()!.OnButtonContinue();
            WaitFor(static () => Scenes.Find<InGameContinueConfirmWindowManager>() is { isOpen: true });
            var question = Scenes.Find<InGameContinueConfirmWindowManager>()!;
            if (isMeant)
                question.OnButtonContinue();
            else
                question.BackKey();
        }
        // Hit points above 0 are the sign that the party is back in the battle.
        WaitFor(() => Battle.PartyMembersManagerObj.GetNowHP() > 0);
    }

    /// <summary>Three taps a second, whatever comes up there.</summary>
    private void TapOnUntil(Vector2 place, Func<bool> isOver) => WaitFor(() =>
    {
        // Press and release come in the same frame, and the condition is looked at 9 frames later.
        TouchSource.Begin(0, place);
        TouchSource.End(0, place);
        Frames(9);
        return isOver();
    });

    /// <summary>
    /// A span from 1 to 2 has long passed by any present clock.
    /// </summary>
    private void CloseQuest() => (Battle.modelData.QuestData!.start_at, Battle.modelData.QuestData.end_at) = (1, 2);

    /// <summary>
    /// Writes the present player and club back unchanged, so that only the stamina differs.
    /// </summary>
    private static void GiveStamina(int stamina) => Run(PlayerDataStore.DataStore.UpdatePlayerData(
        new GetPlayerRequest(player: true),
        new GetPlayerResult(
            player: PlayerDataStore.DataStore.Player, player_titles: [], player_club: PlayerDataStore.DataStore.Club,
            player_stamina: new PlayerStamina(stamina, 60, ServerClock.Instance.GetNowUnixSeconds(), 0))));

    /// <summary>Up to the choice between the next quest and the same once more.</summary>
    private void ShowResult(int stamina)
    {
        OpenResult(stamina);
        // The result has several steps, so it is pressed again at each check until the choice is
        // there.
        WaitFor(() =>
        {
            Result.OnNextSceneButton();
            return IsChoiceShown;
        });
    }

    private void OpenResult(int stamina)
    {
        // The store and the result data get the same stamina, so that they agree.
        GiveStamina(stamina);
        var log = new PlayerQuestLog(1, FirstQuest, 0, false, 0, 0, null, null, null, null, null, null, null, null);
        Result.ResultStart(Battle, GameResultManager.CResultData.Of(Battle, log, new GetQuestLogResult(null, log, null), stamina));
    }
}
