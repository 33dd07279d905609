using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A part of the wave; it remembers the first thing that it meets.</summary>
public sealed class TsunamiHitCheck : Component, IContactListener
{
    public OrvelObjectBase? HitObject { get; private set; }

    public void OnAreaEntered(Touch touch)
    {
        if (HitObject == null && touch.Other.Object.Above<OrvelObjectBase>() is { } met and not OrvelObject { isShadow: true } and not OrvelObject { isShadowView: true })
            HitObject = met;
    }

    public void OnInsideArea(Touch touch) => OnAreaEntered(touch);
}
