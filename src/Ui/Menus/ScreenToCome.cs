using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Marks screens that are still being made: opening one tells the player so. Whoever makes a screen takes its line out of
/// ScreensToCome.cs, with what stands above it; with the last one this class goes too.
/// </summary>
public abstract class ScreenToCome : Menubase
{
    public static bool Announce<T>()
    {
        if (!typeof(T).IsAssignableTo(typeof(ScreenToCome)))
            return false;
        Notice.Show("まだ準備中です");
        return true;
    }
}
