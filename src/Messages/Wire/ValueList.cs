namespace Orvel.Messages;

/// <summary>A list that equals another one when their elements do, so that messages compare by what they say.</summary>
public sealed class ValueList<T> : List<T>, IEquatable<ValueList<T>>
{
    public bool Equals(ValueList<T>? other) => other is not null && this.SequenceEqual(other);

    public override bool Equals(object? other) => Equals(other as ValueList<T>);

    public override int GetHashCode()
    {
        var hash = new HashCode();
        foreach (var element in this)
            hash.Add(element);
        return hash.ToHashCode();
    }
}
