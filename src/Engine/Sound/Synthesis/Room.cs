using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvel.Engine;

/// <summary>A light reverb: eight delay lines of unlike length that feed one another and lose their brightness.</summary>
internal sealed class Room
{
    private const int Lines = 8, Size = 4096;
    private const float Dullness = 0.55f, Loudness = 0.35f;

    /// <summary>Keeps the energy of all lines together as it is.</summary>
    private const float ShareOfEach = 0.35355f;

    private static readonly int[] Lengths = [1117, 1327, 1559, 1787, 2011, 2297, 2543, 2801];

    private readonly float[][] _lines = [.. Lengths.Select(static _ => new float[Size])];
    private readonly float[] _dull = new float[Lines], _losses;
    private int _position;

    /// <param name="seconds">Until nothing is heard any more.</param>
    public Room(float seconds) => _losses = [.. Lengths.Select(length => MathF.Pow(0.001f, length / seconds / Sound.Rate))];

    public void AddTo(Span<float> left, Span<float> right, ReadOnlySpan<float> input)
    {
        Span<float> ends = stackalloc float[Lines * Sound.Block];
        for (var line = 0; line < Lines; line++)
        {
            var (delayed, start, loss, heard) = (_lines[line], _position + Size - Lengths[line], _losses[line], _dull[line]);
            var end = ends.Slice(line * Sound.Block, Sound.Block);
            for (var frame = 0; frame < end.Length; frame++)
                end[frame] = heard += Dullness * (delayed[(start + frame) & (Size - 1)] * loss - heard);
            _dull[line] = heard;
            Sound.Add(line % 2 == 0 ? left : right, end, 1);
        }
        Blend(MemoryMarshal.Cast<float, Vector<float>>(ends));
        for (var line = 0; line < Lines; line++)
        {
            var target = _lines[line].AsSpan(_position, Sound.Block);
            for (var frame = 0; frame < target.Length; frame++)
                target[frame] = ShareOfEach * ends[line * Sound.Block + frame] + Loudness * input[frame];
        }
        _position = (_position + Sound.Block) & (Size - 1);
    }

    /// <summary>Gives every line an equal share of all others, partly turned over, without adding or losing energy.</summary>
    private static void Blend(Span<Vector<float>> ends)
    {
        var width = ends.Length / Lines;
        for (var distance = width; distance < ends.Length; distance *= 2)
            for (var i = 0; i < ends.Length; i++)
                if ((i / distance & 1) == 0)
                    (ends[i], ends[i + distance]) = (ends[i] + ends[i + distance], ends[i] - ends[i + distance]);
    }
}
