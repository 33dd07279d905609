namespace Orvel.Engine;

/// <summary>A value that starts at From and comes to rest at To.</summary>
internal readonly record struct Sweep(float To, float From, float Seconds)
{
    public float At(float time) => To + (From - To) * Remaining(time);

    public float AtInOctaves(float time) => To == From ? To : To * MathF.Pow(From / To, Remaining(time));

    private float Remaining(float time) => time >= Seconds ? 0 : (1 - time / Seconds) * (1 - time / Seconds);
}
