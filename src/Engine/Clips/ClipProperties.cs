/*
 * Turns a track of a clip into an action that takes a time and changes an object accordingly. Bind
 * tries the tables of words first and falls back to a member of one of the object's components,
 * found by name. Objects, components and resources are looked up once while binding, so the action
 * that ClipView runs again and again mostly evaluates curves and assigns values.
 */
using System.Numerics;

namespace Orvel.Engine;

/// <summary>What a track can change. The words here are known to all clips; any other one is a field of a component.</summary>
internal static class ClipProperties
{
    private static readonly Dictionary<string, Func<SceneObject, Curve[], Action<float>>> Known = new()
    {
        ["move"] = static (x, curves) =>
        {
            // Read once while binding; a unit that changes later counts only for clips bound after
            // that. The second curve is negated, so positive heights in a clip become negative
            // ones in the pose.
            var unit = x.DrawingUnitAround;
            return time => x.Pose.Move(new Vector2(curves[0].At(time) * unit, Last(curves, 1, time) * -unit));
        },
        ["turn"] = static (x, curves) => time => x.Pose.Turn(-curves[0].At(time)),
        ["scale"] = static (x, curves) => time => x.Pose.Scale(new Vector2(curves[0].At(time), Last(curves, 1, time))),
        ["place"] = static (x, curves) => time => PlaceReader.PutAt(x, new Vector2(curves[0].At(time), Last(curves, 1, time))),
        ["alpha"] = static (x, curves) =>
        {
            // Binding alone already adds a group where there is none, even before the first moment
            // is shown, and nothing here removes it afterwards.
            var group = x.Get<Group>() ?? x.Add<Group>();
            return time => group.Alpha = curves[0].At(time);
        },
        ["shown"] = static (x, curves) => time => x.IsOn = curves[0].At(time) > 0.5f,
        ["color"] = static (x, curves) =>
        {
            var drawables = x.Components.OfType<Drawable>().ToArray();
            return time =>
            {
                foreach (var drawable in drawables)
                    drawable.Color = new Color(curves[0].At(time), curves[1].At(time), curves[2].At(time), curves[3].At(time));
            };
        },
        ["white"] = static (x, curves) =>
        {
            // Reaches everything below the object, including what is inactive now, whereas "color"
            // changes only the drawables on the object itself. Drawables added after binding are
            // not affected.
            var drawables = x.AllBelow<Drawable>(withInactive: true);
            return time =>
            {
                foreach (var drawable in drawables)
                    drawable.Whiteness = curves[0].At(time);
            };
        },
    };

    private static readonly Dictionary<string, Func<SceneObject, string, Action<float>?>> KnownWords = new()
    {
        ["sprite"] = static (x, word) => x.Get<Image>() is { } image && Resources.Find(typeof(Sprite), word) is Sprite sprite ? _ => image.Sprite = sprite : null,
        ["motion"] = static (x, word) => x.Get<IMotionPlayer>() is { } figure ? time => figure.PlayMotion(word, time) : null,
    };

    public static IEnumerable<string> Names => Known.Keys.Concat(KnownWords.Keys);

    public static bool TakesWords(string property) => KnownWords.ContainsKey(property);

    /// <summary>What shows a moment of the track on an object; none where the object has nothing of that kind.</summary>
    public static Action<float>? Bind(ClipTrack track, SceneObject x) =>
        track.Words != null ? BindWords(track, x)
        : Known.TryGetValue(track.Property, out var bind) ? bind(x, track.Curves)
        : BindField(track, x);

    private static Action<float>? BindWords(ClipTrack track, SceneObject x)
    {
        var keys = track.Words!;
        // One action for each key, resolved in advance and in the order of the keys, so that the
        // index found for a time also picks its action.
        var shows = keys.Keys.Select(key => KnownWords[track.Property](x, key.Word)).ToArray();
        var shown = -1;
        return time =>
        {
            var at = keys.At(time);
            // A word is applied only when the key changes, not at every moment. With keys at 0 and
            // 0.5 seconds, a first look at 0.52 invokes the second action with 0.02, and 0.55
            // invokes nothing. An index below 0 is remembered but shows nothing, so the previous
            // word stays visible.
            if (at == shown)
                return;
            shown = at;
            if (at >= 0)
                shows[at]?.Invoke(time - keys.Keys[at].Time);
        };
    }

    private static Action<float>? BindField(ClipTrack track, SceneObject x)
    {
        foreach (var component in x.Components)
        {
            // The first component whose member has one of the four types wins. A member of that
            // name with another type doesn't end the search; the next component is tried.
            if (TypeMembers.Of(component.GetType()).Find(track.Property) is not { } member)
                continue;
            if (member.Type == typeof(float))
                return time => member.Set(component, track.Curves[0].At(time));
            // MathF.Round takes halves to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
            if (member.Type == typeof(int))
                return time => member.Set(component, (int)MathF.Round(track.Curves[0].At(time)));
            if (member.Type == typeof(bool))
                return time => member.Set(component, track.Curves[0].At(time) > 0.5f);
            if (member.Type == typeof(Vector2))
                return time => member.Set(component, new Vector2(track.Curves[0].At(time), Last(track.Curves, 1, time)));
        }
        // Reached only when no component fits. The clip still plays, without this track on this
        // object.
        Log.Warning($"{track.Line}: '{x.Path}' has no number '{track.Property}' that a clip could change.");
        return null;
    }

    /// <summary>One value may stand for all of them.</summary>
    private static float Last(Curve[] curves, int index, float time) => curves[Math.Min(index, curves.Length - 1)].At(time);
}
