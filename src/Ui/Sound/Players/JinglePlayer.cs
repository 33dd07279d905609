/*
 * Starts jingles through PlayerBase and keeps the BGM category lowered while one that asked for it
 * still sounds. Play only notes the wish; Tick finds the lowest ducking left and starts a fade
 * when that value changes. Stop empties the list, so the next Tick brings the music back.
 */
using static Orvel.Game.DefineAudio.SOUND_CATEGORY;

namespace Orvel.Game;

/// <summary>Plays jingles, which may lower the music while they sound.</summary>
public sealed class JinglePlayer() : PlayerBase(SoundType.Se)
{
    private const float SecondsDown = 0.5f;

    private readonly List<(SoundPlayback Playback, float Ducking)> _duckingList = [];
    private float _ducking = 1;

    /// <param name="ducking">The volume of the music meanwhile; of several jingles the lowest counts.</param>
    public SoundPlayback Play(string cueName, float volume = 1, float ducking = 1)
    {
        var playback = PlayCore(cueName, volume);
        if (ducking < 1 && playback.IsValid)
            _duckingList.Add((playback, ducking));
        return playback;
    }

    public void Stop()
    {
        StopCore();
        _duckingList.Clear();
    }

    public override void Tick(float deltaTime)
    {
        _duckingList.RemoveAll(static entry => !entry.Playback.IsValid);
        var wanted = 1f;
        foreach (var entry in _duckingList)
            wanted = Math.Min(wanted, entry.Ducking);
        if (wanted == _ducking)
            return;
        // A ducking of 0.4 is reached in 0.6 * 0.5 = 0.3 seconds; the way back to the default
        // takes 1 - 0.4 = 0.6.
        if (wanted < 1)
            SoundPlayer.SetCategoryVolume(BGM, wanted, (1 - wanted) * SecondsDown);
        else
            SoundPlayer.ResetCategoryVolume(BGM, 1 - _ducking);
        _ducking = wanted;
    }
}
