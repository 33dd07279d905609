namespace Orvel.Engine;

/// <summary>A short motion written as a text file: tracks for the objects below its player, events and cues.</summary>
public sealed class Clip
{
    internal Clip(string name, float length, bool loops)
    {
        Name = name;
        Length = length;
        Loops = loops;
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    public bool Loops { get; }

    public override string ToString() => Name;
}
