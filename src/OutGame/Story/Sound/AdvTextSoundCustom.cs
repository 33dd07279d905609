/*
 * Plays sounds while the letters of a page appear, spaced by time or by letter count. PageBegan
 * notes the speaker and resets the spacing; each LetterCame then asks whether a sound is due and
 * takes the next from the speaker's list or the default one.
 */
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The soft ticking with which a text appears.</summary>
public sealed partial class AdvTextSoundCustom : Component
{
    private StoryWindow _window = null!;
    private bool disable;
    private Type type = Type.Time;

    /// <summary>In turn.</summary>
    private string[] defaultSE = [];

    private SoundInfo[] soundInfoList = [];
    private int intervalCount = 3;
    private float intervalTime = 0.1f;

    private string _speaker = "";
    private double lastTime;
    private int lastCharacterCount;
    private int _played;

    public enum Type
    {
        Time = 0,
        CharacterCount = 1,
    }

    protected override void OnCreated()
    {
        // Starting at -intervalCount makes the first letter due: with 3, any count from -3 + 3 = 0
        // on is enough.
        _window.PageBegan.Add(speaker => (_speaker, lastTime, lastCharacterCount) = (speaker, 0, -intervalCount));
        _window.LetterCame.Add(OnLetter);
    }

    private void OnLetter(int letters)
    {
        var isDue = !disable && letters != lastCharacterCount
            && (type == Type.Time ? Clock.Time - lastTime > intervalTime : letters >= lastCharacterCount + intervalCount);
        if (!isDue)
            return;
        var sounds = Array.Find(soundInfoList, x => x.Key == _speaker)?.Se ?? defaultSE;
        if (sounds.Length == 0)
            return;
        // The turn isn't reset with a page or speaker. With two sounds, _played at 0, 1, 2 gives
        // the first, the second and the first again.
        CueSoundManagerSystem.Instance.Play(CueSoundManagerSystem.SeGroup, sounds[_played++ % sounds.Length]);
        (lastTime, lastCharacterCount) = (Clock.Time, letters);
    }
}
