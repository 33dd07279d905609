/*
 * Binds the tracks of a clip to objects once, in the constructor, and then shows any moment of it
 * through Show. Each pass begins all poses, lets the channels change them and then shows them,
 * with Motion.IsSmooth set throughout and reset even after an exception.
 */
namespace Orvel.Engine;

/// <summary>A clip on the objects that it moves. They are looked up when it starts.</summary>
internal sealed class ClipView
{
    private readonly List<(ClipTrack Track, SceneObject Target, Action<float> Show, float Delay)> _channels = [];
    private readonly HashSet<Pose> _poses = [];
    private float _shown = float.NegativeInfinity;

    public ClipView(Clip clip, SceneObject player, IReadOnlyDictionary<string, SceneObject>? bound)
    {
        foreach (var track in clip.Tracks)
        {
            // Counts only targets that could be bound, so the others leave no gap: a lag of 0.1
            // and an "each" of 0.2 give delays of 0.1, 0.3 and 0.5.
            var number = 0;
            foreach (var target in Targets(track, player, bound))
                if (ClipProperties.Bind(track, target) is { } show)
                    _channels.Add((track, target, show, track.Lag + (track.Each ?? 0) * number++));
        }
        foreach (var (_, target, _, _) in _channels)
            _poses.Add(target.Pose);
    }

    public void Show(float time)
    {
        Motion.IsSmooth = true;
        try
        {
            foreach (var pose in _poses)
                pose.Begin();
            foreach (var (track, target, show, delay) in _channels)
            {
                show(time - delay);
                // Nothing counts as a jump on the first showing, when _shown is still negative.
                // Both moments are shifted by the delay, since the keys are in the track's own
                // time.
                if (_shown >= 0 && track.Jumps(_shown - delay, time - delay))
                    target.Jump();
            }
            foreach (var pose in _poses)
                pose.Show();
        }
        finally { Motion.IsSmooth = false; }
        _shown = time;
    }

    private static IEnumerable<SceneObject> Targets(ClipTrack track, SceneObject player, IReadOnlyDictionary<string, SceneObject>? bound)
    {
        if (track.Target == "self")
            return [player];
        if (bound?.GetValueOrDefault(track.Target) is { } other)
            return [other];
        List<SceneObject> named = track.Target.Contains('/')
            ? (player.Child(track.Target) ?? player.Somewhere(track.Target)) is { } found ? [found] : []
            : [.. player.WithAllBelow().Skip(1).Where(x => x.Name == track.Target)];
        // Children take the place of the target only if exactly one object was found and it has
        // some; otherwise the found objects themselves are staggered.
        return track.Each != null && named is [{ Children.Count: > 0 }] ? named[0].Children : named;
    }
}
