/*
 * Shows what a recovery would bring and sends it. SetData takes the way and works out the largest
 * useful number of items; the buttons then move the count between 1 and that number, and each
 * change redraws the preview. Recover sends the request with the count as it stands and reports
 * whether stamina rose. SetData has to come before everything else, as the other methods read the
 * way it stores.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>What a way to recover stamina brings, and how many items the player wants to use for it.</summary>
public sealed class RecoveryStamina_Use : Component
{
    private readonly Label _question = null!, _before = null!, _after = null!, _limit = null!, _times = null!, _left = null!, _orbs = null!;
    private readonly SceneObject _counter = null!;
    private readonly Icon_Reward _item = null!;
    private readonly Button _minus = null!, _plus = null!;

    private RecoveryItem _way = null!;
    /// <summary>
    /// The count stays from 1 to _most, which is 0 only until SetData has run.
    /// </summary>
    private int _count = 1, _most;

    /// <summary>Its time has ended since it was offered.</summary>
    public bool IsOver => _way.IsOver;

    private static OutGameUserData Player => OutGameUserData.Instance;

    public void SetData(RecoveryItem way)
    {
        _way = way;
        _question.Text = way.type switch
        {
            RECOVERY_STAMINA_TYPE.DAILY => $"スタミナを{way.ItemEffectValue}回復します。\n朝と夕方の4時に、また使えます。",
            RECOVERY_STAMINA_TYPE.ORB => $"オーブ{RecoveryItem.Orbs}個で\nスタミナを{way.ItemEffectValue}回復します。",
            _ => $"{way.ItemMaster!.name}で\nスタミナを回復してよろしいですか？",
        };
        // Only items can be used several at a time; orbs and the free recovery go by a single use.
        _counter.IsOn = way.type == RECOVERY_STAMINA_TYPE.ITEM;
        if (_counter.IsOn)
            _item.SetData(new Icon_Reward.Data(way.ItemMaster!.ID, ITEM_CATEGORY.ITEM, way.ItemQuanity));
        _orbs.Text = way.type == RECOVERY_STAMINA_TYPE.ORB ? $"オーブ　{way.ItemQuanity:N0} → {way.ItemQuanity - RecoveryItem.Orbs:N0}" : "";
        _limit.Text = way.ItemLimit_Flag ? "消費期限:あと" + DefineDateTime.GetLimitTime(way.ItemLimit_Time) : "";
        // Rounded up, so that the last item may overfill: with 50 of 120 and 30 for each item, (70
        // + 29) / 30 gives 3, or fewer if the player has fewer.
        _most = way.CountUseful(Player.PlayerStamina, Player.PlayerStamina_Max);
        ShowCount();
    }

    public void OnClick_Minus() => SetCount(_count - 1);

    public void OnClick_Plus() => SetCount(_count + 1);

    public void OnClick_Max() => SetCount(_most);

    /// <summary>Ends with whether there is more stamina now.</summary>
    public async Task<bool> Recover()
    {
        // Taken before the request, because success is judged by comparing the player's stored
        // stamina before and after it.
        var before = PlayerDataStore.DataStore.CurrentStamina;
        await DefineNetwork.RecoverStaminaRequest(_way.Request(_count));
        return PlayerDataStore.DataStore.CurrentStamina > before;
    }

    private void SetCount(int count)
    {
        // CountUseful gives at least 1, so the bounds are in order; before SetData, Math.Clamp
        // would throw with a maximum of 0.
        _count = Math.Clamp(count, 1, _most);
        ShowCount();
    }

    private void ShowCount()
    {
        var (now, maximum) = (Player.PlayerStamina, Player.PlayerStamina_Max);
        RecoveryStamina_OtherData.SetStamina(_before, now, maximum, isAfter: false);
        // May pass the maximum, and then takes the overflow colour: 110 with one item of 30 shows
        // 140/120.
        RecoveryStamina_OtherData.SetStamina(_after, now + _way.ItemEffectValue * _count, maximum, isAfter: true);
        _times.Text = $"{_count}";
        _left.Text = $"のこり {DefineTexts.Num2TextAddComma(_way.ItemQuanity - _count)}";
        (_minus.IsInteractable, _plus.IsInteractable) = (_count > 1, _count < _most);
    }
}
