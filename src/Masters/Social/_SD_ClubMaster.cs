namespace Orvel.Masters;

/// <summary>A club that players can join for a term.</summary>
public class _SD_ClubMaster
{
    public int ID;
    public string name;
    /// <summary>The term_id of its ClubTermMaster.</summary>
    public int term_id;
    public int image_id;
}
