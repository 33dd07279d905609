using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A scene that can be watched again, below its chapter.</summary>
public sealed class ScenarioPanel : Row<_SD_ScenarioDataMaster>
{
    private Label nameText = null!;

    protected override void Show(_SD_ScenarioDataMaster scene) => nameText.Text = scene.sub_title;
}
