using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Warns of a great blow that an enemy has gathered for.</summary>
public sealed class EnemyAlertBg : Component
{
    private readonly ClipPlayer _clips = null!;
    private Action? _chargeFinish, _screenShake;

    public void Play(Action chargeFinish, Action screenShake)
    {
        (_chargeFinish, _screenShake) = (chargeFinish, screenShake);
        Object.IsOn = true;
        _clips.Play(DefinePaths.INGAME_UI_PREFABNAME_ALERT_BG);
    }

    public async Task WaitWhileAnimationAsync()
    {
        await _clips.WaitForEnd();
        Object.IsOn = false;
    }

    /// <summary>Told by the clip.</summary>
    public void EnemyChargeFinish() => _chargeFinish?.Invoke();

    public void ScreenShake_Active() => _screenShake?.Invoke();
}
