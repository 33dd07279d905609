/*
 * Plays real sound data in a headless loop and checks music, voices, effects, volumes and the
 * components that trigger sounds. AudioManager is the entrance for the game, SoundPlayer holds the
 * static players per category, and SoundResource loads voice sheets for as long as someone holds a
 * request. Loading and fading advance with the frames, so the tests either wait for a condition or
 * step a fixed number of frames, thirty to a second. As players and resources are static, Dispose
 * stops them and puts the shipped texts back.
 */
using Orvel.Engine;
using static Orvel.Game.DefineAudio.SOUND_CATEGORY;

namespace Orvel.Game.Tests;

/// <summary>The shipped sounds, played where nobody hears them.</summary>
public sealed class AudioTests : GameTest, IDisposable
{
    private const string Home = "bgm_out_home", Battle = "bgm_in_wind", Line = "vch_010600400_6000", LineSheet = "vch_010600400_home";

    private readonly AudioManager _audio;
    private readonly TextArchive _shipped = Resources.Texts;

    public AudioTests()
    {
        _audio = new SceneObject("audio").Add<AudioManager>();
        // Cues become known only after some frames; the tests play them by name and need them from
        // the start.
        WaitUntil(static () => SoundManager.ContainCue("se_cmn_tap") && SoundManager.ContainCue("se_win"));
    }

    [Fact]
    public void Music_begins_when_it_is_loaded_and_changes_with_a_fade()
    {
        _audio.PlayBGM(DefineAudio.BGM_ID.OUT_HOME);
        // The name is set at once, whereas the sound starts only after its data has been loaded.
        Assert.Equal((Home, false), (_audio.GetBGMName(), SoundPlayer.Bgm.IsPlaying));
        WaitUntil(() => SoundPlayer.Bgm.IsPlaying);
        var home = SoundPlayer.Bgm.Play(Home);
        Frames(30);
        // Asking for the music that already plays must not restart it: after 30 frames its play
        // time is still about one second.
        _audio.PlayBGM(Home, 0, 5);
        Assert.Equal(1, home.GetPlayTime(), 0.1f);

        _audio.PlayBGM(Battle);
        // The handle of the old music stays valid during the fade and ends with it.
        WaitUntil(() => !home.IsValid);
        Assert.Equal((Battle, true), (_audio.GetBGMName(), SoundPlayer.Bgm.IsPlaying));
        _audio.StopBGM();
        Assert.Equal("", _audio.GetBGMName());
    }

    [Fact]
    public void A_sheet_stays_loaded_until_the_last_one_who_needs_it_lets_go()
    {
        var (first, second) = (SoundResource.Request(LineSheet), SoundResource.Request(LineSheet));
        Assert.False(_audio.PlayVoice(10600400, 6000).IsValid);
        WaitUntil(() => first.IsDone);
        Assert.True(second.Contains(Line) && _audio.PlayVoice(10600400, 6000).IsValid);
        first.Dispose();
        // Letting go twice counts once; otherwise this would use up the claim of the second
        // request and unload the sheet too early.
        first.Dispose();
        Assert.True(_audio.PlayVoice(10600400, 6000).IsValid);
        second.Dispose();
        Assert.False(_audio.PlayVoice(10600400, 6000).IsValid);
    }

    [Fact]
    public void A_sheet_that_there_is_not_keeps_nobody_waiting()
    {
        var missing = SoundResource.Request("vch_000000001_in");
        // A request for an unknown sheet also becomes done, so whoever waits for IsDone goes on
        // and learns from Contains that there is nothing to play.
        WaitUntil(() => missing.IsDone);
        Assert.False(missing.Contains("vch_000000001_3000"));
    }

    [Fact]
    public void Volumes_fade_in_the_time_of_the_game()
    {
        _audio.SetVolume(SE, 0.2f, 0);
        // The target of 1.5 is cut to 1 before the fade starts: halfway from 0.2 to 1 is 0.6,
        // while halfway to 1.5 would be 0.85.
        _audio.SetVolume(SE, 1.5f, 1);
        Frames(15);
        Assert.Equal(0.6f, _audio.GetVolume(SE), 0.001f);
        // A factor of 0 stops the game's time, so the same 15 frames leave the volume where it is.
        Clock.Factor("test").Value = 0;
        Frames(15);
        Assert.Equal(0.6f, _audio.GetVolume(SE), 0.001f);
        Clock.Factor("test").Value = 1;
        // One frame more than the remaining half second, so that the exact comparison with 1 does
        // not hang on rounding.
        Frames(16);
        Assert.Equal(1, _audio.GetVolume(SE));
    }

    [Fact]
    public void The_lowest_of_several_jingles_decides_how_loud_the_music_is()
    {
        var shortest = SoundPlayer.Jingle.Play("se_cmn_reward_get", ducking: 0.2f);
        SoundPlayer.Jingle.Play("se_win", ducking: 0.5f);
        Frames(14);
        Assert.Equal(0.2f, _audio.GetVolume(BGM), 0.001f);
        // Once the jingle with 0.2 has ended, the music rises only to the 0.5 of the one still
        // playing, and to 1 when that has ended too.
        WaitUntil(() => !shortest.IsValid);
        Frames(9);
        Assert.Equal(0.5f, _audio.GetVolume(BGM), 0.001f);
        WaitUntil(() => _audio.GetVolume(BGM) == 1);
    }

