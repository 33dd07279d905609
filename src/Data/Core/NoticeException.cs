namespace Orvel.Game;

/// <summary>Something that went wrong and is worth a note, but need not stop the game.</summary>
public class NoticeException : Exception
{
    public NoticeException()
    {
    }

    public NoticeException(string message, Exception? inner = null) : base(message, inner)
    {
    }
}
