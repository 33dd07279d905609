using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A heading that a tap unfolds, so that what lies below it is to be seen. The column above it must count scales.</summary>
public abstract class FoldingPanel : Component
{
    private const float FoldingSeconds = 0.2f;

    /// <summary>What is unfolded.</summary>
    protected SceneObject content = null!;

    private Tween? _folding;

    public bool IsOpen { get; private set; }

    /// <summary>The way back closes what is open before it leaves the screen.</summary>
    /// <returns>Whether anything was open.</returns>
    public static bool CloseAll(IEnumerable<FoldingPanel> panels)
    {
        var opened = panels.Where(static x => x.IsOpen).ToArray();
        foreach (var panel in opened)
            panel.Close();
        return opened.Length > 0;
    }

    public void OnClicked()
    {
        MenuController.Instance.SpareSecondTap();
        Fold(!IsOpen);
    }

    public void Close() => Fold(isOpen: false);

    /// <summary>The same where nobody sees it fold.</summary>
    public void CloseAtOnce() => Fold(isOpen: false).Cancel();

    /// <summary>Ends when all of it is to be seen.</summary>
    public Task Open() => Fold(isOpen: true).WaitForEnd();

    protected override void OnCreated() => content.Scale = new Vector2(1, 0);

    private Tween Fold(bool isOpen)
    {
        IsOpen = isOpen;
        _folding?.Cancel();
        return _folding = Tween.Scale(content, new Vector2(1, isOpen ? 1 : 0), FoldingSeconds).With(Ease.OutQuad);
    }
}
