namespace Orvel.Engine;

/// <summary>A number that pictures between two logic frames show on its way, as they do with places.</summary>
internal struct Gliding(float value)
{
    private float _value = value, _before;
    private long _changedAt = -1;

    public float Value
    {
        readonly get => _value;
        set
        {
            if (value == _value)
                return;
            if (_changedAt != Clock.Frame)
                (_before, _changedAt) = (_value, Clock.Frame);
            _value = value;
        }
    }

    /// <summary>At share 0 the value of the frame before, at 1 the present one; always that one where the owner has just come or jumped.</summary>
    public readonly float At(float share, SceneObject owner) =>
        _changedAt != Clock.Frame || owner.MadeFrame == Clock.Frame ? _value : float.Lerp(_before, _value, share);
}
