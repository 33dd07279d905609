namespace Orvel.Engine;

/// <summary>Words that count from a moment on: the sprite of an image, the motion of a figure.</summary>
internal sealed record WordKeys(params (float Time, string Word)[] Keys)
{
    /// <summary>Number of the key that counts at a moment; −1 before the first.</summary>
    public int At(float time)
    {
        var at = -1;
        while (at + 1 < Keys.Length && Keys[at + 1].Time <= time)
            at++;
        return at;
    }
}
