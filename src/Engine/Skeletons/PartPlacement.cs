using System.Numerics;

namespace Orvel.Engine;

/// <summary>Where files say that a bone or a part is: "at 46 -168  turn -14  scale 1.1  mirrored". Turned into a space whose y goes up.</summary>
internal sealed class PartPlacement
{
    public static readonly string[] Words = ["at", "turn", "scale", "mirrored"];

    public Vector2 Point { get; private set; }

    public float Angle { get; private set; }

    public Vector2 Scale { get; private set; } = Vector2.One;

    public bool IsMirrored { get; private set; }

    /// <summary>Mirrored first, then scaled, turned and put in its place.</summary>
    public Matrix3x2 Space => Matrix3x2.CreateScale(IsMirrored ? Scale * new Vector2(-1, 1) : Scale)
        * Matrix3x2.CreateRotation(Angle * (MathF.PI / 180)) * Matrix3x2.CreateTranslation(Point);

    /// <summary>Takes a word about the place and its numbers; false when the next word says something else.</summary>
    public bool Take(Cursor words)
    {
        if (words.Take("at"))
            Point = new Vector2(words.Number("x and y"), -words.Number("y"));
        else if (words.Take("turn"))
            Angle = -words.Number("degrees clockwise");
        else if (words.Take("scale"))
            Scale = words.Number("a factor, or one for the width and one for the height") is var x ? new Vector2(x, words.NumberOr(x)) : default;
        else if (words.Take("mirrored"))
            IsMirrored = true;
        else
            return false;
        return true;
    }
}
