/*
 * Shows the picture for a kind of attack while its clip plays, then turns its own object off.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Calls out an attack of either side.</summary>
public sealed class MatchPlayerAttackEffectController : Component
{
    private readonly ClipPlayer _anim = null!;
    private readonly Image _textImage = null!;
    private readonly List<Sprite> _sprites = [];

    /// <summary>
    /// The numbers are indices into _sprites, so the list must keep this order.
    /// </summary>
    public enum AttackType
    {
        Normal = 0,
        All = 1,
        Skill = 2,
    }

    public void Play(AttackType type)
    {
        _textImage.Sprite = _sprites[(int)type];
        Object.IsOn = true;
        _anim.Play();
    }

    protected override void OnFrame()
    {
        if (!_anim.IsPlaying)
            Object.IsOn = false;
    }
}
