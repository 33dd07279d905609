namespace Orvel.Masters;

/// <summary>How much stronger the enemies of a trial are in one loop.</summary>
public class _SD_TrialEnemyScaleParamMaster
{
    public int ID;
    public int quest_area_master_id;
    public int loop_num;
    /// <summary>In ten-thousandths. Loops beyond the table keep its last strength.</summary>
    public int param_up_ratio;
}
