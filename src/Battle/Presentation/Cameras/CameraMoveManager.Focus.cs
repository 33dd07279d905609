using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>An attack brings its target over the structure, and lets it go again.</summary>
public sealed partial class CameraMoveManager
{
    private const float OverTheTop = 2.95f, BelowTheEdge = 2.05f, BossOverTheTop = 2.5f, BossBelowTheEdge = 2.4f;

    private Routine? _focus;

    /// <summary>An enemy is on its way to the middle or back.</summary>
    public bool IsFocusCenterProcess { get; set; }

    /// <summary>How far the middle of an enemy is brought over the top: whoever stands there does not hide it.</summary>
    public static float GetFocusHeight(EnemyManager enemy) => enemy.IsBoss ? BossOverTheTop : OverTheTop;

    /// <summary>Carries the enemy over the top of the structure, in real time.</summary>
    public void FocusCenter(Vector2 top, EnemyManager enemy, float seconds)
    {
        m_EffectCameraMng.FocusCallSet();
        _battlemainobj.EnemysManagerObj.TurnOffObjects(enemy);
        _focus?.Stop();
        if (_battlemainobj.isMatchMode)
            return;
        IsFocusCenterProcess = true;
        var highest = _battlemainobj.effect3DCamera.FromView(Vector2.One).Y - (enemy.IsBoss ? BossBelowTheEdge : BelowTheEdge);
        _focus = Start(Carry(enemy, new Vector2(top.X, Math.Min(top.Y + GetFocusHeight(enemy), highest)), seconds));
    }

    /// <summary>Sends it back to its place. A focus that still runs ends here: its own end would come too late.</summary>
    public void FocusCenterEnd(float seconds)
    {
        _focus?.Stop();
        IsFocusCenterProcess = true;
        _battlemainobj.EnemysManagerObj.SetToBeforeFocusPos(seconds);
    }

    private IEnumerator Carry(EnemyManager enemy, Vector2 to, float seconds)
    {
        var from = enemy.Home;
        for (var share = 0f; share < 1; share += Clock.RealFrameTime / seconds)
        {
            enemy.Home = Vector2.Lerp(from, to, share);
            yield return null;
        }
        enemy.Home = to;
        IsFocusCenterProcess = false;
    }
}
