namespace Orvel.Engine;

/// <summary>
/// Arranges rectangles by a rule. It works before a frame is drawn, where something has changed since it last did, and at
/// once when code asks. Switched off, it leaves everything where it is.
/// </summary>
public abstract class Layout : Component
{
    /// <summary>Arranges now, changed or not.</summary>
    public void Update() => Arrange(isAsked: true);

    /// <summary>True when something was moved or resized, so that other layouts may have to follow.</summary>
    internal abstract bool Arrange(bool isAsked);

    protected override void OnEnabled() => Layouts.Add(this);

    protected override void OnDisabled() => Layouts.Remove(this);
}
