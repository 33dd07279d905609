/*
 * Fills the skill and gear areas of the character board. ShowSkill and ShowGear run one after the
 * other whenever SetClientCharacterCardData is given a character, and both turn ids from the card
 * into texts and sprite names. Sprites go through ShowIcon, which does not wait for them, so texts
 * and switches are set before an icon need be there.
 */
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>What a character can do, withstand and wear.</summary>
public sealed partial class CharacterDetail_StatusBoard
{
    private readonly List<Image> m_registIcons = [];
    private readonly List<Image> m_canEquipIcons = [];

    private Image m_skillIcon = null!;
    private Label m_skillName = null!;
    private Label m_skillDetail = null!;
    private Parts_CharaAbility m_abilityPrefab = null!;
    private SceneObject m_noneRegistACtiveObj = null!;
    private Label m_charaDetailText = null!;
    private CharacterRoleViewController roleViewController = null!;

    private void ShowSkill(CharacterCardData character)
    {
        // A skill that is not found gives null: both texts become empty and the icon goes off, so
        // nothing of the character shown before stays.
        var skill = MasterDataStore.Instance.GetCharaSkillData(character.skillId);
        (m_skillName.Text, m_skillDetail.Text) = (skill?.chara_skill_name ?? "", skill?.chara_skill_explan ?? "");
        m_skillIcon.Object.IsOn = skill != null;
        if (skill != null)
            ShowIcon(m_skillIcon, DefinePaths.ABILITY_ICON_SpriteName(skill.skill_icon_id));
    }

    private void ShowGear(CharacterCardData character)
    {
        // Ids of 0 or less are empty places. Dropping them closes the gaps: 0, 7, 0, 3 becomes 7,
        // 3 and lights the first two icons.
        int[] resistances = [.. character.registIDs.Where(static id => id > 0)];
        m_noneRegistACtiveObj.IsOn = resistances.Length == 0;
        foreach (var (place, icon) in m_registIcons.Index())
        {
            icon.Object.IsOn = place < resistances.Length;
            if (place < resistances.Length)
                ShowIcon(icon, DefinePaths.RESIST_ICON_SpriteName(resistances[place], isRed: true));
        }
        // The category number counts from 1, the list from 0. EquipmentTypes needs an entry for
        // each icon, since ElementAt throws past the end.
        foreach (var (place, icon) in m_canEquipIcons.Index())
            ShowIcon(icon, DefinePaths.EQUIP_CATEGORY_ICON_SpriteName(place + 1, character.EquipmentTypes.ElementAt(place), isRed: true));
    }

    private void ShowIcon(Image icon, string name) => icon.ShowSprite(DefinePaths.ABILITY_ICON_SPRITEATLASPATH(), name).Forget(this);
}
