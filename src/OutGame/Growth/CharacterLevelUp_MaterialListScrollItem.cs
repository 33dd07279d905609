/*
 * Lets the player change the number taken of one bottle. A button changes UseNum in the shared
 * ExpMaterials and then reports through OnChosen; the dialog answers by refreshing the list, which
 * brings every visible row back through Show.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>How many of a bottle are to be used.</summary>
public sealed class CharacterLevelUp_MaterialListScrollItem : Row<ExpMaterials.Material>
{
    private const int MAX_HAD_VIEW = 999_999;

    private ItemIcon m_materialIcon = null!;
    private Label m_hadNumText = null!;
    private Label m_useNumText = null!;
    private Button m_addButton = null!;
    private Button m_subButton = null!;
    private Button m_maxButton = null!;

    /// <summary>All bottles together, for what one row may take depends on the others.</summary>
    public ExpMaterials? Materials { get; set; }

    public void OnAdd() => Change(static (_, row) => row.UseNum++);

    /// <summary>
    /// The number is not checked here: Show keeps it from going below 0 by disabling the button at
    /// 0.
    /// </summary>
    public void OnSub() => Change(static (_, row) => row.UseNum--);

    public void OnMax() => Change(static (all, row) => all.Fill(row));

    protected override void Show(ExpMaterials.Material row)
    {
        var left = row.HadNum - row.UseNum;
        // Show runs after every change of a number, so the icon is set only when the row gets
        // another bottle.
        if (m_materialIcon.DATA?.masterID != row.MasterId)
        {
            m_materialIcon.SetData(new() { masterID = row.MasterId, itemType = ItemIcon.ItemIconData.ItemIconType.Stack });
            m_materialIcon.onClick_callback = m_materialIcon.onLongTap_callback = _ => ItemDetail.Open(DefineEtc.ITEM_CATEGORY.ITEM, Record.MasterId);
        }
        m_useNumText.Text = $"{row.UseNum:N0}";
        m_hadNumText.Text = $"x{Math.Min(left, MAX_HAD_VIEW):N0}";
        // Exactly 999,999 left stays white; only a number that was cut gets the other colour.
        m_hadNumText.Color = (left > MAX_HAD_VIEW ? DefineFontColor.ORVEL_OVERFLOW : DefineFontColor.ORVEL_WHITE).Color;
        m_addButton.IsInteractable = m_maxButton.IsInteractable = Materials!.CanAdd(row);
        m_subButton.IsInteractable = row.UseNum > 0;
    }

    private void Change(Action<ExpMaterials, ExpMaterials.Material> change)
    {
        change(Materials!, Record);
        OnChosen();
    }
}
