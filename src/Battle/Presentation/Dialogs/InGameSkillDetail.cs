/*
 * Fills itself from one member in SetDatas: texts and pictures go to fixed places, abilities to
 * copies of a row template, resistances to a fixed set of icons. SetDatas is to be called once for
 * each dialog, since another call would add the ability rows again.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>All about a member: roles, skill, abilities and resistances.</summary>
public sealed class InGameSkillDetail : InGameDialogBase
{
    private readonly Label _name = null!, _nickname = null!, _skillName = null!, _skillDetail = null!, _resistanceNames = null!;
    private readonly CharacterRoleViewController _roles = null!;
    private readonly Image _attribute = null!, _skillIcon = null!;
    private readonly InGameSkillDetail_Parts_CharaAbility _abilityTemplate = null!;
    private readonly List<Image> _resistances = [];

    public void SetDatas(PartyMemberCharaManager member)
    {
        var (character, skill) = (member.GetCharaSDData, member.GetCharaSkillData);
        (_name.Text, _nickname.Text) = (character.name, character.nickname);
        _attribute.Sprite = Resources.Sprites.Find(DefineTexture.ATTRIBUTE_SPRITE_NAME((DefineEtc.CATEGORY_ATTRIBUTE)character.attribute));
        _roles.SetRole(character);
        (_skillName.Text, _skillDetail.Text) = (skill.chara_skill_name, skill.chara_skill_explan);
        _skillIcon.Sprite = Resources.Sprites.Find(DefinePaths.ACTIVESKILL_ICON_SPRITEATLAS_SpriteName(skill.skill_icon_id));
        // An ability without master data gets no row; a locked one gets its row with the lock on.
        foreach (var (id, isLocked) in member.GetCharaData.charaAllAbilitylist)
            if (MasterDataStore.Instance.GetCharaAbilityData(id) is { } ability)
                _abilityTemplate.AddCopy().SetData(ability, isLocked);
        ShowResistances(member.GetCharaData.registlist);
    }

    public override void BackKey() => Choose();

    private void ShowResistances(IReadOnlyList<int> ailments)
    {
        // With no resistances the label keeps its own text. An id without a text master still gets
        // its comma, since Join treats null as empty.
        if (ailments.Count > 0)
            _resistanceNames.Text = string.Join('、', ailments.Select(static x => MasterDataStore.Instance.GetBadStatusTextMaster(x)?.resistance_name));
        // Goes through the icons, not the resistances: with 5 icons and 2 resistances, places 0
        // and 1 are filled and 2 to 4 turned off. Resistances beyond the last icon appear only
        // among the names.
        foreach (var (place, icon) in _resistances.Index())
        {
            icon.Object.IsOn = place < ailments.Count;
            if (place < ailments.Count)
                icon.Sprite = Resources.Sprites.Find(DefinePaths.RESIST_ICON_SpriteName(ailments[place], isRed: true));
        }
    }
}
