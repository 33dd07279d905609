namespace Orvel.Masters;

/// <summary>A season of rank matches. No table of it is loaded.</summary>
public class _SD_RankMatchEventMaster
{
    public int ID;
    public string name;
    public int start_date;
    public int end_half_date;
    public int close_half_date;
    public int end_date;
    public int close_date;
    public int bannar_id;
}
