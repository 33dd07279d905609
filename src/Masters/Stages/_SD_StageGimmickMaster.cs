namespace Orvel.Masters;

/// <summary>A gimmick that acts at intervals. No table of it is loaded.</summary>
public class _SD_StageGimmickMaster
{
    public int ID;
    public string gimmick_name;
    public int filst_effect_turn;
    public int effect_interval;
    public int gimmick_num;
    public int[] gimmick_effect_id;
}
