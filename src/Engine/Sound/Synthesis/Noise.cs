namespace Orvel.Engine;

internal static class Noise
{
    /// <summary>The next of an endless row of values between -1 and 1; the same state always leads to the same row.</summary>
    public static float Next(ref uint state)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1f / int.MaxValue);
    }
}
