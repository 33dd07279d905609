/*
 * Puts granted skills into words for the rows of lists and dialogs. Of chooses by the kind of
 * power: strength shows a number, the skill and abilities take name and explanation from the
 * character's master data, and the rest show only a title.
 */
using Orvel.Game;
using Orvel.Masters;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>What a character gains from a skill board, in words.</summary>
public sealed record ViewPieceData(int SkillType, string SkillName, string AddText = "", string SkillExplain = "")
{
    public static ViewPieceData[] GetViewPieces(IEnumerable<PieceSkill> skills, CharacterCardData character) => [.. skills.Select(skill => Of(skill, character))];

    public static ViewPieceData Of(PieceSkill skill, CharacterCardData character)
    {
        var (type, title) = (skill.PowerType, DefineTexts.GetSkillBoardSkillTitle(skill.PowerType));
        switch (type)
        {
            case skillboardmaster_powertype_DEF.SKILL_LVUP:
                // The value is an index into the character's actions, so it must be the total of
                // raises: 0 is the first entry and 2 the third. A value past the end gives the
                // default id instead of throwing.
                var raised = MasterDataStore.Instance.GetCharaSkillData(character.MasterData.action_id.ElementAtOrDefault(skill.PowerValue));
                // If no skill was found, the null name adds nothing and the title stands alone.
                return new(type, raised?.chara_skill_name + title, SkillExplain: raised?.chara_skill_explan ?? "");
            case >= skillboardmaster_powertype_DEF.HP_ADD and <= skillboardmaster_powertype_DEF.TA_ADD:
                return new(type, title, $"+{skill.PowerValue:N0}");
            case >= skillboardmaster_powertype_DEF.ABILITY1_OPEN and <= skillboardmaster_powertype_DEF.ABILITY4_OPEN:
                return OfAbility(type - skillboardmaster_powertype_DEF.ABILITY1_OPEN, level: 0);
            case >= skillboardmaster_powertype_DEF.ABILITY1_LVUP and <= skillboardmaster_powertype_DEF.ABILITY4_LVUP:
                return OfAbility(type - skillboardmaster_powertype_DEF.ABILITY1_LVUP, level: 1);
            default:
                return new(type, title);
        }

        // Slot counts abilities from 0, and level picks the entry within one: 0 for the opened
        // ability, 1 for the raised one. The raise of ability 3 thus reads slot 2, level 1, given
        // that the codes run on without gaps. A missing slot or level ends as id 0, which skips
        // the lookup and leaves just the title.
        ViewPieceData OfAbility(int slot, int level)
        {
            var id = character.MasterData.abilitylist.ElementAtOrDefault(slot)?.ability.ElementAtOrDefault(level)?.id ?? 0;
            var ability = id > 0 ? MasterDataStore.Instance.GetCharaAbilityData(id) : null;
            return new(type, ability?.ability_name + title, SkillExplain: ability?.chara_ability_explan ?? "");
        }
    }
}
