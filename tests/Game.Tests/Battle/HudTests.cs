using System.Numerics;
using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>What stands around the tower while the player builds.</summary>
public sealed class HudTests : BattleTest
{
    [Fact]
    public void A_boss_quest_shows_the_damage_done_so_far()
    {
        Begin(BossQuest);
        Assert.Equal("0", Shown);
        while (Battle.TotalDamage < 1000)
            Drop();
        Assert.Equal($"{Battle.TotalDamage:#,0}", Shown);
    }

    /// <summary>They would flash up before the victory sends them away again.</summary>
    [Fact]
    public void What_has_made_way_for_the_last_blow_stays_away()
    {
        Begin(BossQuest, level: 60);
        Component[] displays = [Scenes.Find<TimeViewManager>()!, Scenes.Find<BeginnerSupportUI>()!, Scenes.Find<TotalDamageDisplayer>()!];
        HashSet<Component> gone = [], back = [];
        while (!IsVictoryTold())
        {
            gone.Clear();
            back.Clear();
            Battle.OrvelBattleTouchManagerObj.Drop(Blocks.GeneOrvelObject!);
            WaitFor(() =>
            {
                foreach (var display in displays)
                    (!IsSeen(display) ? gone : gone.Contains(display) ? back : []).Add(display);
                return IsPlayersTurn || IsVictoryTold();
            }, 2 * Patience);
        }
        Assert.Equal(displays, gone);
        Assert.Empty(back);

        static bool IsVictoryTold() => Scenes.Find<GameResult_QuestClearManager>() is { isPlaying: true };

        static bool IsSeen(Component display) => display.Object.IsActive && display.Object.AreaOnScreen().Overlaps(Screen.Area);
    }

    [Fact]
    public void The_battery_is_that_of_the_machine()
    {
        var ofMachine = Device.ReadBattery;
        try
        {
            foreach (var battery in (Battery?[])[null, new Battery(43, IsCharging: true)])
            {
                Renew();
                Device.ReadBattery = () => battery;
                Begin(FirstQuest);
                Assert.Equal(battery == null ? null : "43%", Scenes.Find<BatteryStatusDisplay>()?.Below<Label>()?.Text);
            }
        }
        finally { Device.ReadBattery = ofMachine; }
    }

    [Fact]
    public void Effects_lie_over_those_whom_they_meet()
    {
        Begin(FirstQuest);
        var (party, enemies) = (PlaceOf(Battle.uimanager.SkillEffectToPlayerPositionManager), PlaceOf(Battle.uimanager.SkillEffectToEnemyPositionManager));
        Assert.Equal((540, 540), ((int)MathF.Round(party.X), (int)MathF.Round(enemies.X)));
        Assert.InRange(party.Y, 100, 400);
        Assert.InRange(enemies.Y, 1400, 1700);

        System.Numerics.Vector2 PlaceOf(Component effects) => Battle.uiCamera.ToScreen(effects.Object.WorldPosition);
    }

    [Fact]
    public void An_effect_that_is_over_does_not_come_again_after_a_look_at_the_tower()
    {
        Begin(FirstQuest);
        var member = Battle.PartyMembersManagerObj.partyCharas[0];
        foreach (var effect in (CharacterEffect[])[CharacterEffect.Buff, CharacterEffect.Debuff, CharacterEffect.Resist, CharacterEffect.Poison, CharacterEffect.SleepActive])
            member.ShowEffect(effect);
        Assert.Equal(5, CountEffects());
        Frames(60);
        Battle.SetOrvelViewMode(true);
        Frames(10);
        Battle.SetOrvelViewMode(false);
        Frames(2);
        Assert.Equal(0, CountEffects());

        int CountEffects() => member.AllBelow<ClipPlayer>().Count(static x => x.Object.Parent!.Name.StartsWith("effects") && x.IsPlaying);
    }

    /// <summary>Cut short, it would lie there afterwards.</summary>
    [Fact]
    public void A_show_goes_on_while_the_player_looks_at_the_tower()
    {
        Begin(FirstQuest);
        Battle.uimanager.RockBlockAllStartEffect();
        var show = Battle.uimanager.AllBelow<ClipPlayer>().First(static x => x.Object.Name == "locked");
        Battle.SetOrvelViewMode(true);
        Assert.True(show.IsPlaying);
        Frames(60);
        Battle.SetOrvelViewMode(false);
        Assert.False(show.IsPlaying);
    }

