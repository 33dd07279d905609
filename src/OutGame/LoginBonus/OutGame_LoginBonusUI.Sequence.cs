/*
 * Plays one login bonus from entrance to exit. Show fills the layout and loads the background,
 * then alternates clips with waits for a tap: entrance, stamp on today, reward, a look at
 * tomorrow, exit. The steps share _isTapped, which a tap sets and WaitForTap uses up, and _skip,
 * whose cancellation leaves Show by an exception. SetUp has to come first, because it answers the
 * day items that the later steps animate.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

public sealed partial class OutGame_LoginBonusUI
{
    private const int ONE_DAY = 1;
    private const int ONE_WEEK = 7;

    private async Task Show(_SD_LoginBonusMaster bonus, int day)
    {
        var days = SetUp(bonus, day);
        await LoadBackground(bonus);
        // The loading screen is lifted only once the background is in place, so the player does
        // not see the layout without it.
        if (FadeManager.Instance.IsActive_Loading)
            FadeManager.Instance.EndLoading();
        _isTapped = false; // It was meant for the bonus before.
        await Play("login_bonus_in", DefineAudio.ASSETNAME_SE_LOGINBONUS_DISP);
        await WaitForTap();

        PlaySound(DefineAudio.ASSETNAME_SE_LOGINBONUS_STAMP);
        AudioManager.Instance.PlayVoice(VOICE_CHARA_ID, bonus.voice_id);
        await days[day].GetAnimation();
        if (bonus.total_bonusdays == ONE_DAY)
            PlaySound(DefineAudio.ASSETNAME_SE_LOGINBONUS_REWARD);
        await WaitForTap();

        // A bonus of one day has no tomorrow, and its reward sound has already followed the stamp.
        if (bonus.total_bonusdays != ONE_DAY)
            await ShowRewardAndNextDay(bonus, day, days);
        await Play("login_bonus_out");
    }

    private async Task ShowRewardAndNextDay(_SD_LoginBonusMaster bonus, int day, List<LoginBonusItem> days)
    {
        GetedItem.SetData(day, bonus);
        GetedItemsBG.IsOn = true;
        PlaySound(DefineAudio.ASSETNAME_SE_LOGINBONUS_REWARD);
        await WaitForTap();
        GetedItemsBG.IsOn = false;
        // The day counts from 0: with 7 days, day 6 gives 7 >= 7 and ends here. Min also keeps day
        // + 1 inside the layout when that holds fewer items than the bonus has days.
        if (day + 1 >= Math.Min(days.Count, bonus.total_bonusdays))
            return;
        PlaySound(DefineAudio.ASSETNAME_SE_LOGINBONUS_NEXT);
        AudioManager.Instance.PlayVoice(VOICE_CHARA_ID, VID_NORMAL_NEXT);
        await days[day + 1].NextAnimation();
        await WaitForTap();
    }

    /// <summary>Answers the days that are to be seen.</summary>
    private List<LoginBonusItem> SetUp(_SD_LoginBonusMaster bonus, int today)
    {
        _name.Text = bonus.loginbonus_name;
        deadlineObject.IsOn = bonus.loginbonus_type == loginbonusmaster_bonus_type_DEF.SPECIAL;
        textDeadLine.Text = $"{DefineDateTime.AddUnixTime_Seconds(bonus.start_date):yyyy/MM/dd}～{DefineDateTime.AddUnixTime_Seconds(bonus.end_date):yyyy/MM/dd HH:mm}";
        var (display, days) = bonus.total_bonusdays switch
        {
            ONE_DAY => (itemDisplay, itemList),
            ONE_WEEK => (itemDisplay2, item2List),
            _ => (itemDisplay3, item3List),
        };
        foreach (var other in new[] { itemDisplay, itemDisplay2, itemDisplay3 })
            other.IsOn = other == display;
        for (var day = 0; day < days.Count; day++)
        {
            // Items beyond the bonus's rewards are hidden. With today = 2, days 0 and 1 show as
            // received, while day 2 stays unstamped until GetAnimation.
            days[day].Object.IsOn = day < bonus.item_id.Length;
            if (day < bonus.item_id.Length)
                days[day].SetData(day, bonus, isReceived: day < today);
        }
        return days;
    }

    private async Task LoadBackground(_SD_LoginBonusMaster bonus)
    {
        // Layers count from 0 in the list but from 1 in the path.
        for (var layer = 0; layer < BGlist.Count; layer++)
            BGlist[layer].Sprite = await AssetBundleManager.Instance.LoadAsset_ToTask<Sprite>(DefinePaths.LOGIN_BONUS_BG_PATH(bonus.bg_id, layer + 1), LoadFailure.Write);
    }

    private async Task Play(string clip, string sound = "")
    {
        if (sound != "")
            PlaySound(sound);
        _clips.Play(clip);
        await _clips.WaitForEnd();
        // Skipping does not cut the clip short; this check after its end keeps the next step from
        // starting.
        _skip.Token.ThrowIfCancellationRequested();
    }

    /// <summary>A tap that came while something was still moving counts too, but several only once.</summary>
    private async Task WaitForTap()
    {
        await Delay.Until(() => _isTapped, _skip.Token);
        _isTapped = false;
        PlaySound(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
    }

    private static void PlaySound(string name) => AudioManager.Instance.Play(name);
}
