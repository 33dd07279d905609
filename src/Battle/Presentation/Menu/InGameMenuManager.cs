using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The pause menu: missions, how the battle stands, and the ways out of it.</summary>
public sealed class InGameMenuManager : Component
{
    private readonly StateMachine _motion = null!;
    private readonly SceneObject _window = null!, _panels = null!, _missionPart = null!, _retryButton = null!, _titleButton = null!, _viewButton = null!, _effectsButton = null!;
    private readonly Rectangle _frame = null!;
    private readonly Label _title = null!, _time = null!, _blocks = null!, _height = null!, _combo = null!;
    private readonly List<InGameMenuQuestMissionStatusView> _missions = [];
    private readonly OrvelViewTouchManager _towerView = null!;

    public OrvelBattleMain battleMainObj { get; set; } = null!;

    public bool isOpen { get; private set; }

    /// <summary>Still to be seen, touches are the menu's.</summary>
    public bool isButtonDownIgnore => _window.IsOn;

    private bool IsMatch => battleMainObj.CurrentGameMode == OrvelBattleMain.GameMode.Match;

    public void OpenWindow()
    {
        _title.Text = battleMainObj.GetQuestTitle();
        foreach (var (place, mission) in _missions.Index())
            mission.SetData(battleMainObj, place);
        Show(_missionPart, !IsMatch);
        ShowBeside(_titleButton, _retryButton, battleMainObj.CurrentGameMode == OrvelBattleMain.GameMode.Solo);
        ShowBeside(_effectsButton, _viewButton, !battleMainObj.IsCoop);
        ShowStatus();
        isOpen = true;
        _window.IsOn = true;
        _motion.Set("IsShow", true);
    }

    /// <summary>The tower's view goes with the menu.</summary>
    public void OnButtonClose()
    {
        if (!isOpen)
            return;
        if (_towerView.Object.IsOn)
            OnOrvelViewButton();
        isOpen = false;
        _motion.Set("IsShow", false);
    }

    public void OnButtonRetry() => Open(DefinePaths.INGAME_DIALOG_RETRYCONFIRM);

    public void OnButtonGiveup()
    {
        if (Open(IsMatch ? DefinePaths.INGAME_DIALOG_GIVEUP_MATCH : DefinePaths.INGAME_DIALOG_GIVEUP_SOLO_BYMENU))
            OnButtonClose();
    }

    public void OnButtonToHome() => Open(IsMatch ? DefinePaths.INGAME_DIALOG_TOTITLECONFIRM_MATCH : DefinePaths.INGAME_DIALOG_TOTITLECONFIRM);

    public void OnSkillViewButton() => Open(DefinePaths.INGAME_DIALOG_ACTIVEEFFECTLIST);

    /// <summary>Shows the whole structure instead of the menu, and the menu again.</summary>
    public void OnOrvelViewButton()
    {
        if (!isOpen)
            return;
        var shows = !_towerView.Object.IsOn;
        if (shows)
            _towerView.Setup(battleMainObj, isViewMenu: true);
        else
            _towerView.ResetStartView();
        _panels.IsOn = !shows;
        _towerView.Object.IsOn = shows;
        battleMainObj.SetOrvelViewMode(shows);
    }

    public void BackKey()
    {
        if (_towerView.Object.IsOn)
            OnOrvelViewButton();
        else
            OnButtonClose();
    }

    /// <summary>In battles with others time goes on meanwhile.</summary>
    protected override void OnFrame()
    {
        if (isOpen)
            ShowTime();
        else if (_motion.State == "Hidden")
            _window.IsOn = false;
    }

    /// <summary>The window is as high as what it shows.</summary>
    private void Show(SceneObject part, bool isOn)
    {
        if (part.IsOn == isOn)
            return;
        part.IsOn = isOn;
        _frame.Size += new Vector2(0, (isOn ? 1 : -1) * part.Rectangle!.Size.Y);
    }

    /// <summary>Where a button is missing, the one that always stands beside it fills the row.</summary>
    private static void ShowBeside(SceneObject lasting, SceneObject button, bool isOn)
    {
        button.IsOn = isOn;
        var widest = isOn ? button : button.Parent!;
        lasting.Rectangle!.Size = lasting.Rectangle.Size with { X = widest.Rectangle!.Size.X };
    }

    /// <summary>A menu that is just closing leads nowhere any more, and to one dialog at a time: another would lie below it.</summary>
    private bool Open(string dialog)
    {
        if (!isOpen || battleMainObj.uimanager.CheckDialogLoading)
            return false;
        battleMainObj.uimanager.OpenDialog(dialog);
        return true;
    }

    private void ShowStatus()
    {
        var blocks = battleMainObj.blockController.GetUsedBlockNum();
        ShowTime();
        _blocks.Text = DefineTexts.INGAMEMENU_STATUS_BLOCKS_TEXT(blocks);
        _height.Text = DefineTexts.INGAMEMENU_STATUS_HEIGHT_TEXT(blocks == 0 ? 0 : battleMainObj.LineManagerObj.GetNowOrvelHeightMeter()) + "m";
        _combo.Text = DefineTexts.INGAMEMENU_STATUS_COMBO_TEXT(battleMainObj.trickPlayControllerObj.trickPlayComboCountMax);
    }

    private void ShowTime() => _time.Text = DefineTexts.INGAMEMENU_STATUS_TIME_TEXT((int)battleMainObj.uimanager.TurnTimeElapseTotal);
}
