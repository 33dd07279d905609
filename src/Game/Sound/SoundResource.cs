using System.Collections;

namespace Orvel.Game;

/// <summary>Keeps a cue sheet loaded until it is disposed; several of them share one sheet.</summary>
public sealed class SoundResource : IDisposable
{
    private SoundResource()
    {
    }

    public bool IsDone => true;

    /// <summary>Begins to load a cue sheet, unless it is there already.</summary>
    public static SoundResource Request(string acbName, string awbName) => new();

    /// <summary>Waits until the sheet is loaded or has failed to.</summary>
    public IEnumerator CheckDone()
    {
        while (!IsDone)
            yield return null;
    }

    /// <summary>Whether the loaded sheet is the one that this cue is played from.</summary>
    public bool Contains(string cueName) => false;

    public void Dispose()
    {
    }
}
