using Orvel.Engine;

namespace Orvel.Game;

public static partial class SoundManager
{
    /// <summary>A cue that was started. It sounds as loud as its caller and the player together want it.</summary>
    public sealed class Playback
    {
        private readonly Cue _cue;
        private readonly CuePlayback _playback;
        private float _volume;

        internal Playback(SoundType type, Cue cue, float volume, float pitch)
        {
            (SoundType, _cue, _volume) = (type, cue, volume);
            _playback = GetPlayer(type).Play(cue, volume * GetMasterVolume(type), pitch);
        }

        public SoundType SoundType { get; }

        public bool IsValid => _playback.IsPlaying;

        /// <summary>Unless it is forced, the sound may die away.</summary>
        public void Stop(bool isForce)
        {
            if (isForce)
                _playback.StopAtOnce();
            else
                _playback.Stop();
        }

        public string GetName() => _cue.Name;

        public float GetVolume() => _volume;

        public void SetVolume(float volume)
        {
            _volume = volume;
            UpdateParameters();
        }

        public float GetPitch() => _playback.Pitch;

        public void SetPitch(float pitch) => _playback.Pitch = pitch;

        /// <summary>In seconds; -1 for what goes on for ever.</summary>
        public float GetLength() => _cue.Length;

        public float GetPlayTime() => _playback.Time;

        internal void UpdateParameters() => _playback.Volume = _volume * GetMasterVolume(SoundType);
    }
}
