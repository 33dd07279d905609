using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What an attack says in numbers.</summary>
public partial class GameUIManager
{
    private const float HeightTextTime = 2, LongestDamageTime = 1.5f;

    protected readonly SceneObject _damageLayer = null!;
    private readonly SceneObject _announcements = null!;
    private readonly AttackDamageText _hitTextPrefab = null!, _totalTextPrefab = null!;
    private readonly OverKillEffect _overKillEffect = null!;
    private readonly AttackAnnouncement _lineText = null!, _goalText = null!, _trickText = null!;

    private AttackDamageText? _total;
    private float _damageTimeLeft;

    /// <summary>Damage is still to be read over the field. The battle waits for it, so it ends even if its clip does not.</summary>
    public bool IsShowingDamage => _damageLayer.Children.Count > 0 && _damageTimeLeft > 0;

    public void EnemyTargetCursorViewOnOff(bool on) => battleMain.EnemysManagerObj.IsTargetCursorShown = on;

    public void OpenAttackText_OrvelHeight(int meter, bool isGoal)
    {
        battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_ATTACKLINEOVER_START);
        (isGoal ? _goalText : _lineText).Open($"{meter}m", HeightTextTime);
    }

    public void OpenAttackText_TrickPlayPoint(int points) => _trickText.Open($"{points}");

    /// <summary>Their place is the party's again.</summary>
    internal void HideAnnouncements() => _announcements.IsOn = false;

    public void CloseAttackText_TrickPlayPoint() => _trickText.Close();

    /// <summary>Damage that a skill deals without a strike. It joins a number that is still to be read: both stand in the same place.</summary>
    public void ShowTotalDamageText(int damage)
    {
        if (_total.IsAlive())
        {
            _damageTimeLeft = LongestDamageTime;
            _total.Add(damage);
        }
        else
            NewTotal().SetModeTotalDamage(damage, 0, AttackDamageText.DAMAGETYPE_NORMAL);
    }

    /// <summary>What the attack was for the enemy is only called out when the one who is seen striking has done it.</summary>
    public void ShowTotalDamageText(MiniCharaSkelController.DamageData record)
    {
        var type = record.type == record.totalDamageTextType ? record.type : AttackDamageText.DAMAGETYPE_NORMAL;
        NewTotal().SetModeTotalDamage(record.totalDamage, record.totalTrickDamage, type, record.totalOverKillDamage > 0);
        _overKillEffect.Setup(record.totalOverKillDamage);
        if (_overKillEffect.CheckOverkill())
            _overKillEffect.OpenEffect();
    }

    /// <summary>One blow among many, where it meets the enemy.</summary>
    public void ShowHitDamageText(MiniCharaSkelController.DamageData record)
    {
        if (record.target.EnemyForEffectObj is not { } target)
            return;
        var place = battleMain.uiCamera.FromScreen(battleMain.effect3DCamera.ToScreen(target.Object.WorldPosition));
        NewDamage(_hitTextPrefab).SetModeSingleDamage(place, record.damage, record.type);
    }

    private AttackDamageText NewTotal() => _total = NewDamage(_totalTextPrefab);

    private AttackDamageText NewDamage(AttackDamageText prefab)
    {
        _damageTimeLeft = LongestDamageTime;
        return prefab.Copy(_damageLayer);
    }
}
