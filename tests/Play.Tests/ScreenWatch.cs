using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.Play.Tests;

/// <summary>
/// Looks on while tests play, and knows afterwards where a player would have been left without an answer: buttons that are shown
/// and enabled, but whose touch something else takes, and texts that nobody can read. Only what stands still for a moment counts.
/// </summary>
internal sealed class ScreenWatch : IDisposable
{
    private const int FramesBetweenLooks = 10, LooksUntilSure = 4;

    private static int _pictures;

    private readonly List<Sight> _seen = [];
    private readonly SortedSet<string> _faults = [];
    private Dictionary<(Component, Component), (Vector2 Place, int Looks)> _suspects = [], _before = [];

    public ScreenWatch() => FrameLoop.WriteNetwork += Look;

    public IReadOnlyCollection<string> Faults => _faults;

    public void Dispose() => FrameLoop.WriteNetwork -= Look;

    private void Look()
    {
        if (Clock.Frame % FramesBetweenLooks != 0)
            return;
        (_before, _suspects) = (_suspects, _before);
        _suspects.Clear();
        if (IsBusy)
            return;
        Picture.Read(_seen);
        TouchFaults.Find(_seen, Suspect);
        TextFaults.Find(_seen, Suspect);
    }

    /// <summary>Something connects, loads or opens: all touches are kept away for the moment.</summary>
    private static bool IsBusy =>
        TouchGuardManager.InstanceOrNone is { IsGuardScreen: true } or { IsButtonFlag: true } || LoadingConnecting.IsViewing
        || FadeManager.InstanceOrNone is { IsActive_ManagedFadeManager: true } or { IsActive_Loading: true };

    private void Suspect(Component what, Component other, string fault)
    {
        var place = what.Object.AreaOnScreen().Middle;
        var looks = _before.TryGetValue((what, other), out var last) && Vector2.Distance(last.Place, place) < 1 ? last.Looks + 1 : 1;
        _suspects[(what, other)] = (place, looks);
        if (looks != LooksUntilSure || !_faults.Add($"{MenuController.InstanceOrNone?.TopScreen?.Object.Name ?? Scenes.Active}: {fault}"))
            return;
        Picture.Take($"artifacts/faults/{++_pictures}.png");
    }
}
