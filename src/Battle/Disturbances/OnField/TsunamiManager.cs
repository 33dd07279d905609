using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A wave rolls over the field in a second and then kicks everything that it has touched.</summary>
public sealed class TsunamiManager : Component
{
    private const float WarningTime = 0.5f, MOVETIMETOTAL = 1, Width = 7.5f, Depth = -1.8f;

    private readonly SceneObject _warning = null!, TsunamiView = null!;
    private readonly List<TsunamiHitCheck> HitCheckList = [];

    /// <param name="flip">From the left to the right.</param>
    public IEnumerator Roll(OrvelBattleMain battle, float power, bool flip)
    {
        var side = flip ? -1 : 1;
        Object.Scale = new(side, 1);
        _warning.IsOn = true;
        yield return Wait.Seconds(WarningTime);
        battle.PlaySEMain("se_jamming_wave");
        TsunamiView.IsOn = true;
        for (var time = 0f; time < MOVETIMETOTAL; time += Clock.FrameTime)
        {
            TsunamiView.Position = new(Width * (1 - 2 * time / MOVETIMETOTAL), Depth);
            yield return null;
        }
        TsunamiView.IsOn = false;
        foreach (var struck in HitCheckList.Select(static x => x.HitObject).Distinct())
            if (struck.IsAlive())
                struck.Body.AddImpulse(new Vector2(-power * side, 0));
    }
}
