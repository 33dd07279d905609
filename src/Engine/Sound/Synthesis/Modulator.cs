namespace Orvel.Engine;

/// <summary>A second wave that bends the first: its frequency against the first's, how far it bends at the start, and what share of that is left after a time.</summary>
internal readonly record struct Modulator(float Ratio, float Index, float Seconds, float Rest)
{
    public float DepthAt(float time) => new Sweep(Index * Rest, Index, Seconds).At(time);
}
