namespace Orvel.Masters;

/// <summary>An enemy.</summary>
public class _SD_EnemyMaster
{
    public int ID;
    public string name;
    /// <summary>The character whose voices it speaks with; 0 for none.</summary>
    public int chara_id;
    public int gra_id;
    public int bossflag;
    public int attribute;
    public int race;
    public int attack_power;
    public int hp;
    /// <summary>Its skills in turn, where it has no action group.</summary>
    public int[] action_id;
    /// <summary>The turns counted down before each of them.</summary>
    public int[] action_turn;
    /// <summary>Which of them follows, counted from 1.</summary>
    public int[] next_action;
    public int[] ability_id;
    public int[] regist_id;
    public int strategy_image_id;
    public int[] weak_weapon;
    /// <summary>Chooses the voice with which a boss appears.</summary>
    public int appearance_num;
    /// <summary>Its steps in EnemyActionMaster; 0 where it follows the three lists above.</summary>
    public int action_group;

    /// <summary>A copy whose values may be changed; the lists are shared.</summary>
    public _SD_EnemyMaster Clone() => (_SD_EnemyMaster)MemberwiseClone();
}
