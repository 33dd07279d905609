namespace Orvel.Masters;

/// <summary>A playable character. Lists of five hold one value per rarity.</summary>
public class _SD_CharaMaster
{
    public int ID;
    public string name;
    public string nickname;
    public int gra_id;
    public int chara_limit_level_group_id;
    public int[] max_lv;
    public int awaken_num;
    public int attribute;
    public int race;
    public int[] equip_category;
    public int[] attack_power_min;
    public int[] attack_power_max;
    public int[] attack_power_evo;
    public int[] hp_min;
    public int[] hp_max;
    public int[] hp_evo;
    public int[] trick_attack_min;
    public int[] trick_attack_max;
    public int[] trick_attack_evo;
    public int awaken_item_id;
    public int skill_board_id;
    public int[] action_id;
    public int[] abilitylist_lock;
    public _SD_CharaMaster_abilitylist[] abilitylist;
    public int[] regist_id;
    public string chara_profile;
    public string voice_actor;
    public int[] weak_weapon;
    public int[] result_voice_talkchara_id;
    public int country;
    public int[] role_id;
    public int[] mission_chara_required;
    public int[] mission_chara_reward;

    /// <summary>A copy whose values may be changed; the lists are shared.</summary>
    public _SD_CharaMaster Clone() => (_SD_CharaMaster)MemberwiseClone();
}
