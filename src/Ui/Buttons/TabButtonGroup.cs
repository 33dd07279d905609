using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Tabs with their pages: one is chosen, its page shown.</summary>
public class TabButtonGroup : Component
{
    private Sprite? rImage;
    private Sprite? normalImage;
    private SceneObject? topObjects;
    private Image? underLeft;
    private Image? underRight;
    private TabSet[] m_TabSetButtons = [];

    public void SelectTab(int index) => OnClickButton(m_TabSetButtons[index].button_new);

    public void OnClickButton(ExtendsTabButton btn)
    {
        for (var i = 0; i < m_TabSetButtons.Length; i++)
        {
            var tab = m_TabSetButtons[i];
            var isSelected = tab.button_new == btn;
            tab.button_new.IsInteractable = !isSelected;
            if (tab.page != null)
                tab.page.IsOn = isSelected;
            if (isSelected)
                ShowSelected(i);
        }
    }

    /// <summary>Corners below the row of tabs are round, except under a tab that stands at the edge.</summary>
    private void ShowSelected(int index)
    {
        if (underLeft != null)
            underLeft.Sprite = index == 0 ? normalImage : rImage;
        if (underRight != null)
            underRight.Sprite = index == m_TabSetButtons.Length - 1 ? normalImage : rImage;
        if (topObjects?.Rectangle is { } mark)
            mark.AnchoredPosition = m_TabSetButtons[index].selectPos;
    }

    [Serializable]
    public sealed class TabSet
    {
        public ExtendsTabButton button_new = null!;
        public SceneObject? page;

        /// <summary>Where the mark of the chosen tab stands.</summary>
        public Vector2 selectPos;
    }
}
