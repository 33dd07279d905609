namespace Orvel.Masters;

/// <summary>The text and picture on the event button of the home screen.</summary>
public class _SD_EventButtonPromotionMaster
{
    public int ID;
    public int start_at;
    public int end_at;
    public int text_id;
    public int image_id;
}