    [Fact]
    public void An_effect_that_several_ask_for_in_one_moment_sounds_once()
    {
        var first = _audio.Play("se_cmn_tap");
        Assert.Same(first, _audio.Play("se_cmn_tap"));
        Frames(2);
        Assert.NotSame(first, _audio.Play("se_cmn_tap"));
    }

    [Fact]
    public void An_effect_can_be_kept_from_sounding_twice_in_one_moment()
    {
        // The exclusion of 0.1 seconds spans three frames, so after two it still holds. The call
        // without an exclusion time is not held back.
        Assert.True(SoundPlayer.Se.PlayWithExclusion("se_cmn_tap", exclusionTime: 0.1f).IsValid);
        Frames(2);
        Assert.False(SoundPlayer.Se.PlayWithExclusion("se_cmn_tap", exclusionTime: 0.1f).IsValid);
        Assert.True(SoundPlayer.Se.PlayWithExclusion("se_cmn_tap").IsValid);
    }

    [Fact]
    public void A_word_in_passing_is_left_out_while_somebody_speaks()
    {
        var first = CharacterVoiceManager.Say(10100100, 5100);
        WaitUntil(static () => SoundPlayer.Voice.IsPlaying);
        var second = CharacterVoiceManager.Say(10100300, 5100);
        // The second line completes at once without being spoken, so its caller is not kept
        // waiting while the first goes on.
        WaitUntil(() => second.IsCompleted);
        Assert.False(first.IsCompleted);
        WaitUntil(() => first.IsCompleted);
        Assert.False(SoundPlayer.Voice.IsPlaying);
    }

    [Fact]
    public void Lines_of_a_list_are_said_one_at_a_time_and_tell_their_end()
    {
        var ends = 0;
        using var voices = new CharacterVoiceManager(10100100, [5000, 5999, 5010]);
        Assert.Throws<InvalidOperationException>(() => voices.PlayVoiceByIndex(0));
        Assert.False(Run(voices.VoicePreLoadRun()));
        // 5999 is missing from the sheet and is left out, but 5010 keeps the title of its third
        // place. Indexes count in the shortened list, so 5010 has index 1.
        Assert.Equal([(5000, "ボイス1"), (5010, "ボイス3")], voices.CurrentContainVoiceList!.Select(static voice => (voice.VoiceID, voice.TitleName)));

        voices.PlayVoiceByIndex(0, () => ends++);
        // Starting another line cuts the first one off and reports its end, hence one end so far.
        voices.PlayVoiceById(5010, () => ends++);
        Assert.Equal((1, 1), (ends, voices.GetCurrentPlaying_Index()));
        WaitUntil(() => !voices.IsPlayingVoice());
        // The end of a line that runs out is reported with the next frame, not at the moment the
        // sound stops.
        Frames(1);
        Assert.Equal(2, ends);

        voices.PlayVoiceByIndex(0, () => ends++);
        Assert.True(CharacterVoiceManager.TryDisposedBeforePlayingVoice(voices));
        // Disposal waits for the line in progress. When it comes, the callback of that line is not
        // called, so the count stays at 2.
        Assert.False(CharacterVoiceManager.IsNullOrDisposed(voices));
        WaitUntil(() => CharacterVoiceManager.IsNullOrDisposed(voices));
        Assert.Equal(2, ends);
    }

    /// <summary>Through components that know a sound by its name, by its place in a list, or as stories do.</summary>
    [Theory]
    [InlineData("PlaySEFromAnimationEvent", "PlaySE se_cmn_tap", true)]
    [InlineData("PlaySEFromAnimationEvent", "PlaySE se_unknown", false)]
    [InlineData("EffectSEManager  m_seList [None Cmn_Tap]", "PlaySE_Index 1", true)]
    [InlineData("EffectSEManager  m_seList [None Cmn_Tap]", "PlaySE_Index 2", false)]
    [InlineData("AdvPlaySoundForAnimationEvent", "PlaySe se_cmn_tap", true)]
    public void Clips_let_sounds_be_heard(string component, string call, bool isHeard)
    {
        // A small archive stands in for the shipped texts: a prefab with the component under test
        // and a clip that starts by itself and makes the call. Index 2 lies beyond the list of two
        // sounds and stays silent.
        var texts = new TextArchive();
        texts.Add("Part.prefab", "Part.prefab", $"world {component}\n    with ClipPlayer  clips [heard]  automatic");
        texts.Add("heard.clip", "heard.clip", $"clip 9\n    at 1 {call}");
        Resources.Texts = texts;
        Prefab.Load("Part").Make();
        Frames(4);
        Assert.Equal(isHeard, SoundPlayer.Se.IsPlaying);
    }

    public void Dispose()
    {
        // The texts are shared by the whole test run, so later tests would otherwise find only the
        // small archive.
        Resources.Texts = _shipped;
        _audio.StopSE();
        _audio.StopVoice();
        _audio.Reset();
    }

    private static void WaitUntil(Func<bool> condition)
    {
        // Checks before it advances, so a condition that already holds costs no frame. The limit
        // makes a test fail instead of hanging when a sound never loads or ends.
        for (var frames = 0; !condition(); frames++)
        {
            Assert.True(frames < 300, "What should happen has not happened within ten seconds.");
            HeadlessLoop.Advance();
        }
    }
}
