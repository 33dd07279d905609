namespace Orvel.Game;

/// <summary>What goes with a request to the content server, and how patiently it is made.</summary>
public class ReqestBase
{
    /// <summary>The query, without "?".</summary>
    public virtual string requestData => "";

    public virtual int tryCount => 3;

    /// <summary>Of one attempt, in seconds.</summary>
    public virtual int timeout => 15;
}
