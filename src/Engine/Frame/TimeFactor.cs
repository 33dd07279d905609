namespace Orvel.Engine;

/// <summary>One owner's share in the time scale: 1 changes nothing, 0 stops scaled time.</summary>
public sealed class TimeFactor
{
    private float _value = 1;

    internal TimeFactor(string name) => Name = name;

    public string Name { get; }

    public float Value
    {
        get => _value;
        set
        {
            if (!float.IsFinite(value) || value < 0)
                throw new ArgumentOutOfRangeException(nameof(value), value, $"The time factor '{Name}' must be 0 or more.");
            _value = value;
            Clock.Rescale();
        }
    }
}
