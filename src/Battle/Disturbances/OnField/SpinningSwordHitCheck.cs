/*
 * Passes each contact of its own object up to the wheel above, whose Meet decides whether it
 * counts.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>One fan of a <see cref="SpinningSword"/>.</summary>
public sealed class SpinningSwordHitCheck : Component, IContactListener
{
    public void OnAreaEntered(Touch touch) => Object.Above<SpinningSword>()?.Meet(touch.Other);

    public void OnInsideArea(Touch touch) => OnAreaEntered(touch);
}
