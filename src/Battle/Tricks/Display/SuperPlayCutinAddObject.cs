using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A star that carries the points of a trick to the counter, in a wide curve.</summary>
public sealed class SuperPlayCutinAddObject : Component, IForShow
{
    private const float MOVETIMEMAX = 0.7f;

    /// <summary>What draws its way aside, from where it starts.</summary>
    private static readonly Vector2[] Curve = [new(0.5f, 2), new(1.5f, 0.5f), new(1.5f, -1)];

    private TrickPlayPointViewManager _counter = null!;
    private float[] _x = [], _y = [];
    private float _time;

    internal void Fly(Vector2 from, TrickPlayPointViewManager counter)
    {
        _counter = counter;
        _x = [from.X, .. Curve.Select(x => from.X + x.X), counter.Goal.X];
        _y = [from.Y, .. Curve.Select(x => from.Y + x.Y), counter.Goal.Y];
        Object.WorldPosition = from;
    }

    protected override void OnFrame()
    {
        _time += Clock.FrameTime;
        var share = Ease.InOutSine.At(_time / MOVETIMEMAX);
        Object.WorldPosition = new Vector2(BezierCalc.Evaluate_Float(share, _x), BezierCalc.Evaluate_Float(share, _y));
        if (_time < MOVETIMEMAX)
            return;
        _counter.StarArrived();
        Object.Destroy();
    }
}
