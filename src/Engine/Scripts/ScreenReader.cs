using System.Numerics;
using System.Text.RegularExpressions;

namespace Orvel.Engine;

/// <summary>Finds what is on the screen by name or text, as a player would, and tells in words what is there.</summary>
internal static partial class ScreenReader
{
    private const int MostTold = 30;
    private const string CloneMark = "(Clone)";

    private static readonly List<Drawable> AtPoint = [];

    /// <summary>The shares of an object's area where it is probed for a free place, its middle first.</summary>
    private static readonly Vector2[] Probes =
    [
        new(0.5f, 0.5f), new(0.5f, 0.25f), new(0.5f, 0.75f), new(0.25f, 0.5f), new(0.75f, 0.5f),
        new(0.1f, 0.1f), new(0.9f, 0.9f), new(0.1f, 0.9f), new(0.9f, 0.1f),
    ];

    /// <summary>All active objects of a name or a path of names; where there are none, those that show this text, or one that holds it.</summary>
    public static IEnumerable<SceneObject> Find(string name)
    {
        var named = Active().Where(x => IsNamed(x, name)).ToList();
        if (named.Count > 0)
            return named;
        var texts = Active().Where(static x => x.Get<Label>() is not null).ToList();
        var exact = texts.Where(x => OwnText(x) == name).ToList();
        return exact.Count > 0 ? exact : texts.Where(x => OwnText(x).Contains(name, StringComparison.Ordinal));
    }

    public static bool IsShown(SceneObject x)
    {
        for (var at = x; at != null; at = at.Parent)
            if (at.Scale.X == 0 || at.Scale.Y == 0 || at.Get<IAlphaGroup>() is { Alpha: <= 0 })
                return false;
        return x.AreaOnScreen() is var area && (Screen.Area.Overlaps(area) || Screen.Area.Contains(area.Min));
    }

    /// <summary>Where a touch meets the first such object that is shown and takes input; none while there is none.</summary>
    public static Vector2? PlaceToTouch(string name)
    {
        foreach (var x in Find(name))
            if (PlaceToTouch(x) is { } place)
                return place;
        return null;
    }

    /// <summary>All texts on an object and below it.</summary>
    public static string TextOf(SceneObject x) =>
        string.Join(' ', x.AllBelow<Label>().Where(static label => IsShown(label.Object)).Select(static label => OwnText(label.Object)).Where(static text => text != ""));

    /// <summary>Says why nothing of this name can be touched, and what could be instead.</summary>
    public static string Explain(string name)
    {
        var found = Find(name).FirstOrDefault();
        var reason = found == null ? $"Nothing active has this name or text.{Meant(name)}"
            : !IsShown(found) ? $"{ShortPath(found)} is there, but not to be seen."
            : found.Above<Control>() is { IsUsable: false } ? $"{ShortPath(found)} is disabled."
            : IsReached(found, found.AreaOnScreen().Middle, out var cover) ? $"{ShortPath(found)} is there."
            : cover != null ? $"{ShortPath(cover)} lies over {ShortPath(found)}."
            : $"{ShortPath(found)} is scrolled or masked out of sight.";
        return $"{reason} {Describe()}";
    }

    /// <summary>What the player could use at the moment, and where to touch it.</summary>
    public static IEnumerable<(SceneObject Control, Vector2 Place)> Controls()
    {
        foreach (var x in Active())
            if (x.Get<Control>() is { IsUsable: true, IsAwake: true } && PlaceToTouch(x) is { } place)
                yield return (x, place);
    }

    /// <summary>What the player could use at the moment, and what can be read.</summary>
    public static string Describe()
    {
        var controls = Controls().Select(static x => x.Control).ToList();
        var texts = Active().Where(x => x.Get<Label>() != null && IsShown(x) && !controls.Any(control => x.IsWithin(control))).Select(OwnText);
        return $"\n  Can be used: {Listed(controls.Select(static x => $"{ShortPath(x)} {Quoted(TextOf(x))}".TrimEnd()))}"
            + $"\n  Can be read: {Listed(texts.Where(static x => x != "").Select(Quoted))}";
    }

    /// <summary>Between two names of a path there may be others.</summary>
    public static bool IsNamed(SceneObject x, string path)
    {
        var names = path.Split('/');
        var left = names.Length - 1;
        if (Bare(x.Name) != Bare(names[left]))
            return false;
        for (var at = x.Parent; at != null && left > 0; at = at.Parent)
            if (Bare(at.Name) == Bare(names[left - 1]))
                left--;
        return left == 0;
    }

    public static string ShortPath(SceneObject x) => x.Parent == null ? Bare(x.Name) : $"{Bare(x.Parent.Name)}/{Bare(x.Name)}";

    private static string Meant(string name) =>
        Nearest.Find(name, Active().Select(static x => Bare(x.Name))) is { } near ? $" Did you mean '{near}'?" : "";

    private static Vector2? PlaceToTouch(SceneObject x)
    {
        if (!IsShown(x) || x.Above<Control>() is { IsUsable: false })
            return null;
        var area = x.AreaOnScreen();
        foreach (var probe in Probes)
            if (area.Min + area.Size * probe is var point && Screen.Area.Contains(point) && IsReached(x, point, out _))
                return point;
        return null;
    }

    /// <summary>
    /// Whether a touch of this point means the object: nothing lies over it that belongs neither to it nor to what it is part of.
    /// </summary>
    private static bool IsReached(SceneObject x, Vector2 point, out SceneObject? cover)
    {
        cover = null;
        Picture.At(point, AtPoint);
        foreach (var drawable in AtPoint)
        {
            if (drawable.Object.IsWithin(x))
                return true;
            if (!TouchMap.IsTouchable(drawable))
                continue;
            if (x.IsWithin(drawable.Object))
                return !IsScrolledOut(x, point);
            cover = drawable.Object;
            return false;
        }
        return x.Rectangle == null;
    }

    /// <summary>The object reaches there, but a list around it ends before.</summary>
    private static bool IsScrolledOut(SceneObject x, Vector2 point)
    {
        for (var at = x.Parent; at != null; at = at.Parent)
            if (at.Get<RectangleMask>() != null && !at.AreaOnScreen().Contains(point))
                return true;
        return false;
    }

    private static IEnumerable<SceneObject> Active()
    {
        var waiting = new Stack<SceneObject>(Scenes.Roots.Reverse());
        while (waiting.TryPop(out var next))
        {
            if (!next.IsOn)
                continue;
            yield return next;
            for (var i = next.Children.Count - 1; i >= 0; i--)
                waiting.Push(next.Children[i]);
        }
    }

    private static string Bare(string name) => name.EndsWith(CloneMark, StringComparison.Ordinal) ? name[..^CloneMark.Length] : name;

    private static string OwnText(SceneObject x) => Tags().Replace(x.Get<Label>()?.Text ?? "", "").ReplaceLineEndings(" ").Trim();

    private static string Quoted(string text) => text == "" ? "" : $"\"{text}\"";

    private static string Listed(IEnumerable<string> things)
    {
        var all = things.Distinct().ToList();
        var rest = all.Count > MostTold ? $" and {all.Count - MostTold} more" : "";
        return all.Count == 0 ? "nothing" : string.Join(", ", all.Take(MostTold)) + rest;
    }

    [GeneratedRegex("</?(color|size)[^>]*>")]
    private static partial Regex Tags();
}
