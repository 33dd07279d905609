/*
 * Shows damage as a number that removes itself once its clip has ended. A caller copies the prefab
 * and then picks one mode: a single blow, which is coloured by type and thrown off in a random
 * direction, or a total, which also shows its parts. Both modes set the weak and resist marks and
 * start the clip that keeps the object alive, so a mode has to be set before OnFrame finds no clip
 * playing.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The damage of a blow: one of many, which flies off, or the whole of an attack with what it is made of.</summary>
public sealed class AttackDamageText : Component, IForShow
{
    public const int DAMAGETYPE_NORMAL = 0, DAMAGETYPE_RESIST = 1, DAMAGETYPE_WEAK = 2, DAMAGETYPE_RECOVERY = 3, DAMAGETYPE_FINISHATTACK = 4;

    private const float SingleFlight = 250, SingleTime = 0.5f;

    private readonly ClipPlayer _clips = null!;
    private readonly NumberText _number = null!;
    private readonly SceneObject? _weak, _resist, _attackPart, _trickPart;
    private readonly Label? _attackText, _trickText;

    private int _damage, _trickDamage, _damageType;

    /// <summary>One blow, at its place on the screen.</summary>
    public void SetModeSingleDamage(Vector2 place, int damage, int damageType)
    {
        Object.WorldPosition = place;
        _number.Show(damage);
        _number.Color = DefineFontColor.DAMAGETYPE_COLOR(damageType);
        Mark(damageType);
        // Degrees: normal and weak blows scatter around 90, resisted ones around 270. Other types
        // get the empty range 0 to 0, so they have no spread.
        var (from, to) = damageType switch
        {
            DAMAGETYPE_NORMAL or DAMAGETYPE_WEAK => (45f, 135f),
            DAMAGETYPE_RESIST => (225, 315),
            _ => (0, 0),
        };
        var angle = float.DegreesToRadians(RandomSource.Shared.Next(from, to));
        // Cosine and sine give a direction of length 1, so each blow travels 250 units whatever
        // its angle; 90 degrees gives an offset of (0, 250).
        Tween.Move(Object, Object.Position + SingleFlight * new Vector2(MathF.Cos(angle), MathF.Sin(angle)), SingleTime);
        _clips.Play("number_single");
    }

    /// <summary>A whole attack. Parts without damage are left out.</summary>
    public void SetModeTotalDamage(int damage, int trickDamage, int damageType, bool isOverKill = false)
    {
        (_damage, _trickDamage, _damageType) = (damage, trickDamage, damageType);
        _number.Show(damage + trickDamage);
        ShowPart(_attackPart, _attackText, damage);
        ShowPart(_trickPart, _trickText, trickDamage);
        Mark(damageType);
        // Overkill takes precedence over the type's clip, though Mark has still set the type's
        // mark.
        _clips.Play(isOverKill ? "number_overkill" : damageType switch
        {
            DAMAGETYPE_WEAK => "number_weak",
            DAMAGETYPE_RESIST => "number_resist",
            _ => "number_damage",
        });
    }

    /// <summary>The attack goes on: the number grows.</summary>
    public void Add(int damage) => SetModeTotalDamage(_damage + damage, _trickDamage, _damageType);

    protected override void OnFrame()
    {
        if (!_clips.IsPlaying)
            Object.Destroy();
    }

    private static void ShowPart(SceneObject? part, Label? text, int damage)
    {
        // The text is written even at 0, but its part stays hidden then.
        part?.IsOn = damage > 0;
        text?.Text = $"+{damage}";
    }

    private void Mark(int damageType)
    {
        _weak?.IsOn = damageType == DAMAGETYPE_WEAK;
        _resist?.IsOn = damageType == DAMAGETYPE_RESIST;
    }
}
