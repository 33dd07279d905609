using Orvel.Engine;

namespace Orvel.Game;

public static class NoticeExceptionExtends
{
    public static void SendLog(this NoticeException exception) =>
        Log.Error(exception.InnerException is { } cause ? $"{exception.Message} ({cause.GetType().Name})" : exception.Message);
}
