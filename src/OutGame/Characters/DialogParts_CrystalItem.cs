/*
 * Shows one crystal as a row, with its level and what it adds to each status value. The icon is
 * requested last and not awaited, so the texts do not depend on it.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A relic that makes a character stronger, and by how much.</summary>
public sealed class DialogParts_CrystalItem : Row<CrystalBuffModel>
{
    private Image m_crystalIcon = null!;
    private Label m_crystalName = null!;
    private Label m_crystalLevelValue = null!;
    private Status_Base<Label> m_statusValue = new();

    protected override void Show(CrystalBuffModel crystal)
    {
        (m_crystalName.Text, m_crystalLevelValue.Text) = (crystal.Name, $"{crystal.Level}");
        // The plus marks an addition, not a total: 1200 reads +1,200.
        m_statusValue.DataAction(crystal.BuffStatus, static (label, value) => label.Text = $"+{value:N0}");
        m_crystalIcon.ShowSprite(DefinePaths.LABO_BACKGROUND_PATH, DefinePaths.CRYSTAL_ICOM_NAME(crystal.GraID)).Forget(this);
    }
}
