/*
 * Lets the player choose a number of items, shows the stamina that would come of it and sends the
 * request. SetData has to come before any button, since it brings the way, the callback and the
 * highest useful count. The count buttons all go through SetCount, which keeps the number in range
 * and shows it anew. OnClickExect starts Recover, which waits for the request, updates the user's
 * data, hides the dialog and then calls back.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>Asks before stamina is recovered in a certain way, and with how many items.</summary>
public sealed class InGameStaminaRecoverByItem : InGameDialogBase
{
    private readonly Label _question = null!, _before = null!, _after = null!, _limit = null!, _times = null!, _left = null!;
    private readonly SceneObject _counter = null!;
    private readonly Button _minus = null!, _plus = null!;

    private StaminaWay _way = null!;
    private Action _recovered = null!;
    /// <summary>
    /// The count stays at 1 or more even where _most is 0.
    /// </summary>
    private int _count = 1, _most;
    /// <summary>
    /// Set when the request starts and not taken back, so that a second press sends nothing and the
    /// back key does not leave meanwhile.
    /// </summary>
    private bool _isAsking;

    /// <summary>As many as fill the stamina up, if there are so many.</summary>
    public static int CountUseful(int stamina, int maximum, int effect, int owned) =>
        Math.Min(owned, Math.Max(0, (maximum - stamina + effect - 1) / Math.Max(1, effect)));

    public void SetData(StaminaWay way, Action recovered)
    {
        (_way, _recovered) = (way, recovered);
        _question.Text = way.Type == RECOVERY_STAMINA_TYPE.ITEM ? $"{way.Name}で\nスタミナを回復してよろしいですか？" : $"{way.Name}\nスタミナを{way.Effect}回復します。";
        _counter.IsOn = way.Type == RECOVERY_STAMINA_TYPE.ITEM;
        _limit.Text = way.Item is { use_limit_flg: 1 } item
            ? "消費期限:あと" + DefineDateTime.GetLimitTime(TimeSpan.FromSeconds(item.end_date - ServerClock.Instance.GetNowUnixSeconds()))
            : "";
        // Rounded up, so the last item may overshoot: at 35 of 100 with 30 each, (65 + 29) / 30
        // gives 3, or 2 if only two are owned. Full stamina gives 0.
        _most = CountUseful(OutGameUserData.Instance.PlayerStamina, OutGameUserData.Instance.PlayerStamina_Max, way.Effect, way.Count);
        ShowCount();
    }

    public void OnClick_Minus() => SetCount(_count - 1);

    public void OnClick_Plus() => SetCount(_count + 1);

    public void OnClick_Max() => SetCount(_most);

    public void OnClickExect()
    {
        if (!isOpen || _isAsking)
            return;
        // A way that is over sends no request; the failure dialog gets this one's Hide as its
        // callback.
        if (_way.IsOver)
        {
            battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
            battleMainObj.uimanager.OpenDialog_Async<Dialog_IngameSingleButton>(DefinePaths.INGAME_DIALOG_STAMINA_USEITEM_FAILED, x => x.SetData(Hide));
            return;
        }
        _isAsking = true;
        battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_SYSTEM_BTNOK_REWARDGET);
        Start(Recover());
    }

    public override void BackKey()
    {
        if (!_isAsking)
            Cancel();
    }

    private IEnumerator Recover()
    {
        yield return DefineNetwork.RecoverStaminaRequest(_way.Request(_count));
        // Comes before the callback, which then runs with the data already updated.
        OutGameUserData.Instance.UpDateData();
        Hide();
        _recovered();
    }

    private void SetCount(int count)
    {
        battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
        // The upper end is held at 1 or more because Clamp throws when it lies below the lower
        // one, as it would with _most at 0.
        _count = Math.Clamp(count, 1, Math.Max(1, _most));
        ShowCount();
    }

    private void ShowCount()
    {
        var now = OutGameUserData.Instance.PlayerStamina;
        // Not cut at the maximum: three items of 30 on top of 35 show 125, and with a maximum of
        // 100 the colour marks the overflow.
        var after = now + _way.Effect * _count;
        (_before.Text, _after.Text) = (now.ToString(), after.ToString());
        _after.Color = (after > OutGameUserData.Instance.PlayerStamina_Max ? DefineFontColor.ORVEL_OVERFLOW_STAMINA : DefineFontColor.ORVEL_WHITE).Color;
        _times.Text = _count.ToString();
        _left.Text = $"のこり {DefineTexts.Num2TextAddComma(_way.Count - _count)}";
        (_minus.IsInteractable, _plus.IsInteractable) = (_count > 1, _count < _most);
    }
}
