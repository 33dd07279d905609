using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>An ability of a character: what it is called, what it does, and whether it is still closed.</summary>
public sealed class Parts_CharaAbility : Component
{
    private Image m_abilityIcon = null!;
    private Label m_abilityName = null!;
    private Label? m_abilityExplan;
    private SceneObject m_lockedActiveObj = null!;
    private SceneObject m_lockedOffsetActiveObj = null!;

    /// <summary>Puts a copy of the model beside it for each ability of a character.</summary>
    public static void Instantiates(CharacterCardData character, Parts_CharaAbility model)
    {
        foreach (var (slot, ability) in character.abilitylist.Index())
        {
            if (ability != 0)
                model.AddCopy().Show(ability, character.abilityLock[slot] == CharacterCardData.AbilityLock);
        }
    }

    private void Show(int id, bool isLocked)
    {
        if (MasterDataStore.Instance.GetCharaAbilityData(id) is not { } ability)
            return;
        m_abilityName.Text = ability.ability_name;
        m_abilityExplan?.Text = ability.chara_ability_explan;
        (m_lockedActiveObj.IsOn, m_lockedOffsetActiveObj.IsOn) = (isLocked, isLocked);
        m_abilityIcon.ShowSprite(DefinePaths.ABILITY_ICON_SPRITEATLASPATH(), DefinePaths.ABILITY_ICON_SpriteName(ability.gra_panel_id)).Forget(this);
    }
}
