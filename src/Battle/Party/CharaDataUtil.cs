/*
 * Builds the battle's data for one place of a formation at a time. The first overload of Find
 * picks the source: the tutorial's formation in the first battle, otherwise the one in the quest
 * log result, which it passes to the second overload. Both end in Make, which copies the slot's
 * summed status, skill and abilities and has MakeMaster prepare the master data. The result is
 * null when there is no formation, the place lies beyond its characters or the slot holds no
 * chara.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Makes the members of the battle from the formation that the server has noted for it.</summary>
public static class CharaDataUtil
{
    /// <summary>The member of a place; none where it is empty.</summary>
    public static CharaDataPool? Find(SettingParameter.FromOutGameParamator settings, int place) => InGameTutorialManager.IsFirstBattle
        ? Make(InGameTutorialManager.GetFormationChara(place), Tutorial.Instance.Name ?? "")
        : settings.getQuestLogResult?.formation is { } formation
            ? Find(formation, place, settings.crystalBuffs, PlayerDataStore.DataStore.Player.name) : null;

    /// <inheritdoc cref="Find(SettingParameter.FromOutGameParamator, int)"/>
    /// <param name="playerName">The name that the protagonist bears.</param>
    public static CharaDataPool? Find(Formation formation, int place, CrystalBuffModel[]? crystals, string playerName) =>
        formation.characters.ElementAtOrDefault(place) is { } character
            ? Make(new FormationSet.FormationSlotData(character, formation.player_gender, crystals), playerName)
            : null;

    private static CharaDataPool? Make(FormationSet.FormationSlotData member, string playerName)
    {
        if (member.chara is not { } chara)
            return null;
        var equipment = member.equipDatas;
        // Weapon, armor and accessory may each be missing: the weapon type is then 0 and the
        // ability list empty. For charaAllAbilitylist, ids and lock states are paired by index
        // before empty ids are dropped; filtering first would shift the states onto the wrong ids.
        return new CharaDataPool
        {
            SDdata = MakeMaster(chara, playerName),
            name = chara.characterName,
            hp = member.SumStatus.hp,
            attack_Power = member.SumStatus.atk,
            trick_attack = member.SumStatus.ta,
            activeSkill_DataID = chara.skillId,
            weaponType = equipment.weapons?.equipType ?? 0,
            evolution_count = chara.evolutionCount,
            charaAbilitylist = Usable(chara.OpenOnlyAbilityIds),
            charaAllAbilitylist = [.. chara.abilitylist.Zip(chara.abilityLock, static (id, state) => (id, state == CharacterCard.CharacterCardData.AbilityLock)).Where(static x => x.id > 0)],
            equipWeaponAbilitylist = Usable(equipment.weapons?.OpenOnlySubSlotIds),
            equipArmorAbilitylist = Usable(equipment.armors?.OpenOnlySubSlotIds),
            equipAccessoryAbilitylist = Usable(equipment.accessories?.OpenOnlySubSlotIds),
            registlist = chara.registIDs,
        };
    }

    /// <summary>The protagonist bears the player's name and looks as the player has chosen.</summary>
    private static _SD_CharaMaster MakeMaster(CharacterCard.CharacterCardData chara, string playerName)
    {
        // The lines below overwrite name, graphic and voice, so they work on a clone and not on
        // chara.MasterData itself.
        var master = chara.MasterData.Clone();
        master.name = chara.IsGenderTarget && playerName != "" ? playerName.AsPlain() : chara.characterName;
        master.gra_id = chara.graId;
        master.voice_actor = chara.characterActorName;
        return master;
    }

    /// <summary>
    /// Null gives an empty list, and ids of 0 or less are dropped: [12, 0, 7] becomes [12, 7].
    /// </summary>
    private static List<int> Usable(int[]? ids) => [.. (ids ?? []).Where(static x => x > 0)];
}
