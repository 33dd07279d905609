using Orvel.Engine;

namespace Orvel.Game;

public static class NoticeExceptionExtends
{
    /// <summary>Tells the log, and the file that players can send.</summary>
    public static void SendLog(this NoticeException exception)
    {
        var report = exception.InnerException is { } cause ? $"{exception.Message} ({cause.GetType().Name})" : exception.Message;
        Log.Error(report);
        CrashReport.Note(report);
    }
}
