using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Keeps a list at one item, step by step, until it is disposed or cancelled. Run it as a routine of the list's screen.</summary>
public sealed class ScrollLockHandler : IEnumerator, IDisposable
{
    private ExtendsScrollView? m_scroll;
    private CancellationToken m_token;
    private float m_focusIndex;

    public ScrollLockHandler(ExtendsScrollView? view, CancellationToken token = default) : this(view, view?.GetTopIndex ?? 0, token)
    {
    }

    public ScrollLockHandler(ExtendsScrollView? view, float focusIndex, CancellationToken token = default) =>
        (m_scroll, m_focusIndex, m_token) = (view, focusIndex, token);

    public object? Current => null;

    /// <summary>Moves the list; false when there is nothing left to hold.</summary>
    public bool Call()
    {
        if (!m_scroll.IsAlive() || m_token.IsCancellationRequested)
            return false;
        m_scroll.SetFocusIndexByTop(m_focusIndex);
        return true;
    }

    public void SetFocusIndex(float focusIndex) => m_focusIndex = focusIndex;

    public void SetCancellationToken(CancellationToken token) => m_token = token;

    public bool MoveNext() => Call();

    public void Reset()
    {
    }

    public void Dispose() => m_scroll = null;
}
