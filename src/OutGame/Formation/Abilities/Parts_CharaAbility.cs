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

    /// <summary>Between the abilities, but not above the first one.</summary>
    private SceneObject? _line;

    /// <summary>Puts a copy of the model beside it for each ability of a character, in the place of those that are there.</summary>
    public static void Instantiates(CharacterCardData character, Parts_CharaAbility model)
    {
        foreach (var old in model.Object.Parent!.Children.Where(x => x != model.Object).ToArray())
            old.Destroy();
        foreach (var (place, slot) in Enumerable.Range(0, character.abilitylist.Length).Where(slot => character.abilitylist[slot] != 0).Index())
        {
            var row = model.AddCopy();
            row.Show(character.abilitylist[slot], character.abilityLock[slot] == CharacterCardData.AbilityLock);
            row._line?.IsOn = place > 0;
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
