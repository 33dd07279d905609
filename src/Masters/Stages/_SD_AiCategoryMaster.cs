namespace Orvel.Masters;

/// <summary>The computer opponent that a rank category meets.</summary>
public class _SD_AiCategoryMaster
{
    public int ID;
    /// <summary>The rank category that it plays against.</summary>
    public int ai_category;
    /// <summary>For each block, in hundredths of a second.</summary>
    public int thinking_time;
    /// <summary>How many places it tries for each block.</summary>
    public int attempt_num;
}
