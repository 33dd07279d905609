namespace Orvel.Masters;

/// <summary>A step of an action group, the routine that an enemy follows.</summary>
public class _SD_EnemyActionMaster
{
    public int ID;
    public int action_group;
    public int action_order;
    public int trigger;
    public int trigger_param;
    public int trigger_param2;
    public int next_action_order;
    public int enemy_skill_id;
    public int action_turn;
    public int enemy_action_start_text_master_id;
}
