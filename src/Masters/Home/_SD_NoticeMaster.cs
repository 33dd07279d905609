namespace Orvel.Masters;

/// <summary>A notice that pops up on the home screen.</summary>
public class _SD_NoticeMaster
{
    public int ID;
    /// <summary>The lowest comes first.</summary>
    public int priority;
    public int start_at;
    public int end_at;
    public string url;
}
