using System.Globalization;

namespace Orvel.Game;

/// <summary>An event that is worth a note. Making it sends it.</summary>
public abstract class EventBase
{
    protected EventBase(string eventType, params (string Key, object Value)[] kpiEvent) =>
        AttributionObject.Client.Send(eventType, kpiEvent.Length == 0 ? null : kpiEvent.ToDictionary(x => x.Key, x => Text(x.Value)));

    /// <summary>The player's own id.</summary>
    protected static long UserId => PlayerDataStore.DataStore.Player.id;

    /// <summary>The game's time as the player's clock shows it.</summary>
    protected static string Now(string format) => ServerClock.Instance.GetNow().ToLocalTime().ToString(format, CultureInfo.InvariantCulture);

    private static string Text(object value) => Convert.ToString(value, CultureInfo.InvariantCulture)!;
}
