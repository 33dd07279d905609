/*
 * Renders a note block by block. The constructor works out what stays fixed, and AddTo is then
 * called once per block until it returns false. AddTo lets Oscillate fill a buffer, passes it
 * through filter and drive, lets Shape apply envelope and tremolo, and adds the result to both
 * channels. Phases, filter memories and the last loudness stay in fields between blocks, so that
 * the sound goes on without a jump at the seams.
 */
namespace Orvel.Engine;

/// <summary>One layer of one note while it sounds.</summary>
internal sealed class Tone
{
    /// <summary>
    /// Caps the cutoff, and the pitch before vibrato, at 19845 Hz; towards half the rate the
    /// tangent in Filter grows without bound.
    /// </summary>
    private const float HighestShareOfRate = 0.45f;

    private readonly PatchLayer _layer;
    private readonly float _pitch, _held, _end, _left, _right, _cutoffScale;
    private readonly PluckedString? _string;
    private float _time, _level, _band, _low;
    /// <summary>
    /// A full cycle is 2^32, so phases wrap by overflow.
    /// </summary>
    private uint _phase, _modulatorPhase, _random;

    /// <param name="strength">How hard the note is played, 1 for the patch's own volume.</param>
    /// <param name="seed">Chooses the noise, so that the same note always sounds the same.</param>
    public Tone(PatchLayer layer, float pitch, float seconds, float strength, int seed, float pan = 0)
    {
        _layer = layer;
        _pitch = (layer.Note ?? pitch) + layer.Tune;
        _held = layer.Length ?? seconds;
        _end = layer.Envelope.End(_held);
        // Negative until the layer begins; AddTo waits in whole blocks of about 1.5 ms.
        _time = -layer.Start;
        _random = (uint)seed * 2654435761 + 12345;
        // Turns pan into a quarter circle, which keeps the power of both sides together the same:
        // the middle gives each side 1, far left gives 1.41 and 0.
        var angle = (Math.Clamp(layer.Pan + pan, -1, 1) + 1) * MathF.PI / 4;
        _left = strength * layer.Gain * MathF.Cos(angle) * 1.4142f;
        _right = strength * layer.Gain * MathF.Sin(angle) * 1.4142f;
        // The cutoff follows the pitch half-way: 12 semitones up multiply it by 1.41. A slide does
        // not count.
        _cutoffScale = layer.Source == ToneSource.Noise ? 1 : float.Exp2((_pitch - Pitch.Middle) / 24);
        if (layer.Source == ToneSource.Pluck)
            _string = new PluckedString(Pitch.Frequency(_pitch), layer.RingSeconds, _random);
    }

    /// <summary>Adds the next block to both channels. False once the note has died away.</summary>
    public bool AddTo(Span<float> leftChannel, Span<float> rightChannel)
    {
        if (_time < 0)
        {
            _time += Sound.BlockSeconds;
            return true;
        }
        Span<float> samples = stackalloc float[Sound.Block];
        Oscillate(samples);
        if (_layer.Filter != ToneFilter.None)
            Filter(samples);
        // A drive of 0 has to be skipped, as it would silence the note.
        if (_layer.Drive > 0)
            foreach (ref var sample in samples)
                sample = MathF.Tanh(sample * _layer.Drive);
        // Moves on first, because Shape needs the loudness at the end of the block.
        _time += Sound.BlockSeconds;
        Shape(samples, _layer.Envelope.At(_time, _held) * _layer.Tremolo.At(_time));
        Sound.Add(leftChannel, samples, _left);
        Sound.Add(rightChannel, samples, _right);
        return _time < _end;
    }

    /// <summary>Glides to the next loudness within the block.</summary>
    private void Shape(Span<float> samples, float next)
    {
        var (level, change) = (_level, (next - _level) / Sound.Block);
        foreach (ref var sample in samples)
            sample *= level += change;
        _level = next;
    }

