/*
 * Delays one input through two rings of the same length, whose contents pass from left to right
 * and back. A sound answers on the left after one ring's length, on the right after two. The state
 * is kept between calls, so echoes run on across blocks.
 */
namespace Orvel.Engine;

/// <summary>An echo that answers from the left and the right in turn.</summary>
internal sealed class Echo(int frames)
{
    private const float Dullness = 0.4f, Return = 0.4f, Crossing = 0.7f;

    private readonly float[] _left = new float[frames], _right = new float[frames];
    private float _dull;
    private int _position;

    public void AddTo(Span<float> leftChannel, Span<float> rightChannel, ReadOnlySpan<float> input)
    {
        for (var frame = 0; frame < input.Length; frame++)
        {
            var (fromLeft, fromRight) = (_left[_position], _right[_position]);
            leftChannel[frame] += fromLeft;
            rightChannel[frame] += fromRight;
            _dull += Dullness * (fromRight - _dull);
            // What returns to the left is smoothed, and so duller each time round. A full round
            // keeps at most 0.7 * 0.4 = 0.28 of the level, so echoes die away.
            _left[_position] = input[frame] + Return * _dull;
            _right[_position] = Crossing * fromLeft;
            if (++_position == _left.Length)
                _position = 0;
        }
    }
}
