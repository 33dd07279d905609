using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>How a match has ended: what both have done, and what has become of the rank.</summary>
public sealed class MatchResultUiController : Component
{
    private readonly SceneObject _win = null!, _confetti = null!, _lose = null!, _loseBackdrop = null!, _panels = null!, _buttons = null!, _hint = null!, _rankUpHint = null!;
    private readonly OrvelViewTouchManager _towerView = null!;
    private readonly Button _report = null!, _follow = null!;
    private readonly Label _time = null!;
    private readonly MatchResult_PlayerStats _own = null!, _other = null!;
    private readonly MatchResult_RankViewManager _rank = null!;
    private readonly MatchResult_RankUpViewManager _rankUp = null!;

    private MatchPlayOrvelBattleMain _battle = null!;
    private bool _isTapped;

    public void ShowResult(MatchPlayOrvelBattleMain battle)
    {
        _battle = battle;
        Object.IsOn = true;
        _win.IsOn = _confetti.IsOn = battle.isWinner;
        _lose.IsOn = _loseBackdrop.IsOn = !battle.isWinner;
        _time.Text = DefineTexts.INGAMERESULT_CLEAR_TIME_TEXT(battle.PlaySeconds);
        var (own, other) = (battle.Summary, battle.Opponent.Summary);
        _own.SetUpView(battle.Side.Name, own, other, battle.isWinner);
        _other.SetUpView(battle.OtherSide.Name, other, own, !battle.isWinner);
        _rank.Object.IsOn = _report.Object.IsOn = battle.playerRankMatchLog != null;
        _follow.Object.IsOn = battle.OtherSide.PlayerKey != "";
        _buttons.IsOn = false;
        Start(Run());
    }

    /// <summary>Anywhere on the screen.</summary>
    public void OnNextSceneButton() => _isTapped = true;

    public void BackKey()
    {
        if (_towerView.Object.IsOn)
            OnButton_EndOrvelView();
        else
            OnNextSceneButton();
    }

    /// <summary>Shows the own tower instead of the result, and the result again.</summary>
    public void OnButton_EndOrvelView()
    {
        var isShown = !_towerView.Object.IsOn;
        (_panels.IsOn, _towerView.Object.IsOn) = (!isShown, isShown);
        if (isShown)
            _towerView.Setup(_battle, isViewMenu: false);
    }

    public void OnButtonForReport()
    {
        if (_battle.ReportReason == "" && !_battle.uimanager.isDialogOpen)
            Start(Report());
    }

    public void OnButtonForFollow()
    {
        if (!_battle.uimanager.isDialogOpen)
            FollowPlayerSelectorWindowManager.Open(_battle.uimanager, [(_battle.OtherSide.PlayerKey, null)]).Forget(this);
    }

    /// <summary>A tap shortens what runs, the next one leads on. Until then no button leads away: a new class would come up behind the player's back.</summary>
    private IEnumerator Run()
    {
        if (_battle.playerRankMatchLog is { } log)
        {
            var (before, change) = _battle.PlayerNumber == 1 ? (log.ranking_point_before1, log.ranking_point1) : (log.ranking_point_before2, log.ranking_point2);
            var counting = Start(_rank.Count(before ?? 0, change ?? 0));
            while (!counting.IsOver)
            {
                if (TakeTap())
                    _rank.Skip();
                yield return null;
            }
            if (_rank.IsRankUp)
            {
                _rankUp.Show((before ?? 0) + (change ?? 0));
                yield return WaitForTap(_rankUpHint);
                _rankUp.Object.IsOn = false;
            }
        }
        _buttons.IsOn = true;
        _battle.uimanager.CheckNotificationEvent();
        yield return WaitForTap(_hint);
        _battle.uimanager.LeaveBattle();
    }

    /// <summary>Who has reported the opponent is done here.</summary>
    private IEnumerator Report()
    {
        _battle.uimanager.OpenDialog(DefinePaths.INGAME_DIALOG_REPORT_PLAYER);
        while (_battle.uimanager.isDialogOpen)
            yield return null;
        _isTapped |= _battle.ReportReason != "";
    }

    /// <summary>Taps that were to shorten what came before do not count for a new page: it says when it listens.</summary>
    private IEnumerator WaitForTap(SceneObject hint)
    {
        Input.LetSee();
        hint.IsOn = true;
        _isTapped = false;
        while (!TakeTap() || _battle.uimanager.isDialogOpenIgnoreNotification)
            yield return null;
    }

    private bool TakeTap()
    {
        var isTapped = _isTapped;
        _isTapped = false;
        return isTapped;
    }
}
