/*
 * Shows one resistance with icon, name and explanation, or the text for none. An id without an
 * entry in the master data is treated like 0, so either the icon or m_nothingText is on, never
 * both.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A condition that cannot befall a character, or none.</summary>
public sealed class DialogParts_ResistItem : Component
{
    private Image m_resistIcon = null!;
    private Label m_resistName = null!;
    private Label m_resistDetail = null!;
    private Label m_nothingText = null!;

    public void SetData(int resistance)
    {
        // 0 stands for an empty place and is not looked up.
        var text = resistance == 0 ? null : MasterDataStore.Instance.GetBadStatusTextMaster(resistance);
        m_nothingText.Object.IsOn = text == null;
        m_resistIcon.Object.IsOn = text != null;
        (m_resistName.Text, m_resistDetail.Text) = (text?.resistance_name ?? "", text?.resistance_text ?? "");
        if (text != null)
            m_resistIcon.ShowSprite(DefinePaths.ABILITY_ICON_SPRITEATLASPATH(), DefinePaths.RESIST_ICON_SpriteName(resistance, isRed: true)).Forget(this);
    }
}
