/*
 * Plays the result screen of a won battle as one coroutine. ResultStart hands the data to the
 * views and starts ShowPages, which waits until dialogs and fades are gone, presents first rewards
 * and a first contact, and then runs the gains, the finds and the choice in turn. Taps arrive
 * through one flag, _isTapped, which the waiting loops poll and clear. The back key goes through
 * isOpen, which is true only from the end of the opening dialogs until RetryNext.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.InGame;

/// <summary>
/// The result of a won battle: what everybody has gained, then what was found, and last the choice between the next quest and
/// the same once more. A tap shortens what runs, the next one leads on.
/// </summary>
public sealed partial class GameResultManager : Component
{
    public const float WHITE_FADE_TIME = 1;

    /// <summary>So long the victory stands alone before anything covers it.</summary>
    private const float VictoryTime = 0.9f;

    private const string PageIn = "Result_View_In_cmn", PageOut = "Result_View_Out_cmn";

    private readonly ClipPlayer _opening = null!, _gains = null!, _finds = null!;
    private readonly GameResult_QuestViewManager _quest = null!;
    private readonly ResultExpDirectingManager _experience = null!;
    private readonly ResultCoinDirectingManager _coins = null!;
    private readonly ResultMissionManager _missions = null!;
    private readonly GameResult_RecordViewManager _records = null!;
    private readonly GameResult_DropViewManager _drops = null!;
    private readonly ResultPlayerRankUpManager _rankUp = null!;
    private readonly SceneObject _nextTap = null!, _choice = null!, _again = null!, _next = null!, _backdrop = null!;

    private OrvelBattleMain _battle = null!;
    private CResultData _data = null!;
    private bool _isTapped;

    /// <summary>
    /// RetryNext returns at once while this is false and clears it before it ends the result, so a
    /// second press cannot end the result twice.
    /// </summary>
    public bool isOpen { get; private set; }

    /// <summary>Set after a battle beside somebody new.</summary>
    public FirstContact? FirstContact { get; set; }

    /// <summary>The rewards of a first clear.</summary>
    public IEnumerable<CResultData.DropItemData> FirstRewards => _data.Items.Where(static x => x.IsFirstReward);

    private GameUIManager Hud => _battle.uimanager;

    /// <summary>
    /// They run side by side, each on its own clock, and the page counts as finished only when none
    /// of them is directing.
    /// </summary>
    private ResultDirecting[] Gains => [_experience, _coins, _missions];

    /// <summary>
    /// Both fields must be set before the coroutine starts: Hud reads _battle, and FirstRewards,
    /// which the first-clear dialog asks for too, reads _data.
    /// </summary>
    public void ResultStart(OrvelBattleMain battle, CResultData data)
    {
        (_battle, _data) = (battle, data);
        _quest.SetParameterEx(data.QuestName, data.ClearTime);
        _experience.SetResult(data);
        _coins.SetResult(data);
        _missions.SetResult_byBattleMain(battle);
        _records.SetResult(data);
        _rankUp.SetResult(data);
        _drops.SetResult(battle, data, ShowDetail);
        if (battle.IsCoop)
            LeaveOutAgain();
        Object.IsOn = _backdrop.IsOn = true;
        // It stays off behind the gains; ShowTower turns it on again for the finds.
        battle.mainCamera.IsOn = false;
        Start(ShowPages());
    }

    /// <summary>Anywhere on the screen.</summary>
    public void OnNextSceneButton() => _isTapped = true;

    public void BackKey()
    {
        if (!isOpen)
            return;
        // The tower view is asked about first because opening it leaves _choice on; in the other
        // order the back key would end the result instead of closing the view.
        if (_isTowerShown)
            OnButton_EndOrvelView();
        else if (_choice.IsOn)
            RetryNext();
        else
            OnNextSceneButton();
    }

    /// <summary>Who wants to fight together again meets the others first.</summary>
    private void LeaveOutAgain()
    {
        _again.IsOn = false;
        // With the other button gone, this one moves to the middle of the choice, keeping its
        // height.
        _next.WorldPosition = _next.WorldPosition with { X = _choice.WorldPosition.X };
    }

    private IEnumerator ShowPages()
    {
        yield return Undisturbed();
        // The pause is spent only if a dialog is about to cover the victory; otherwise the gains
        // follow at once.
        if (FirstRewards.Any() || FirstContact != null)
            yield return Wait.Seconds(VictoryTime);
        if (FirstRewards.Any())
            yield return Present(DefinePaths.INGAME_DIALOG_RESULT_FIRSTCLEAR);
        if (FirstContact != null)
            yield return Present(DefinePaths.INGAME_DIALOG_FIRSTMEETREWARD);
        isOpen = true;
        yield return ShowGains();
        yield return ShowFinds();
        ShowChoice();
    }

    private IEnumerator ShowGains()
    {
        _opening.Play();
        Turn(_gains, PageIn);
        foreach (var gain in Gains)
            gain.DrawFirst();
        // A tap from before this page is dropped, or it would skip the gains in their first frame.
        _isTapped = false;
        while (_gains.IsPlaying || Gains.Any(static x => x.IsDirecting))
        {
            if (TakeTap())
                SkipGains();
            yield return null;
        }
        if (_data.Refill != null)
            yield return CelebrateRank();
        // The tap that skipped the gains has already been taken, so leading on needs another one.
        while (!TakeTap())
            yield return null;
    }

    /// <summary>
    /// The missions may ignore this. After a tap at 0.5 s experience and coins end at once, but the
    /// stamps still rest until 1 s and run for 0.4 s, so the loop in ShowGains lasts until about
    /// 1.4 s.
    /// </summary>
    private void SkipGains()
    {
        _gains.Finish();
        foreach (var gain in Gains)
            gain.SkipDirection();
    }

    private IEnumerator CelebrateRank()
    {
        _rankUp.DrawFirst();
        Input.LetSeeOnce();
        _isTapped = false;
        // The rank view ends this by turning its own object off; taps are only passed on to it.
        while (_rankUp.Object.IsOn)
        {
            if (TakeTap())
                _rankUp.TapCall();
            yield return null;
        }
    }

    private IEnumerator ShowFinds()
    {
        _battle.PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
        Turn(_gains, PageOut);
        Turn(_finds, PageIn);
        ShowTower();
        Hud.CheckNotificationEvent();
        // A tap here hurries only the finds coming in. The page going out keeps its pace, and an
        // open dialog holds the choice back.
        while (_gains.IsPlaying || Hud.isDialogOpenIgnoreNotification)
        {
            if (TakeTap())
                _finds.Finish();
            yield return null;
        }
        // Only now has the way out been played; turned off earlier, the page would vanish in the
        // middle of it.
        _gains.Object.IsOn = false;
    }

    private static void Turn(ClipPlayer page, string clip)
    {
        page.Object.IsOn = true;
        page.Play(clip);
    }

    /// <summary>
    /// Reading clears the flag, so one tap serves one step, and several taps between two polls
    /// count as one.
    /// </summary>
    private bool TakeTap()
    {
        var isTapped = _isTapped;
        _isTapped = false;
        return isTapped;
    }

    /// <summary>Shows what is received by itself, before everything else.</summary>
    private IEnumerator Present(string dialog)
    {
        Hud.OpenDialog(dialog);
        yield return Undisturbed();
    }

    private IEnumerator Undisturbed()
    {
        // Without a FadeManager only dialogs hold this up; with one, it waits as long as either
        // check returns true.
        while (Hud.isDialogOpen || FadeManager.InstanceOrNone is { } fades && (fades.CheckWhiteFadeInEnd() || fades.CheckWhiteFadeOutEnd()))
            yield return null;
    }
}
