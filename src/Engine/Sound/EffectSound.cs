namespace Orvel.Engine;

/// <summary>
/// An effect or a spoken line. It is rendered when it is first heard, which takes a hundredth of its length, and then kept:
/// of all that characters can say, a battle hears little.
/// </summary>
internal sealed class EffectSound(Func<Patch> patch) : CueSound
{
    private readonly Lazy<Patch> _patch = new(patch);
    private readonly Dictionary<float, Task<SoundTape>> _tapes = [];

    public override float Length => _patch.Value.Seconds;

    public override bool CanHurry => true;

    public override long Size => _tapes.Values.Sum(static tape => tape.IsCompletedSuccessfully ? tape.Result.Size : 0);

    public override Task<SoundTape> Begin(float speed)
    {
        if (_tapes.TryGetValue(speed, out var tape))
            return tape;
        _tapes[speed] = tape = Task.Run(() => SoundTape.Of(EffectMaker.Render(_patch.Value.Faster(speed))));
        tape.Forget("a sound");
        return tape;
    }
}
