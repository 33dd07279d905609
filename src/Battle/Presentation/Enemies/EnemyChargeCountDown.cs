/*
 * Plays the countdown or the break of an enemy's charge and hands back a task that ends with the
 * clip. Both ways go through Play, which replaces all three callbacks before the clip starts, so
 * the clip's calls reach only the latest caller. The object is switched on here but not off again.
 */
using System.Globalization;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The turns until a gathered blow, and its breaking off.</summary>
public sealed class EnemyChargeCountDown : Component
{
    private readonly ClipPlayer _clips = null!;
    private readonly Label _number = null!;
    private Action? _onStart, _onEnd, _onBreak;

    public Task ShowCountDownAsync(int number, Action? onBgStart, Action? onBgEnd)
    {
        _number.Text = number.ToString(CultureInfo.InvariantCulture);
        // The countdown passes no break action, which also clears one left from an earlier break.
        return Play(DefinePaths.INGAME_UI_PREFABNAME_ENEMY_CHARGE_COUNT_DOWN, null, onBgStart, onBgEnd);
    }

    public Task ShowBreak(Action onChargeBreak, Action? onBgStart, Action? onBgEnd) => Play("UI_EnemyCharge_Break", onChargeBreak, onBgStart, onBgEnd);

    /// <summary>Told by the clips.</summary>
    public void EnemyDisturb_BlackBGStart() => _onStart?.Invoke();

    public void EnemyDisturb_BlackBGEnd() => _onEnd?.Invoke();

    public void EnemyChargeBreakAnimation() => _onBreak?.Invoke();

    private Task Play(string clip, Action? onBreak, Action? onStart, Action? onEnd)
    {
        (_onBreak, _onStart, _onEnd) = (onBreak, onStart, onEnd);
        Object.IsOn = true;
        _clips.Play(clip);
        return _clips.WaitForEnd();
    }
}
