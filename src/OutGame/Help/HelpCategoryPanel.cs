using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A category of the help, which unfolds to show its pages.</summary>
public sealed class HelpCategoryPanel : FoldingPanel
{
    private Label nameText = null!;
    private HelpPanel panelTemplate = null!;

    /// <param name="pages">Of one category; the first one says its name.</param>
    public void SetData(_SD_HelpMaster[] pages)
    {
        nameText.Text = pages[0].category_name;
        foreach (var page in pages)
            panelTemplate.Copy(content).SetData(page, static page => Dialog_WebView.Open(page.URL, page.name));
    }
}
