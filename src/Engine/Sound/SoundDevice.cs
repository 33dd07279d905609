using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Orvel.Engine;

/// <summary>
/// What the player listens with. Where there is none the game is silent, and nothing in it notices: whether a sound is still
/// heard is told by game time alone.
/// </summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>Frames that the device takes at a time, which is how late a sound may begin.</summary>
    private const int FramesAtATime = 512;

    private readonly SDL_AudioStream* _stream;
    private bool _isResting;

    private SoundDevice(SDL_AudioStream* stream) => _stream = stream;

    /// <summary>Opens the player's usual device; none where there is none.</summary>
    public static SoundDevice? Open()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, $"{FramesAtATime}");
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Sound.Rate };
        var stream = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && HasCard()
            ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, 0)
            : null;
        if (stream == null)
        {
            Log.Info($"There is no sound device. {SDL_GetError()}");
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            return null;
        }
        Mixer.Current = new Mixer();
        SDL_ResumeAudioStreamDevice(stream);
        return new SoundDevice(stream);
    }

    /// <summary>Holds all sound where it is, or lets it go on.</summary>
    public void Rest(bool isResting)
    {
        if (_isResting == isResting)
            return;
        _isResting = isResting;
        _ = isResting ? SDL_PauseAudioStreamDevice(_stream) : SDL_ResumeAudioStreamDevice(_stream);
    }

    /// <summary>Lets nothing be heard, or all again. Sounds go on meanwhile, and end.</summary>
    public void Mute(bool isMute) => SDL_SetAudioStreamGain(_stream, isMute ? 0 : 1);

    public void Dispose()
    {
        Mixer.Current = null;
        SDL_DestroyAudioStream(_stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>Linux's own library for sound cards, when it is asked for one that there is not, fills the terminal with complaints.</summary>
    private static bool HasCard()
    {
        const string cards = "/dev/snd";
        return SDL_GetCurrentAudioDriver() != "alsa" || Directory.Exists(cards) && Directory.EnumerateFiles(cards, "pcm*p").Any();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint data, SDL_AudioStream* stream, int missing, int total)
    {
        Span<float> samples = stackalloc float[FramesAtATime * 2];
        for (var left = missing / sizeof(float); left > 0; left -= samples.Length)
        {
            samples = samples[..Math.Min(left, samples.Length)];
            Mix(samples);
            fixed (float* first = samples)
                SDL_PutAudioStreamData(stream, (nint)first, samples.Length * sizeof(float));
        }
    }

    /// <summary>An error that left this thread would end the program; rather the game goes on in silence.</summary>
    private static void Mix(Span<float> samples)
    {
        try
        {
            Mixer.Current?.Mix(samples);
        }
        catch (Exception error)
        {
            Mixer.Current = null;
            samples.Clear();
            MainThread.Post(() => Errors.Report("the mixer", error));
        }
    }
}
