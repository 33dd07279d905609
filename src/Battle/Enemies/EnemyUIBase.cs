using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What hangs over an enemy: its hit points in the colour of its attribute, the turns until it acts, and its icons.</summary>
public sealed class EnemyUIBase : Component, IForShow
{
    private const float FadeTime = 0.5f;

    /// <summary>By the attribute; the last ones are for enemies without.</summary>
    private readonly List<Sprite> _badges = [], _rings = [];
    private readonly Image _badge = null!, _ring = null!, _hp = null!;
    private readonly Group _group = null!;

    public EnemyTurnNumManager TurnNum { get; private set; } = null!;
    public BuffIconViewManager? BuffIconView { get; private set; }
    public EnemyChargeCancelBar? ChargeCancelBar { get; private set; }

    public void SetUpAttributeObject(int attribute)
    {
        var kind = Math.Clamp(attribute - 1, 0, _badges.Count - 1);
        (_badge.Sprite, _ring.Sprite, _hp.Color) = (_badges[kind], _rings[kind], DefineFontColor.ATTRIBUTE_COLOR[attribute]);
    }

    /// <summary>Hardly to be seen before the enemy has landed.</summary>
    public void FadeIn()
    {
        _group.Alpha = 0;
        Tween.Fade(Object, 1, FadeTime).With(Ease.InExponential);
    }

    public void ShowHp(float share) => _hp.FillAmount = share;
}
