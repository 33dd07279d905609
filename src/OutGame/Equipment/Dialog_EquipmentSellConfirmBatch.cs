/*
 * Turns rarity toggles into a list of pieces to sell. Each call of OnToggleValueChanged rebuilds
 * Selected from the free pieces, but only the decide button sets IsAgreed. Closing with the back
 * key leaves Selected filled, so the opener has to look at IsAgreed first.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>Chooses all free equipment of some rarities to be sold.</summary>
[Screen(DefineOutGameUI.DIALOG_EQUIPMENT_SELL_CONFIRM_BATCH)]
public sealed class Dialog_EquipmentSellConfirmBatch : Dialogbase
{
    /// <summary>For the rarities from 1 on.</summary>
    private readonly List<Toggle> _rarities = [];

    private Label earnEnergyText = null!;
    private Button decideButton = null!;
    private IReadOnlyList<ItemIconData> _free = [];

    public IReadOnlyList<ItemIconData> Selected { get; private set; } = [];

    public bool IsAgreed { get; private set; }

    /// <param name="free">What nobody wears.</param>
    public void SetData(IReadOnlyList<ItemIconData> free)
    {
        _free = free;
        // Brings the sum and the button in line with the toggles before the first tap.
        OnToggleValueChanged();
    }

    public override void BackKey() => Hide();

    public void OnToggleValueChanged()
    {
        // Rarity 1 reads toggle 0; a rarity without a toggle yields null and is left out.
        Selected = [.. _free.Where(x => _rarities.ElementAtOrDefault(x.itemRarity - 1) is { IsChosen: true })];
        earnEnergyText.Text = $"{Selected.Sum(static x => (long)x.CellCost):#,0}";
        decideButton.IsInteractable = Selected.Count > 0;
    }

    public void OnDecideButtonClicked()
    {
        IsAgreed = true;
        Hide();
    }
}
