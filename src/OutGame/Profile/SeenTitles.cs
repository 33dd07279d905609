/*
 * Keeps the seen title IDs in the preferences as one string, parted by spaces. Save replaces the
 * whole set, so callers pass every seen ID.
 */
using System.Globalization;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Remembers on this device which of his titles the player has looked at.</summary>
public static class SeenTitles
{
    /// <summary>
    /// Read when nothing is stored; it parses to a set holding just 0.
    /// </summary>
    private const string Nothing = "0";

    public static bool HasNew => PlayerDataStore.DataStore.Titles.Keys.Except(Load()).Any();

    public static HashSet<int> Load() =>
        [.. CommonPlayerPrefs.GetString(DefinePlayerInfo.PREF_KEY_PLAYERTITLE, Nothing).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static x => int.Parse(x, CultureInfo.InvariantCulture))];

    public static void Save(IEnumerable<int> titles) => CommonPlayerPrefs.SetString(DefinePlayerInfo.PREF_KEY_PLAYERTITLE, string.Join(' ', titles));
}
