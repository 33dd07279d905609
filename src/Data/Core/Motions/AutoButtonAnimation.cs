/*
 * Lights the points one by one by the time gathered from frames, then keeps them dark for a
 * second.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Waiting dots: one more each second, then none.</summary>
public class AutoButtonAnimation : Component
{
    protected SceneObject[] points = [];

    private float _time;

    protected override void OnFrame()
    {
        _time += Clock.FrameTime;
        // With three points this runs through 0, 1, 2 and 3; at 3 none is lit.
        var last = (int)_time % (points.Length + 1);
        for (var i = 0; i < points.Length; i++)
            points[i].IsOn = i <= last && last < points.Length;
    }
}
