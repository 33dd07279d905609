using System.Collections;

namespace Orvel.Game;

/// <summary>Keeps a cue sheet loaded until it is disposed; all that ask for the same sheet share it.</summary>
public sealed partial class SoundResource : IDisposable
{
    private SoundAsset? _asset;

    private SoundResource(SoundAsset? asset) => _asset = asset;

    public bool IsDone => _asset?.IsDone ?? true;

    /// <summary>Begins to load a cue sheet, unless it is there already. Without a name there is nothing to wait for.</summary>
    public static SoundResource Request(string acbName) => new(acbName == "" ? null : SoundAsset.Share(acbName));

    /// <summary>Once a frame.</summary>
    public static void Update() => SoundAsset.Step();

    /// <summary>Waits until the sheet is loaded or has failed to.</summary>
    public IEnumerator CheckDone()
    {
        while (!IsDone)
            yield return null;
    }

    /// <summary>Whether this sheet is the one that a cue is played from.</summary>
    public bool Contains(string cueName) => _asset is { IsDone: true } && SoundManager.GetCueInfo(cueName)?.AcbName == _asset.Name;

    public void Dispose()
    {
        _asset?.Release();
        _asset = null;
    }
}
