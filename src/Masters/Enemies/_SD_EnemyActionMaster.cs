namespace Orvel.Masters;

/// <summary>A step of an action group, the routine that an enemy follows.</summary>
public class _SD_EnemyActionMaster
{
    public int ID;
    public int action_group;
    public int action_order;
    /// <summary>When the step is taken: <see cref="EnemyAI_Trigger_DEFINE"/>.</summary>
    public int trigger;
    public int trigger_param;
    public int trigger_param2;
    /// <summary>Where the search for the next step begins.</summary>
    public int next_action_order;
    /// <summary>Below 0 for an action without a skill; with 0 the row is passed over.</summary>
    public int enemy_skill_id;
    /// <summary>The turns counted down before the action.</summary>
    public int action_turn;
    /// <summary>0 for no message.</summary>
    public int enemy_action_start_text_master_id;
}
