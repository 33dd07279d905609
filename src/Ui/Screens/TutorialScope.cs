using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Darkens everything but a window. Each of its four shades stands at its own edge, the left and the right one at the upper corners.</summary>
public class TutorialScope : Component
{
    protected Rectangle m_parent = null!;
    protected Rectangle m_maskLeft = null!;
    protected Rectangle m_maskRight = null!;
    protected Rectangle m_maskTop = null!;
    protected Rectangle m_maskBottom = null!;

    private Area _scope;

    /// <summary>The clear window, counted from the upper left corner downwards.</summary>
    public Area ScopeRect
    {
        get => _scope;
        set
        {
            _scope = value;
            var (all, end) = (m_parent.Size, value.Min + value.Size);
            m_maskLeft.AnchoredPosition = m_maskRight.AnchoredPosition = new Vector2(0, -value.Min.Y);
            m_maskLeft.Size = new Vector2(value.Min.X, value.Size.Y);
            m_maskRight.Size = new Vector2(all.X - end.X, value.Size.Y);
            m_maskTop.Size = m_maskTop.Size with { Y = value.Min.Y };
            m_maskBottom.Size = m_maskBottom.Size with { Y = all.Y - end.Y };
        }
    }
}
