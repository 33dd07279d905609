using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game.Tests.Battle;

/// <summary>The first six characters as they are after every easier quest has been won once: with that experience and the best weapons from it.</summary>
internal static class EarnedParty
{
    /// <summary>So far a weapon is improved by then, by its rarity.</summary>
    private static readonly int[] Ranks = [1, 1, 3, 5];

    public static Formation Before(_SD_QuestMaster quest)
    {
        var tables = MasterDataStore.Instance;
        var easier = tables.Table<_SD_QuestMaster>()
            .Where(x => x.multiplay_type == questmaster_play_type_DEF.SORO_ONLY && x.recommended_level < quest.recommended_level);
        var earned = tables.GetCharaLevelFromExp(easier.Sum(static x => x.clear_exp_character));
        var weapons = easier.SelectMany(static x => x.first_clear_item).Where(static x => x.item_category_id == RewardCategory.EQUIPMENT)
            .Select(x => tables.GetEquipmentData(x.item_id)!).ToArray();
        // Behind the story only growth leads on.
        var party = BattleParty.AtLevel(quest.recommended_level > StoryEnd(tables) ? quest.recommended_level : Math.Min(earned, quest.recommended_level));
        return party with { characters = [.. party.characters.Select(x => x! with { equipments = [Best(x.equipments[0]!), null, null] })] };

        FormEquipment Best(FormEquipment first)
        {
            var kind = tables.GetEquipmentData(first.equipment_master_id)!;
            var best = weapons.Where(x => x.equipment_category == kind.equipment_category && x.equipment_type == kind.equipment_type)
                .Append(kind).MaxBy(static x => x.rarity)!;
            return first with { equipment_master_id = best.ID, custom_rank = Ranks[Math.Min(best.rarity, Ranks.Length - 1)] };
        }
    }

    /// <summary>The same characters after the easier quests of the story and of the quest's own area, for somebody who never opens a menu of growth.</summary>
    public static Formation WithoutGrowth(_SD_QuestMaster quest)
    {
        var tables = MasterDataStore.Instance;
        var won = tables.Table<_SD_QuestMaster>().Where(x => x.recommended_level < quest.recommended_level
            && (x.quest_area_id == quest.quest_area_id || tables.GetQuestAreaData(x.quest_area_id)?.quest_category_id == QuestCategory_DEF.STORY));
        return BattleParty.AtLevel(tables.GetCharaLevelFromExp(won.Sum(static x => x.clear_exp_character)));
    }

    private static int StoryEnd(MasterTables tables) =>
        tables.Table<_SD_QuestMaster>().Where(static x => x.last_quest_flag > 0).Max(static x => x.recommended_level);
}