    [Fact]
    public void A_ready_skill_shines_no_more_once_the_battle_is_won()
    {
        Begin(FirstQuest);
        var member = Battle.PartyMembersManagerObj.partyCharas[0];
        member.ChargeSkill(int.MaxValue);
        Frames(60);
        Assert.Equal(2, CountShining());
        member.StartClearMotion(0);
        Frames(90);
        Assert.Equal(0, CountShining());

        int CountShining() => member.AllBelow<ClipPlayer>().Count(static x => x.Object.Name is "glow" or "full" && x.Get<Group>() is { Alpha: > 0 });
    }

    /// <summary>The answers of both dialogs lie at the same places.</summary>
    [Fact]
    public void A_second_tap_on_giving_up_does_not_answer_whether_that_is_meant()
    {
        Begin(FirstQuest);
        Battle.uimanager.OnLoseOpen();
        WaitFor(static () => Scenes.Find<ContinueWindowManager>() is { isOpen: true });
        Frames(30);
        var giveUp = Scenes.Find<ContinueWindowManager>()!.AllBelow<Button>().First(static x => x.Object.Name == "giveUp").Object.AreaOnScreen().Middle;
        for (var tap = 0; tap < 2; tap++)
        {
            TouchSource.Begin(0, giveUp);
            TouchSource.End(0, giveUp);
            Frames(6);
        }
        Frames(30);
        Assert.True(Scenes.Find<GiveupWindowManager>()?.isOpen);
    }

    [Fact]
    public void A_second_press_of_the_back_key_does_not_answer_the_dialog_that_the_first_has_led_to()
    {
        Begin(FirstQuest);
        var hud = Battle.uimanager;
        hud.OpenDialog_Async<InGameQuestAdviceDialog>(DefinePaths.INGAME_DIALOG_QUEST_ADVICE, x => x.SetData(1, () => hud.OpenDialog(DefinePaths.INGAME_DIALOG_ONCE_AGAIN), null));
        WaitFor(static () => Scenes.Find<InGameQuestAdviceDialog>() is { CanNotAction: false });
        hud.DialogBackKey();
        WaitFor(static () => Scenes.Find<InGameQuestOnceAgainWindowManager>() is { isOpen: true });
        var question = Scenes.Find<InGameQuestOnceAgainWindowManager>()!;
        hud.DialogBackKey();
        Assert.True(question.isOpen);
        Frames(30);
        hud.DialogBackKey();
        Assert.False(question.isOpen);
    }

    [Fact]
    public void A_skill_is_explained_as_long_as_the_finger_rests_on_it()
    {
        Begin(FirstQuest);
        var icon = new Vector2(100, 100);
        TouchSource.Begin(0, icon);
        WaitFor(static () => Scenes.Find<InGameSkillDetail>() != null);
        Frames(30);
        Assert.True(Scenes.Find<InGameSkillDetail>()?.isOpen);
        TouchSource.End(0, icon);
        WaitFor(static () => Scenes.Find<InGameSkillDetail>() == null);
    }

    [Fact]
    public void A_calm_tap_on_a_weak_computer_uses_the_skill()
    {
        Begin(BossQuest);
        Battle.PartyMembersManagerObj.partyCharas[0].ChargeSkill(int.MaxValue);
        WaitFor(() => IsPlayersTurn);
        var icon = new Vector2(100, 100);
        TouchSource.Begin(0, icon);
        for (var i = 0; i < 4; i++)
            FrameLoop.Advance(Clock.MostTicksInOneFrame);
        TouchSource.End(0, icon);
        Frames(1);
        Assert.True(Battle.playerActionController.isSkillPlaying);
        Assert.False(Battle.HoldsBlock);
    }

    [Theory]
    [InlineData(-5, true)]
    [InlineData(5, false)]
    public void A_finger_that_slides_off_a_skill_does_not_use_it(float beyondEdge, bool isUsed)
    {
        Begin(BossQuest);
        var member = Battle.PartyMembersManagerObj.partyCharas[0];
        member.ChargeSkill(int.MaxValue);
        WaitFor(() => IsPlayersTurn);
        var button = member.Below<InMainGameButton>()!.Object.AreaOnScreen();
        var edge = button.Middle with { X = button.Max.X };
        TouchSource.Begin(0, edge - new Vector2(20, 0));
        Frames(2);
        TouchSource.Move(0, edge + new Vector2(beyondEdge, 0));
        Frames(2);
        TouchSource.End(0, edge + new Vector2(beyondEdge, 0));
        Frames(1);
        Assert.Equal(isUsed, Battle.playerActionController.isSkillPlaying);
    }

