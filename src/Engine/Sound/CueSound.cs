namespace Orvel.Engine;

/// <summary>What a cue is made from.</summary>
internal abstract class CueSound
{
    public const float Endless = -1;

    public abstract float Length { get; }

    /// <summary>Whether it can be played in less time.</summary>
    public virtual bool CanHurry => false;

    public virtual long Size => 0;

    /// <summary>Begins to make the sound on another thread; it is heard from when the task has ended.</summary>
    public abstract Task<SoundTape> Begin(float speed);
}
