using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>The displays of a match: besides those of every battle the other side's window, and how the match ends.</summary>
public sealed class MatchPlayGameUIManager : GameUIManager
{
    /// <summary>As far as the opponent's window moves the tower out of the middle.</summary>
    private static readonly Vector2 BesideWindow = new(136, 110);

    private const string OpponentLeft = "Dialog_Win_ByLeaving_Match";
    private const string Displays = "Match/MatchHud", Result = DefinePaths.INGAME_UI_PREFABNAME_MATCHRESULTUI;

    private MatchDisplays? _match;
    private MatchResultUiController? _ending;
    private bool _isForTitle;

    private MatchPlayOrvelBattleMain Match => (MatchPlayOrvelBattleMain)battleMain;

    /// <summary>Both sides see the same clock.</summary>
    protected override float PassedTime => Match.PlaySeconds - TurnTimeElapseTotal;

    /// <summary>Nobody looks at the computer's battle.</summary>
    public override async Task SceneSetAssetsLoad()
    {
        await base.SceneSetAssetsLoad();
        HideSoloButtons();
        if (battleMain.IsMatchOpponentOrvel)
            return;
        _match = await GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync<MatchDisplays>(DefinePaths.INGAME_UI_PREFABPATH(Displays), Object);
        _match.SetUp(Match, Header);
        _damageLayer.Position -= BesideWindow;
        DefineLayers.SettingOverrideSortingLayer(_damageLayer, DefineLayers.EffectOrderInLayer); // before who strikes
        _ending = await GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync<MatchResultUiController>(DefinePaths.INGAME_UI_PREFABPATH(Result), Front);
        _ending.Object.IsOn = false;
        (await GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync<MatchConnectionView>(DefinePaths.INGAME_UI_PREFABPATH("Match/ConnectionView"), Front)).SetUp(Match);
    }

    public override bool isTouchDisplayIgnoreStatus() => base.isTouchDisplayIgnoreStatus() || _match is { IsTouched: true };

    public override bool IsGameResultOpen => _ending is { Object.IsOn: true };

    public override void GameResultBackKey() => _ending!.BackKey();

    public override bool CloseStamps() => _match?.CloseStamps() == true;

    public override void ViewOnOff_Etc(bool on)
    {
        base.ViewOnOff_Etc(on);
        if (!on)
            CloseStamps();
    }

    public override void ButtonDownReflesh()
    {
        base.ButtonDownReflesh();
        _match?.ReleaseButtons();
    }

    /// <summary>He gives up, and sees nothing more of the match. One that has been decided meanwhile he sees to its end.</summary>
    public override void LeaveForTitle()
    {
        if (Match.isSettled)
            return;
        _isForTitle = true;
        Start(SceneChange.CoverScreen());
        Match.uiController.SelectGiveupByMenu(isTimeOut: false);
    }

    /// <summary>The match is over, and noted.</summary>
    public async Task ShowEnd(bool isWinner, bool hasOpponentGivenUp, bool isOpponentLost)
    {
        await CloseDialogs();
        if (_isForTitle)
        {
            RoomNetwork.Client.Disconnect();
            base.LeaveForTitle();
            return;
        }
        if (isWinner && (hasOpponentGivenUp || isOpponentLost))
            await ShowMessage(hasOpponentGivenUp ? DefinePaths.INGAME_DIALOG_WIN_BYGIVEUP_MATCH : OpponentLeft);
        battleMain.ClearField();
        AudioManager.InstanceOrNone?.StopBGM();
        await _match!.ShowOutcome(isWinner);
        battleMain.TurnOffAllUI();
        battleMain.LineManagerObj.UnvisibleLine(false);
        if (Match.isWinner)
            AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.OUT_RESULT);
        _ending!.ShowResult(Match);
    }

    /// <summary>The opponent has left before the match began, so there is nothing to look back on.</summary>
    public async Task ShowNobodyCame()
    {
        await ShowMessage(OpponentLeft);
        LeaveBattle();
    }

    /// <summary>The line has broken for good; the way leads to the title.</summary>
    public void ShowLineLost() => TellOfLostLine().Forget(this);

    /// <summary>Friends stay together.</summary>
    protected override void GoToOutGame()
    {
        if (!Settings.isPrivateRoom)
            RoomNetwork.Client.Disconnect();
        new ToOutGame().GoToOutGame(Settings.isPrivateRoom ? DefineOutGameUI.MATCH_FRIENDROOM : DefineOutGameUI.MATCH_TOP);
    }

    private async Task TellOfLostLine()
    {
        await CloseDialogs();
        await ShowMessage(DefinePaths.INGAME_DIALOG_DISCONNECTED_MATCH);
        Start(ToTitle.GoToTitleWithFade());
    }

    /// <summary>Ends when the player has read it.</summary>
    private async Task ShowMessage(string dialog)
    {
        OpenDialog(dialog);
        await Delay.Until(() => !isDialogOpen, EndToken);
    }
}
