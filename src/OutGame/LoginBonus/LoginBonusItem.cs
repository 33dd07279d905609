using Orvel.Engine;
using Orvel.Masters;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>A day of a login bonus: what it brings, and whether the player has it.</summary>
public sealed class LoginBonusItem : Component
{
    private Icon_Reward itemIcon = null!;
    private Label? _day;
    private Label textCount = null!;
    private Image? _ground;
    private SceneObject? imageReceived;
    private SceneObject? imageTomorrow;
    private SceneObject? loginBonusEffect;
    private ClipPlayer? _clips;

    private Sprite? _spriteNone;
    private Sprite? _spriteReceived;
    private Sprite? _spriteToday;
    private Sprite? _spriteTomorrow;

    /// <param name="day">Counted from 0.</param>
    public void SetData(int day, _SD_LoginBonusMaster bonus, bool isReceived = false)
    {
        itemIcon.SetData(new Icon_Reward.Data(bonus.item_id[day], (ITEM_CATEGORY)bonus.item_category[day], 1));
        _day?.Text = $"{day + 1}日目";
        textCount.Text = $"×{bonus.item_num[day]:#,0}";
        _ground?.Sprite = isReceived ? _spriteReceived : _spriteNone;
        imageReceived?.IsOn = isReceived;
        imageTomorrow?.IsOn = false;
        loginBonusEffect?.IsOn = false;
    }

    /// <summary>The reward of today is stamped, and glitters from then on.</summary>
    public Task GetAnimation()
    {
        _ground!.Sprite = _spriteToday;
        imageReceived!.IsOn = true;
        loginBonusEffect!.IsOn = true;
        return Play("login_bonus_stamp");
    }

    /// <summary>Shows that this is what tomorrow brings.</summary>
    public Task NextAnimation()
    {
        _ground!.Sprite = _spriteTomorrow;
        imageTomorrow!.IsOn = true;
        return Play("login_bonus_next");
    }

    private Task Play(string clip)
    {
        Object.MoveToFront();
        _clips!.Play(clip);
        return _clips.WaitForEnd();
    }
}
