using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The player changes his parties: a tap chooses who stands in a place and what he wears.</summary>
public sealed class FormationSelectUI : FormationSelectUIBase
{
    protected override void OnCharacterTapped(CharacterCard card) =>
        Manager_MenuAndDialog.Instance.CreateDialog<Dialog_CharacterSelect>();

    protected override void OnEquipmentTapped(CharacterCard card, ItemIcon icon) =>
        Manager_MenuAndDialog.Instance.CreateDialog<Dialog_EquipItemSelect>();
}
