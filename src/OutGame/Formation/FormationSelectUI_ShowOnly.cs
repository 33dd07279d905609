namespace Orvel.OutGame;

/// <summary>The player looks at his parties: every tap tells more.</summary>
public sealed class FormationSelectUI_ShowOnly : FormationSelectUIBase
{
    protected override Task OnCharacterTapped(CharacterCard card) => ToCharacterDetail(card);

    protected override Task OnEquipmentTapped(CharacterCard card, ItemIcon icon) => ShowItemDetailDialog(icon);
}
