using MessagePack;
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>Which notices the player has had enough of, and when: they stay away until the next game day.</summary>
[MessagePackObject]
public sealed class EventNotice : SaveDataBase
{
    private static readonly SaveFile<EventNotice> File = new(DefineLocalData.CONST_EVENT_NOTICE_LOG, isVersioned: false);

    private Dictionary<int, EventNoticeLog> _entries = [];

    /// <summary>By notice.</summary>
    [Key(0)]
    public Dictionary<int, EventNoticeLog> Entries
    {
        get => _entries;
        set => _entries = value ?? [];
    }

    /// <summary>A record of the caller's own; empty where nothing can be read.</summary>
    public static EventNotice Load() => File.Load() ?? new EventNotice();

    public static void ResetFile() => new EventNotice().Save();

    public void Save() => File.Save(this);

    /// <summary>Keeps a notice away for the rest of this game day.</summary>
    public void Add(_SD_NoticeMaster noticeMaster)
    {
        ArgumentNullException.ThrowIfNull(noticeMaster);
        AddEntry(new EventNoticeLog(noticeMaster.ID, ServerClock.Instance.GetNowUnixSeconds()));
    }

    public void AddEntry(EventNoticeLog logItem)
    {
        ArgumentNullException.ThrowIfNull(logItem);
        Entries[logItem.NoticeId] = logItem;
    }

    public bool ShouldShow(_SD_NoticeMaster noticeMaster)
    {
        ArgumentNullException.ThrowIfNull(noticeMaster);
        return !Entries.TryGetValue(noticeMaster.ID, out var log)
            || new Moment(log.ShownAt).Day < new Moment(ServerClock.Instance.GetNowUnixSeconds()).Day;
    }
}
