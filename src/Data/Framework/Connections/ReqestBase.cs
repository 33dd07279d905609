namespace Orvel.Game;

/// <summary>How a JSON file of the content server is asked for.</summary>
public class ReqestBase
{
    /// <summary>The query, without its question mark.</summary>
    public virtual string requestData => "";

    public int tryCount => 3;

    /// <summary>Of one attempt, in seconds.</summary>
    public int timeout => 15;
}
