using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A category of the help, which unfolds to show its pages.</summary>
public sealed class HelpCategoryPanel : Component
{
    private const float FoldingSeconds = 0.2f;

    private Label nameText = null!;
    private SceneObject panelParent = null!;
    private HelpPanel panelTemplate = null!;

    private Tween? _folding;

    public bool IsOpen { get; private set; }

    /// <param name="pages">Of one category; the first one says its name.</param>
    public void SetData(_SD_HelpMaster[] pages)
    {
        nameText.Text = pages[0].category_name;
        foreach (var page in pages)
            panelTemplate.Copy(panelParent).SetData(page, static page => Dialog_WebView.Open(page.URL, page.name));
        panelParent.Scale = new Vector2(1, 0);
    }

    public void OnClicked() => Fold(!IsOpen);

    public void Close() => Fold(isOpen: false);

    private void Fold(bool isOpen)
    {
        IsOpen = isOpen;
        _folding?.Cancel();
        _folding = Tween.Scale(panelParent, new Vector2(1, isOpen ? 1 : 0), FoldingSeconds).With(Ease.OutQuad);
    }
}
