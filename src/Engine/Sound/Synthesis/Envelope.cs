namespace Orvel.Engine;

/// <summary>Loudness of a note over time. Decay and release fall like a struck string and end in true silence.</summary>
internal readonly record struct Envelope(float Attack, float Decay, float Sustain, float Release)
{
    public float At(float time, float held) => time < held ? Held(time) : Held(held) * Fall((time - held) / Release);

    /// <summary>When a note that is held so long has died away.</summary>
    public float End(float held) => Sustain > 0 ? held + Release : Math.Min(held + Release, Attack + Decay);

    private float Held(float time) => time < Attack ? time / Attack : Sustain + (1 - Sustain) * Fall((time - Attack) / Decay);

    private static float Fall(float part) => part >= 1 ? 0 : (1 - part) * (1 - part) * (1 - part);
}