    private void Oscillate(Span<float> samples)
    {
        var frequency = Math.Min(Pitch.Frequency(_pitch + _layer.Slide.At(_time)), Sound.Rate * HighestShareOfRate);
        // The share of a cycle per sample, scaled to 32 bits: 441 Hz without vibrato moves on by a
        // hundredth of a cycle.
        var step = (uint)(frequency * float.Exp2(_layer.Vibrato.At(_time) / Pitch.Octave) / Sound.Rate * uint.MaxValue);
        var cycle = _layer.Waveform.CycleFor(frequency);
        switch (_layer.Source)
        {
            case ToneSource.Noise:
                foreach (ref var sample in samples)
                    sample = Noise.Next(ref _random);
                break;
            case ToneSource.Pluck:
                // The string got its pitch in the constructor, so slide and vibrato do not reach
                // it.
                foreach (ref var sample in samples)
                    sample = _string!.Next();
                break;
            case ToneSource.Pulse:
                Pulse(samples, cycle, step);
                break;
            case ToneSource.Wave when _layer.Modulator.Index > 0:
                Modulate(samples, cycle, step);
                break;
            default:
                Wave(samples, cycle, step);
                break;
        }
        _phase += step * Sound.Block;
    }

    private void Wave(Span<float> samples, float[] cycle, uint step)
    {
        var position = _phase;
        foreach (ref var sample in samples)
        {
            sample = Waveform.Read(cycle, position);
            position += step;
        }
    }

    private void Pulse(Span<float> samples, float[] cycle, uint step)
    {
        var width = (uint)(_layer.PulseWidth * uint.MaxValue);
        var position = _phase;
        foreach (ref var sample in samples)
        {
            // With a saw, the difference of two shifted readings is a pulse; the sum wraps like
            // any phase.
            sample = Waveform.Read(cycle, position) - Waveform.Read(cycle, position + width);
            position += step;
        }
    }

    private void Modulate(Span<float> samples, float[] cycle, uint step)
    {
        var depth = _layer.Modulator.DepthAt(_time) / MathF.Tau * uint.MaxValue;
        var (sine, modulatorStep) = (Waveform.Sine.CycleFor(1), (uint)(step * (double)_layer.Modulator.Ratio));
        var (position, modulatorPosition) = (_phase, _modulatorPhase);
        foreach (ref var sample in samples)
        {
            // Goes through long because a negative offset has to wrap: a quarter cycle back
            // becomes three quarters forward.
            sample = Waveform.Read(cycle, position + (uint)(long)(depth * Waveform.Read(sine, modulatorPosition)));
            position += step;
            modulatorPosition += modulatorStep;
        }
        _modulatorPhase = modulatorPosition;
    }

    /// <summary>A filter with two memories that yields low, middle and high parts at once and stays stable while it moves.</summary>
    private void Filter(Span<float> samples)
    {
        var cutoff = Math.Clamp(_layer.Cutoff.AtInOctaves(_time) * _cutoffScale, 20, Sound.Rate * HighestShareOfRate);
        var g = MathF.Tan(MathF.PI * cutoff / Sound.Rate);
        // Runs from 2 without resonance to 0.04 at a resonance of 1, so the ringing still dies
        // away.
        var damping = 2 - 1.96f * _layer.Resonance;
        var a = 1 / (1 + g * (g + damping));
        // Band is multiplied by the damping, which keeps its peak at 1 whatever the resonance; the
        // last case is the input less both other parts.
        var (ofInput, ofMiddle, ofBottom) = _layer.Filter switch
        {
            ToneFilter.Low => (0f, 0f, 1f),
            ToneFilter.Band => (0, damping, 0),
            _ => (1, -damping, -1),
        };
        var (low, band) = (_low, _band);
        foreach (ref var sample in samples)
        {
            var middle = a * (band + g * (sample - low));
            var bottom = low + g * middle;
            band = 2 * middle - band;
            low = 2 * bottom - low;
            sample = ofInput * sample + ofMiddle * middle + ofBottom * bottom;
        }
        (_low, _band) = (low, band);
    }
}
