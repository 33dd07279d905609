namespace Orvel.Masters;

/// <summary>An enemy.</summary>
public class _SD_EnemyMaster
{
    public int ID;
    public string name;
    public int chara_id;
    public int gra_id;
    public int bossflag;
    public int attribute;
    public int race;
    public int attack_power;
    public int hp;
    public int[] action_id;
    public int[] action_turn;
    public int[] next_action;
    public int[] ability_id;
    public int[] regist_id;
    public int strategy_image_id;
    public int[] weak_weapon;
    public int appearance_num;
    public int action_group;

    /// <summary>A copy whose values may be changed; the lists are shared.</summary>
    public _SD_EnemyMaster Clone() => (_SD_EnemyMaster)MemberwiseClone();
}
