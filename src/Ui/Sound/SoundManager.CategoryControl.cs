/*
 * Moves the volume of one category in a straight line to a target. Fade sets target and speed, and
 * SoundManager.Update calls Step with the time of each frame. The present volume is always read
 * from the SoundCategory, so a new fade begins wherever the last one had got to.
 */
using Orvel.Engine;

namespace Orvel.Game;

public static partial class SoundManager
{
    /// <summary>The volume of a category on its way to where it is wanted.</summary>
    private sealed class CategoryControl
    {
        private readonly SoundCategory _category;
        private float _target, _transition;

        public CategoryControl(DefineAudio.SOUND_CATEGORY category)
        {
            _category = SoundCategory.Named(category.ToString());
            Default = _target = _category.Volume;
        }

        public float Default { get; }

        public float Current => _category.Volume;

        /// <summary>A pause also holds a running fade.</summary>
        public bool Pause
        {
            get => _category.IsPaused;
            set => _category.IsPaused = value;
        }

        public void Fade(float volume, float fadeTime)
        {
            _target = volume;
            // Volume per second, with its sign: from 1 to 0.4 in 0.3 seconds is -2.
            _transition = fadeTime > 0 ? (volume - Current) / fadeTime : 0;
            if (fadeTime <= 0)
                _category.Volume = volume;
        }

        public void Step(float time)
        {
            if (Pause || Current == _target)
                return;
            var next = Current + time * _transition;
            // A step past the target lands on it, so that the comparison above ends the fade.
            _category.Volume = _transition == 0 || (_transition > 0 ? next > _target : next < _target) ? _target : next;
        }
    }
}
