namespace Orvel.Engine;

/// <summary>Renders patches that play by themselves: effects and spoken lines.</summary>
internal static class EffectMaker
{
    private const float RoomSeconds = 1.2f, TailSeconds = 1.5f;
    private const float Silence = 0.001f;
    private const int FadeFrames = 512;

    /// <summary>
    /// Plays every layer with its own note, start and length, adds the room and brings the whole to the patch's loudness.
    /// </summary>
    /// <returns>Left and right samples in turn.</returns>
    public static float[] Render(Patch patch)
    {
        var tones = patch.Layers.Select(static (layer, index) => layer.Play(seed: index + 1)).ToList();
        var room = new Room(RoomSeconds);
        var samples = new float[(int)((patch.Seconds + TailSeconds) / Sound.BlockSeconds) * Sound.Block * 2];
        float[] left = new float[Sound.Block], right = new float[Sound.Block], toRoom = new float[Sound.Block];
        for (var start = 0; start < samples.Length; start += Sound.Block * 2)
        {
            Array.Clear(left);
            Array.Clear(right);
            for (var i = tones.Count - 1; i >= 0; i--)
                if (!tones[i].AddTo(left, right))
                    tones.RemoveAt(i);
            if (patch.Room > 0)
                Reverberate(left, right, toRoom, patch.Room, room);
            for (var frame = 0; frame < Sound.Block; frame++)
                (samples[start + 2 * frame], samples[start + 2 * frame + 1]) = (left[frame], right[frame]);
        }
        var gain = Sound.FromDecibels(patch.Loudness - Loudness.OfLoudestMoment(samples));
        foreach (ref var sample in samples.AsSpan())
            sample = Sound.Soften(sample * gain);
        return WithoutSilence(samples);
    }

    private static void Reverberate(float[] left, float[] right, float[] toRoom, float share, Room room)
    {
        Array.Clear(toRoom);
        Sound.Add(toRoom, left, share);
        Sound.Add(toRoom, right, share);
        room.AddTo(left, right, toRoom);
    }

    /// <summary>Cuts what can no longer be heard off the end and lets the last moment fade.</summary>
    private static float[] WithoutSilence(float[] samples)
    {
        var last = Array.FindLastIndex(samples, static sample => MathF.Abs(sample) > Silence);
        var result = samples[..Math.Min(samples.Length, (last / 2 + 1 + FadeFrames) * 2)];
        for (var i = 0; i < Math.Min(FadeFrames * 2, result.Length); i++)
            result[^(i + 1)] *= i / 2 / (float)FadeFrames;
        return result;
    }
}