    [Fact]
    public void The_pause_menu_opens_in_auto_mode_too()
    {
        Begin(FirstQuest);
        Battle.uiController.SetAutoMode(true);
        WaitFor(() => Blocks.isFall);
        var button = Battle.OrvelBattleTouchManagerObj.menuOpenButton!.Object.AreaOnScreen().Middle;
        TouchSource.Begin(0, button);
        TouchSource.End(0, button);
        WaitFor(Battle.OrvelBattleTouchManagerObj.IsInGameMenuOpen);
        Frames(60);
        Assert.False(Blocks.isFall);
    }

    /// <summary>A second touch falls on what is still to be seen of it.</summary>
    [Fact]
    public void A_pause_menu_that_is_closing_leads_nowhere()
    {
        Begin(FirstQuest);
        Battle.OrvelBattleTouchManagerObj.OpenMenu();
        Frames(30);
        var menu = Scenes.Find<InGameMenuManager>()!;
        foreach (var second in (Action[])[menu.OnOrvelViewButton, menu.OnSkillViewButton, menu.OnButtonRetry, menu.OnButtonToHome, menu.OnButtonGiveup])
        {
            menu.OnButtonClose();
            second();
            Assert.False(Battle.isOrvelViewMode || Battle.uimanager.isDialogOpen);
            WaitFor(() => !menu.isButtonDownIgnore);
            Battle.OrvelBattleTouchManagerObj.OpenMenu();
        }
    }

    [Fact]
    public void A_pause_menu_leads_to_one_dialog_however_long_that_loads()
    {
        Begin(FirstQuest);
        Battle.OrvelBattleTouchManagerObj.OpenMenu();
        var menu = Scenes.Find<InGameMenuManager>()!;
        menu.OnSkillViewButton();
        menu.OnButtonRetry();
        menu.OnButtonGiveup();
        WaitFor(static () => Scenes.Find<InGameDialogBase>() is { CanNotAction: false });
        Assert.True(menu.isOpen);
        Battle.uimanager.DialogBackKey();
        WaitFor(() => !Battle.uimanager.isDialogOpen);
    }

    [Fact]
    public void A_dialog_that_is_leaving_takes_no_touch()
    {
        Begin(FirstQuest);
        Battle.uimanager.OpenDialog_Async<InGameQuestUnderStaminaError>(DefinePaths.INGAME_DIALOG_STAMINA_SHORTED, static x => x.SetData(static () => { }));
        WaitFor(static () => Scenes.Find<InGameQuestUnderStaminaError>() is { isOpen: true });
        Frames(30);
        var dialog = Scenes.Find<InGameQuestUnderStaminaError>()!;
        var yes = dialog.AllBelow<Button>().First(static x => x.Object.Name == "yes").Object.AreaOnScreen().Middle;
        dialog.BackKey();
        TouchSource.Begin(0, yes);
        Frames(2);
        TouchSource.End(0, yes);
        WaitFor(() => !dialog.IsAlive());
        Assert.False(Battle.uimanager.isDialogOpen);
    }

    [Fact]
    public void A_row_of_effects_is_whole_again_when_its_turn_is_cut_short()
    {
        const int untilItTurns = 60;
        Begin(FirstQuest);
        var row = Battle.PartyMembersManagerObj.partyCharas[0].Below<BuffIconViewManager>()!;
        ShowEffects(5);
        Frames(untilItTurns);
        Assert.NotEqual(1, row.Get<Group>()!.Alpha);
        row.Object.IsOn = false;
        row.Object.IsOn = true;
        Assert.Equal(1, row.Get<Group>()!.Alpha);

        foreach (var count in (int[])[0, 5, 1])
        {
            ShowEffects(count);
            Frames(untilItTurns);
        }
        Assert.Equal((1, 1f), (row.AllBelow<Image>().Count(), row.Get<Group>()!.Alpha));
        CheckErrors();

        void ShowEffects(int count)
        {
            List<bool> icons = [];
            BuffIconViewManager.BuffIconViewListAllOff(icons);
            for (var i = 0; i < count; i++)
                icons[i] = true;
            row.Show(icons);
        }
    }

    /// <summary>Two numbers at the same place can't be read.</summary>
    [Fact]
    public void What_a_skill_takes_from_several_enemies_is_one_number()
    {
        Begin(FirstQuest);
        Battle.uimanager.ShowTotalDamageText(100);
        Battle.uimanager.ShowTotalDamageText(23);
        Assert.Equal("123", Assert.Single(Scenes.FindAll<AttackDamageText>()).Below<NumberText>()!.Below<Label>()!.Text);
    }

    private static string Shown => Scenes.Find<TotalDamageDisplayer>()!.damageText.Text;
}
