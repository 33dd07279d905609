/*
 * Writes name, skill effects and strength of the piece under view, and compares it with the piece
 * m_beforeItemsData holds for the place being edited. No piece counts as zero strength, so the
 * difference then shows all that would be lost.
 */
using Orvel.Engine;
using Orvel.Game;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>What the piece under view brings, and how much more that is than what is worn.</summary>
public sealed partial class Dialog_EquipItemSelect
{
    private readonly List<SkillEffectList> m_itemEffects = [];

    private Label m_equipNameAndCR = null!;
    private Status_Base<Label> m_equipStatus = new();
    private Status_Base<Label> m_difStatus = new();

    private void ShowItemStatus(ItemIconData? piece)
    {
        m_equipNameAndCR.Text = piece == null ? "装備なし" : $"{piece.itemName}({DefineTexts.GetEquipRankUnit()}{piece.itemlevel})";
        if (piece == null)
            m_itemEffects.ForEach(static row => row.SetMode(SkillEffectList.Mode.NotHave));
        else
            SkillEffectList.SetDatas(piece, m_itemEffects);
        var status = StrengthOf(piece);
        m_equipStatus.DataAction(status, static (label, value) => label.Text = $"{value:#,0}");
        // New minus worn: 1200 against 1500 gives -300, and an empty place gives the full value of
        // the new piece.
        m_difStatus.DataAction(status - StrengthOf(m_beforeItemsData[m_currentEdit]), ShowDifference);
    }

    private static void ShowDifference(Label label, int difference)
    {
        // The number format brings its own minus but no plus, so 250 becomes (+250), while 0 stays
        // without a sign.
        label.Text = $"({(difference > 0 ? "+" : "")}{difference:N0})";
        label.Color = difference switch
        {
            > 0 => DefineFontColor.ORVEL_YELLOW.Color,
            0 => DefineFontColor.ORVEL_WHITE.Color,
            _ => DefineFontColor.ORVEL_OVERFLOW.Color,
        };
    }

    /// <summary>
    /// A null piece stays null through the cast and ends as Status.Zero, so callers can subtract
    /// without a check.
    /// </summary>
    private static Status StrengthOf(ItemIconData? piece) => (piece as IBaseStatus)?.Status ?? Status.Zero;
}
