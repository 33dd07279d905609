/*
 * Shows the wait in two steps: Show stores the number and starts a clip, and the clip calls
 * TurnNumber_update, which sets text, alert and ring.
 */
using System.Globalization;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>How many turns the enemy still waits; red when it is the last one.</summary>
public sealed class EnemyTurnNumManager : Component
{
    private readonly ClipPlayer _clips = null!;
    private readonly Label _text = null!;
    private readonly SceneObject _alert = null!;
    private readonly Image _ring = null!;
    private int _shown, _turnsOfAction = 1;

    public bool isCountDownPlaying => _clips.IsPlaying;

    public void Show(int turns, bool isCountDown)
    {
        _shown = turns;
        // A reset decides what a full ring means, at least 1, so that a wait of 0 does not divide
        // by zero.
        if (!isCountDown)
            _turnsOfAction = Math.Max(1, turns);
        _clips.Play(!isCountDown ? "EnemyTurnCount_Reset" : turns switch
        {
            > 1 => "EnemyTurnCount_progress_Normal",
            1 => "EnemyTurnCount_progress_Alert",
            _ => "EnemyTurnCount_progress_Alert_zero",
        });
    }

    /// <summary>Told by the clips.</summary>
    public void TurnNumber_update()
    {
        _text.Text = _shown.ToString(CultureInfo.InvariantCulture);
        _alert.IsOn = _shown <= 1;
        // After a reset to 4, a countdown to 3 fills 0.75 of the ring.
        _ring.FillAmount = (float)_shown / _turnsOfAction;
    }
}
