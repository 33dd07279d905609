using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A page of the help, below its category.</summary>
public sealed class HelpPanel : Row<_SD_HelpMaster>
{
    private Label nameText = null!;

    protected override void Show(_SD_HelpMaster page) => nameText.Text = page.name;
}
