using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A blow that meets a member of the party.</summary>
public sealed class PlayerDamageEffect : Component, IForShow
{
    private const float Scatter = 50, Length = 1;

    /// <summary>One for each kind of damage, by its code.</summary>
    private readonly List<SceneObject> _bursts = [];

    private SceneObject _burst = null!;

    public void PlayStart(float waitTime, int damageEffectType)
    {
        _burst = _bursts[Math.Min(damageEffectType, _bursts.Count - 1)];
        Object.Position += new Vector2(0, RandomSource.Shared.Next(-Scatter, Scatter));
        Start(Play(waitTime));
    }

    private IEnumerator Play(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        _burst.IsOn = true;
        Object.Destroy(after: Length);
    }
}
