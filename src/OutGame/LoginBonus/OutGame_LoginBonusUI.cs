/*
 * Runs the login bonus screen from the received bonuses to the reboot that follows. Init filters
 * and sorts them into _receivedBonusSet and starts Play, which shows them in turn. Two ways lead
 * to EndLoginBonus: Play comes to its end, or the skip button cancels _skip and lists the rewards
 * in one dialog. Taps and the back key only set _isTapped, which the sequence polls.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Bonus = Orvel.Messages.LoginBonusItem;

namespace Orvel.OutGame;

/// <summary>
/// Hands out the login bonuses of the day, one after another. The player has them already: this screen only shows them, and
/// each tap leads on.
/// </summary>
[Screen(DefineOutGameUI.LOGIN_BONUS)]
public sealed partial class OutGame_LoginBonusUI : Menubase
{
    private const int VOICE_CHARA_ID = 11900100;
    private const int VID_NORMAL_NEXT = 2710;
    private const float WhiteTime = 0.15f;

    /// <summary>Kinds of bonus in the order in which they are shown; all others come last.</summary>
    private static readonly int[] LoginBonusDisplayOrder =
        [loginbonusmaster_bonus_type_DEF.STARTDASH, loginbonusmaster_bonus_type_DEF.COMEBACK, loginbonusmaster_bonus_type_DEF.SPECIAL, loginbonusmaster_bonus_type_DEF.DAILY];

    private readonly List<Image> BGlist = [];
    private readonly List<LoginBonusItem> itemList = [];
    private readonly List<LoginBonusItem> item2List = [];
    private readonly List<LoginBonusItem> item3List = [];
    /// <summary>
    /// Cancelled by the skip button or when the screen is destroyed, and not renewed, so the
    /// sequence cannot be played again on this instance afterwards.
    /// </summary>
    private readonly CancellationTokenSource _skip = new();

    private ClipPlayer _clips = null!;
    private Label _name = null!;
    private Label textDeadLine = null!;
    private SceneObject deadlineObject = null!;
    private SceneObject itemDisplay = null!;
    private SceneObject itemDisplay2 = null!;
    private SceneObject itemDisplay3 = null!;
    private LoginBonusItem GetedItem = null!;
    private SceneObject GetedItemsBG = null!;

    /// <summary>
    /// Day counts from 0 and is below the length of the master's item_id; InOrder drops bonuses
    /// that break this.
    /// </summary>
    private List<(_SD_LoginBonusMaster Master, int Day)> _receivedBonusSet = [];
    private bool _isTapped;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_DisplayOffHeader = true, m_DisplayOffFooter = true, m_DisplayOffBackKey = true });
        _receivedBonusSet = [.. InOrder(TitleBoot.LoginBonusData)];
        Play().Forget(this);
    }

    /// <summary>A tap anywhere leads on.</summary>
    public void OnClickScreen() => _isTapped = true;

    public override void BackKey() => OnClickScreen();

    /// <summary>Shows everything at once.</summary>
    public async Task OnClickSkipButton()
    {
        // A second press would otherwise open the dialog again and end the screen twice.
        if (_skip.IsCancellationRequested)
            return;
        // Comes before the dialog, so that the sequence does not play on beneath it. The dialog
        // lists the whole set, including bonuses already shown.
        _skip.Cancel();
        var rewards = _receivedBonusSet.Select(static x => RewardOf(x.Master, x.Day)).ToList();
        await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_CommonReceiveReward>(dialog => dialog.SetData(rewards, "きょうのログインボーナスです！", "ログインボーナス"));
        EndLoginBonus();
    }

    protected override void OnDestroyed() => _skip.Cancel();

    /// <summary>
    /// IndexOf gives -1 for a kind that is not in LoginBonusDisplayOrder, which would sort first;
    /// int.MaxValue puts it last instead. STARTDASH gets 0 and DAILY 3, and within one kind the
    /// higher master ID comes first.
    /// </summary>
    private static IEnumerable<(_SD_LoginBonusMaster, int)> InOrder(IEnumerable<Bonus> bonuses) =>
        from bonus in bonuses
        let master = bonus.GetMaster()
        where master != null && bonus.cnt < master.item_id.Length
        let place = Array.IndexOf(LoginBonusDisplayOrder, master.loginbonus_type)
        orderby place < 0 ? int.MaxValue : place, master.ID descending
        select (master, bonus.cnt);

    private static ItemIcon.ItemIconData RewardOf(_SD_LoginBonusMaster bonus, int day) =>
        ItemIcon.ItemIconData.OfReward(bonus.item_category[day], bonus.item_id[day], bonus.item_num[day]);

    private async Task Play()
    {
        MenuController.Instance.LoadAhead<OutGame_Home>(HomeOtherData.Background);
        foreach (var (master, day) in _receivedBonusSet)
        {
            // A bonus that fails is reported and the next one still gets its turn. Cancellation is
            // let through: it leaves Play before EndLoginBonus, which after a skip is called once
            // the dialog is done.
            try { await Show(master, day); }
            catch (Exception error) when (error is not OperationCanceledException) { Errors.Report(ToString(), error); }
        }
        EndLoginBonus();
    }

    /// <summary>Home follows, or whatever the player has come for.</summary>
    private static void EndLoginBonus()
    {
        // The bonuses count as shown from here on; a later Init would find none and go straight to
        // the end.
        TitleBoot.LoginBonusData = [];
        AudioManager.Instance.StopVoice();
        MenuController.Instance.Start(GoOn());
    }

    /// <summary>From one bright screen to the next.</summary>
    private static IEnumerator GoOn()
    {
        FadeManager.Instance.WhiteFadeIn(WhiteTime);
        while (FadeManager.Instance.CheckWhiteFadeInEnd())
            yield return null;
        yield return OutGameBoot.ReBoot();
    }
}
