namespace Orvel.Masters;

/// <summary>A playable character. Lists of five hold one value per rarity.</summary>
public class _SD_CharaMaster
{
    public int ID;
    public string name;
    public string nickname;
    /// <summary>Chooses its pictures and its figure.</summary>
    public int gra_id;
    /// <summary>Its level caps: the rows of CharaLimitLevelMaster with this group.</summary>
    public int chara_limit_level_group_id;
    public int[] max_lv;
    /// <summary>The rarity at which it is received.</summary>
    public int awaken_num;
    public int attribute;
    public int race;
    /// <summary>First the type of its weapon, then that of its armour.</summary>
    public int[] equip_category;
    /// <summary>At level 1; up to level 100 the value grows evenly to the next column.</summary>
    public int[] attack_power_min;
    public int[] attack_power_max;
    /// <summary>At level 100 after evolution.</summary>
    public int[] attack_power_evo;
    public int[] hp_min;
    public int[] hp_max;
    public int[] hp_evo;
    public int[] trick_attack_min;
    public int[] trick_attack_max;
    public int[] trick_attack_evo;
    /// <summary>The item that counts as its souls.</summary>
    public int awaken_item_id;
    public int skill_board_id;
    /// <summary>Its CharaSkillMaster by skill level; a value below 1 stands for none.</summary>
    public int[] action_id;
    /// <summary>How a slot is shown that no piece of the skill board has opened.</summary>
    public int[] abilitylist_lock;
    public _SD_CharaMaster_abilitylist[] abilitylist;
    public int[] regist_id;
    public string chara_profile;
    public string voice_actor;
    public int[] weak_weapon;
    public int[] result_voice_talkchara_id;
    /// <summary>Its CountryMaster, whose emblem is shown when it is received.</summary>
    public int country;
    public int[] role_id;
    public int[] mission_chara_required;
    public int[] mission_chara_reward;

    /// <summary>A copy whose values may be changed; the lists are shared.</summary>
    public _SD_CharaMaster Clone() => (_SD_CharaMaster)MemberwiseClone();
}
