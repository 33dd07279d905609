using System.Collections.Concurrent;

namespace Orvel.Engine;

/// <summary>Adds up all that sounds. It takes 3 dB off the sum and bends what is still too loud.</summary>
internal sealed class Mixer
{
    private const float Headroom = 0.7079f;

    /// <summary>Volumes glide over at least so many frames, which nobody hears as a click.</summary>
    private const int LongestStep = 512;

    private readonly ConcurrentQueue<Channel> _begun = new();
    private readonly List<Channel> _channels = [];

    /// <summary>The one that is heard; none without a device.</summary>
    public static Mixer? Current { get; set; }

    public void Add(Channel channel) => _begun.Enqueue(channel);

    /// <summary>Fills the target with left and right samples in turn.</summary>
    public void Mix(Span<float> target)
    {
        while (_begun.TryDequeue(out var channel))
            _channels.Add(channel);
        target.Clear();
        for (var start = 0; start < target.Length; start += LongestStep * 2)
            MixStep(target[start..Math.Min(start + LongestStep * 2, target.Length)]);
    }

    private void MixStep(Span<float> target)
    {
        for (var i = _channels.Count - 1; i >= 0; i--)
            if (!_channels[i].AddTo(target))
                _channels.RemoveAt(i);
        foreach (ref var sample in target)
            sample = Sound.Soften(sample * Headroom);
    }
}
