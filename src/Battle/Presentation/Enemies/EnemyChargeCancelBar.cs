/*
 * Marks on an enemy's bar how far its hit points must fall to break off the charge, and shrinks a
 * fill as damage is dealt. Show comes first, since it sets the amounts that UpdateCancelDamage
 * works with.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>On the bar of an enemy that gathers for a great blow: the damage that breaks it off.</summary>
public sealed class EnemyChargeCancelBar : Component
{
    private readonly SceneObject _mark = null!;
    private readonly Image _fill = null!;
    private int _maxHp, _required, _dealt;

    public EnemyChargeCountDown ChargeCountDown { get; private set; } = null!;

    public void Show(int maxHp, int currentHp, int cancelDamage)
    {
        (_maxHp, _required, _dealt) = (maxHp, cancelDamage, 0);
        // With 600 of 1000 hit points and 200 to deal, the mark stands at 0.4. It stops at 0 when
        // more is required than the enemy has left.
        var share = Math.Max(0, (float)(currentHp - cancelDamage) / maxHp);
        _mark.Rectangle!.AnchorMin = _mark.Rectangle.AnchorMax = new(share, 0.5f);
        _mark.IsOn = true;
        UpdateBar();
    }

    public void Hide() => _mark.IsOn = false;

    public void UpdateCancelDamage(int dealt)
    {
        // The total dealt since Show, not an addition: 50 of 200 leaves a fill of 0.15 on a bar of
        // 1000.
        _dealt = dealt;
        UpdateBar();
    }

    private void UpdateBar() => _fill.FillAmount = (float)Math.Max(0, _required - _dealt) / _maxHp;
}
