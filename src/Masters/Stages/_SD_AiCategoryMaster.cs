namespace Orvel.Masters;

/// <summary>The computer opponent that a rank category meets.</summary>
public class _SD_AiCategoryMaster
{
    public int ID;
    public int ai_category;
    public int thinking_time;
    public int attempt_num;
}
