using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Lets clips play effects by name.</summary>
public sealed class PlaySEFromAnimationEvent : Component
{
    public void PlaySE(string cueName) => AudioManager.Instance.Play(cueName);
}
