using System.Globalization;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The banner of a kind of trick, or of some degrees of it.</summary>
[Serializable]
public sealed class TrickLook
{
    /// <summary>The first number that looks so; the following ones are its degrees.</summary>
    public int Effect;
    public Sprite Ground = null!;

    /// <summary>"{0}" takes the value of the degree.</summary>
    public string Name = "";

    /// <summary>Value of the first degree, and what each further one adds.</summary>
    public int First, Step;

    public string NameOf(int effect) => string.Format(CultureInfo.InvariantCulture, Name, First + (effect - Effect) * Step);
}
