/*
 * Joins an entry of the formation with the master data of its character. Find picks the entry by
 * its place, and Make works out hit points and both attack values from level and awakening, while
 * the rest is taken from the master as it is. Null comes back for an empty place, one past the
 * end, a missing formation or a character the master does not know.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.InGame;

/// <summary>Makes members of what the server has noted of the formation, or of what a tutorial battle lends.</summary>
public sealed class CharaDataUtil
{
    private const int LevelOfMaximum = 100;

    public required CharaDataPool data { get; init; }

    public required _SD_CharaMaster SDdata { get; init; }

    /// <summary>The member of a place; none where it is empty.</summary>
    public static CharaDataUtil? Find(OrvelBattleMain battle, int place)
    {
        var formation = SettingParameter.FromOutGameParamator.getQuestLogResult?.formation;
        return formation != null && place < formation.characters.Count && formation.characters[place] is { } character ? Make(character) : null;
    }

    private static CharaDataUtil? Make(FormCharacter character)
    {
        if (MasterDataStore.Instance.GetCharaData(character.character_master_id) is not { } chara)
            return null;
        // Awakening counts from 1 and the arrays from 0; a level of 0 is taken as 1.
        var rarity = Math.Max(1, character.awaken_level) - 1;
        // A straight line from the minimum at level 1 to the maximum at level 100, with the
        // fraction cut off: from 100 to 200, level 50 gives 149. Lerp does not stop at the end, so
        // higher levels go beyond the maximum.
        int At(int[] min, int[] max) => (int)float.Lerp(min[rarity], max[rarity], (character.level - 1f) / (LevelOfMaximum - 1));
        return new CharaDataUtil
        {
            SDdata = chara,
            data = new CharaDataPool
            {
                dataID = chara.ID,
                name = chara.name,
                hp = At(chara.hp_min, chara.hp_max),
                attack_Power = At(chara.attack_power_min, chara.attack_power_max),
                trick_attack = At(chara.trick_attack_min, chara.trick_attack_max),
                activeSkill_DataID = chara.action_id[0],
                weaponType = chara.equip_category[0],
                registlist = [.. (chara.regist_id ?? []).Where(static x => x != 0)],
            },
        };
    }
}
