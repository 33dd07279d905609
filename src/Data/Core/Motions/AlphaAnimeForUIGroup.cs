/*
 * Moves the group's alpha along half a sine wave a round, from startAlpha up to endAlpha and back.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Lets all below an object pulse.</summary>
public class AlphaAnimeForUIGroup : Component
{
    protected Group? srcUIGroup;
    protected float startAlpha;
    protected float endAlpha = 1;
    protected float timeAll = 1;

    private float _time;

    protected override void OnFrame()
    {
        // A remainder by zero would make _time NaN, and it would stay so.
        if (timeAll <= 0)
            return;
        _time = (_time + Clock.FrameTime) % timeAll;
        srcUIGroup?.Alpha = EaseCalc.SinCurve(_time, timeAll, endAlpha, startAlpha);
    }
}
