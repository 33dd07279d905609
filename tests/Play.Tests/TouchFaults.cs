using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;

namespace Orvel.Play.Tests;

/// <summary>Buttons that can be seen and used, but whose touch something else takes.</summary>
internal static class TouchFaults
{
    private static readonly HashSet<SceneObject> Asked = [];

    /// <param name="seen">The picture, from the back to the front.</param>
    public static void Find(List<Sight> seen, Action<Component, Component, string> tell)
    {
        Asked.Clear();
        for (var i = seen.Count - 1; i >= 0; i--)
        {
            if (!TouchMap.IsTouchable(seen[i].Drawable))
                continue;
            if (TargetOf(seen[i]) is { } button)
                AskButton(seen, button, tell);
            else
                AskPicture(seen, i, tell);
        }
    }

    private static void AskButton(List<Sight> seen, SceneObject button, Action<Component, Component, string> tell)
    {
        var centre = button.AreaOnScreen().Middle;
        if (!Asked.Add(button) || !button.Components.Any(IsButton) || !seen.Exists(x => x.Drawable.Object.IsWithin(button) && x.Holds(centre)))
            return;
        var cover = seen.FindLast(x => x.Holds(centre) && TouchMap.IsTouchable(x.Drawable));
        if (cover.Drawable?.Object is { } top && !top.IsWithin(button) && !IsMeant(seen, cover, button))
            tell(button.Components.First(IsButton), cover.Drawable, $"{PathOf(top)} takes the touches of {PathOf(button)}");
    }

    /// <summary>A picture that does nothing by itself must not lie on a part of a larger button.</summary>
    private static void AskPicture(List<Sight> seen, int place, Action<Component, Component, string> tell)
    {
        var (picture, centre) = (seen[place], seen[place].Area.Middle);
        if (FillsScreen(picture) || !picture.Holds(centre) || seen.FindLastIndex(x => x.Holds(centre) && TouchMap.IsTouchable(x.Drawable)) != place)
            return;
        var below = seen.FindLastIndex(place, x => x.Holds(centre) && TouchMap.IsTouchable(x.Drawable) && (TargetOf(x) != null || FillsScreen(x)));
        if (below >= 0 && TargetOf(seen[below]) is { } button && button.Components.Any(IsButton) && !IsMeant(seen, picture, button) && SizeOf(seen[below]) > SizeOf(picture))
            tell(button.Components.First(IsButton), picture.Drawable, $"{PathOf(picture.Drawable.Object)} takes touches of {PathOf(button)}");
    }

    /// <summary>What is fallen, or only shows a value, is no button.</summary>
    private static bool IsButton(Component x) => x.IsAwake && x.Above<BlackoutBackScreen>() == null
        && x is Control { IsUsable: true } and not UIGauge or InMainGameButton { IsAwake: true };

    /// <summary>
    /// A dialog or a film, before which all else is out of reach, the shade of a lesson, what the player has called up, or the
    /// bars between which a list is scrolled.
    /// </summary>
    private static bool IsMeant(List<Sight> seen, Sight cover, SceneObject button) => cover.Drawable.Object is var x
        && (seen.FindLast(sight => TouchMap.IsTouchable(sight.Drawable) && (FillsScreen(sight) || sight.Drawable.Object.IsWithin(button))) is var curtain
            && !curtain.Drawable.Object.IsWithin(button)
            || x.Above<TutorialScope>() != null
            || x.Above<Entrance>() is { } called && !button.IsWithin(called.Object)
            || button.Above<ScrollArea>() is { } list && !x.IsWithin(list.Object));

    private static SceneObject? TargetOf(Sight x) => PointerRouter.Nearest<IPointerTarget>(x.Drawable.Object);

    /// <summary>Nobody can know that something invisible is in the way.</summary>
    private static bool FillsScreen(Sight x) => (x.Alpha > 0.05f || TargetOf(x) != null) && x.Area.Size.X >= Screen.Width && x.Area.Size.Y >= Screen.Height;

    private static float SizeOf(Sight x) => x.Area.Size.X * x.Area.Size.Y;

    private static string PathOf(SceneObject x) => x.Path.Replace("(Clone)", "");
}
