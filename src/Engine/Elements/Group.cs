namespace Orvel.Engine;

/// <summary>Rules for its object and everything below: how much of it shows, and whether it can be touched and used.</summary>
public sealed class Group : Component, IAlphaGroup
{
    private Gliding _alpha = new(1);

    /// <summary>Multiplied down the tree.</summary>
    public float Alpha
    {
        get => _alpha.Value;
        set => _alpha.Value = value;
    }

    public float DrawnAlpha(float share) => _alpha.At(share, Object);

    /// <summary>Off, touches pass through to what lies behind.</summary>
    public bool IsTouchable { get; set; } = true;

    /// <summary>Off, all controls below rest: they do nothing, and look as if they were only waiting.</summary>
    public bool IsInteractable { get; set; } = true;
}
