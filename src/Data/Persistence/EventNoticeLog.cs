using MessagePack;

namespace Orvel.Game;

/// <summary>When the player has had enough of a notice.</summary>
[MessagePackObject]
public sealed class EventNoticeLog
{
    public EventNoticeLog()
    {
    }

    public EventNoticeLog(int noticeId, long shownAt) => (NoticeId, ShownAt) = (noticeId, shownAt);

    [Key(0)]
    public int NoticeId { get; set; }

    /// <summary>Unix seconds of the server's clock.</summary>
    [Key(1)]
    public long ShownAt { get; set; }
}
