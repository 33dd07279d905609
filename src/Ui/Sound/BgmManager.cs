namespace Orvel.Game;

/// <summary>
/// Changes from one piece of music to the next: it loads the new one first, and keeps the old one loaded while that fades out.
/// </summary>
public static partial class BgmManager
{
    private static BgmInfo? currBgm, prevBgm;

    public static void Initialize() => Clear();

    /// <summary>Silence at once.</summary>
    public static void Clear()
    {
        SoundPlayer.Bgm.Stop(0);
        currBgm?.Dispose();
        prevBgm?.Dispose();
        currBgm = prevBgm = null;
    }

    /// <summary>Once a frame; begins a piece as soon as it is loaded.</summary>
    public static void Update() => currBgm?.Step();

    /// <summary>Empty while there is no music.</summary>
    public static string GetCurrentBgm() => currBgm?.Name ?? "";

    /// <summary>The piece that is played already goes on as it is.</summary>
    public static void Play(string bgmName, float fadeInTime, float fadeOutTime)
    {
        if (bgmName == GetCurrentBgm())
            return;
        var dropped = prevBgm;
        prevBgm = currBgm;
        currBgm = new BgmInfo(bgmName, fadeInTime, fadeOutTime);
        currBgm.Step();
        dropped?.Dispose();
    }

    public static void Stop(float fadeTime)
    {
        SoundPlayer.Bgm.Stop(fadeTime);
        prevBgm?.Dispose();
        prevBgm = currBgm;
        currBgm = null;
    }
}
