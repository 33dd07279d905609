using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Jolts the effect camera: aside, with a tremble on top, nearer, and round. The clips of skills start its moves, in real time.</summary>
public sealed class CameraMoveSPAtk : Component
{
    /// <summary>The size of the picture at a zoom of 1.</summary>
    private const float BASE_SIZE = 5;

    private readonly List<CameraSPAtkEventData> m_CameraMoveData = [];
    private readonly Camera m_EffectCamera = null!;

    public void MoveCameraSPAttack(int index)
    {
        if (index < 0 || index >= m_CameraMoveData.Count)
            return;
        var move = m_CameraMoveData[index];
        StartChange(move.ChangePos, Shift(move));
        StartChange(move.ChangeScale, Zoom(BASE_SIZE / m_EffectCamera.Size, move.ChangeScale.Amount));
        StartChange(move.ChangeRotate, Turn(Object.Angle, move.ChangeRotate.Amount));
    }

    private void StartChange(CameraSPAtkEventData.Change change, Action<float, float> show)
    {
        if (change.Type != CameraSPAtkEventData.MOVE_TYPE.NONE)
            Start(Run(change, show));
    }

    /// <param name="show">Takes how far the change has come, and the seconds since its start.</param>
    private static IEnumerator Run(CameraSPAtkEventData.Change change, Action<float, float> show)
    {
        for (var time = 0f; time < change.Duration; time += Clock.RealFrameTime)
        {
            show(change.ShareAt(time), time);
            yield return null;
        }
        show(change.ShareAt(change.Duration), change.Duration);
    }

    private Action<float, float> Shift(CameraSPAtkEventData move)
    {
        var start = Object.Position;
        return (share, time) => Object.Position = start + share * move.ChangePos.Amount * move.Direction + move.ShakeAt(time);
    }

    private Action<float, float> Zoom(float start, float end) =>
        (share, _) => m_EffectCamera.Size = BASE_SIZE / float.Lerp(start, end, share);

    private Action<float, float> Turn(float start, float more) =>
        (share, _) => Object.Angle = start + more * share;
}
