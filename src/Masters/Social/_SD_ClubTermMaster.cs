/*
 * Dates a club term; clubs refer to its term_id, not its ID.
 */
namespace Orvel.Masters;

/// <summary>A club term.</summary>
public class _SD_ClubTermMaster
{
    public int ID;
    public int term_id;
    public int start_at;
    public int end_at;
    public int image_id;
    public string record_url;
}
