using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Blows that shake the picture, and moments that pass slowly.</summary>
public sealed partial class CameraMoveManager
{
    private readonly TimeFactor _slowMotion = Clock.Factor("slow motion");
    private Canvas[] _canvases = [];
    private CanvasMode[] _canvasModes = [];
    private double _slowUntil;

    private CameraShaker[] Shakers => [m_MainCameraMng, m_UICameraMng, m_EnemyCameraMng];

    /// <summary>Remembers how the canvases hang, which a hit lets go of for a moment.</summary>
    public void SetCanvasOriginalRenderMode(Canvas uiCanvas, Canvas uiBackCanvas, EnemysManager enemies)
    {
        _canvases = enemies.Above<Canvas>() is { } enemyCanvas ? [uiCanvas, uiBackCanvas, enemyCanvas.Root] : [];
        _canvasModes = [.. _canvases.Select(static x => x.Mode)];
    }

    /// <summary>The party is hit: everything shakes, displays and enemies too.</summary>
    public void CameraShake() => Start(ShakeAll());

    /// <summary>A block has landed.</summary>
    public void CameraShakeOnBlock() => m_MainCameraMng.PlayCameraShakeAnime(CameraMainManager.CAMERASHAKEANIME_NAME_BLOCKON);

    /// <summary>Lets time run at another speed, for so many real seconds.</summary>
    public void SlowMotionStart(float seconds, float speed)
    {
        if (!_battlemainobj.IsOwnBattle)
            return;
        _slowMotion.Value = speed;
        _slowUntil = Clock.RealTime + seconds;
    }

    protected override void OnFrame()
    {
        if (_slowMotion.Value != 1 && Clock.RealTime >= _slowUntil)
            _slowMotion.Value = 1;
    }

    protected override void OnDestroyed()
    {
        if (_battlemainobj.IsOwnBattle)
            _slowMotion.Value = 1;
    }

    /// <summary>Canvases follow their cameras; to be seen shaking they must stand in the world meanwhile.</summary>
    private IEnumerator ShakeAll()
    {
        if (_canvases.Length == 0)
            yield break;
        foreach (var canvas in _canvases)
            canvas.Mode = CanvasMode.World;
        foreach (var shaker in Shakers)
            shaker.Shake(CameraMainManager.CAMERASHAKEANIME_NAME_ATTACKHIT);
        while (Array.Exists(Shakers, static x => x.IsShaking))
            yield return null;
        foreach (var shaker in Shakers)
            shaker.Rest();
        for (var i = 0; i < _canvases.Length; i++)
            _canvases[i].Mode = _canvasModes[i];
    }
}
