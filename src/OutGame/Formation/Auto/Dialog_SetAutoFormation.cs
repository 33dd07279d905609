using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks whom the player wants first in a party that the game puts together.</summary>
[Screen(DefineOutGameUI.DIALOG_AUTO_FORMATION)]
public sealed class Dialog_SetAutoFormation : Dialogbase
{
    private Toggle m_weightToggle_attribute = null!;
    private AttributeModel<Toggle> m_attributeToggles;
    private WeaponTypeModel<Toggle> m_weaponToggles;

    /// <summary>None when the player has thought better of it.</summary>
    public AutoFormation.CharacterOption? Choice { get; private set; }

    public override void BackKey() => Hide();

    public void OnResetButton()
    {
        foreach (var toggle in m_attributeToggles.Concat(m_weaponToggles))
            toggle.ChooseSilently(false);
    }

    public void OnExectButton()
    {
        Choice = new(m_attributeToggles.GetCast(static x => x.IsChosen), m_weaponToggles.GetCast(static x => x.IsChosen), m_weightToggle_attribute.IsChosen);
        Hide();
    }
}
