/*
 * Shows one line of the missions' list by switching on whichever of three parts has data: a
 * mission, an event's name or a message.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A line of the list of missions, which is one of three kinds.</summary>
public sealed class MissionScrollItem : Row<MissionScrollItemData>
{
    private MissionScrollMissionStatus missionStatus = null!;
    private SceneObject eventTitle = null!;
    private Label _title = null!;
    private SceneObject eventStatus = null!;
    private Label _panelText = null!;

    protected override void Show(MissionScrollItemData line)
    {
        missionStatus.Object.IsOn = line.missionData != null;
        eventTitle.IsOn = line.eventTitle != null;
        eventStatus.IsOn = line.eventPanelText != null;
        (_title.Text, _panelText.Text) = (line.eventTitle ?? "", line.eventPanelText ?? "");
        // A press inside the mission's own row is passed on as a choice of this whole line.
        if (line.missionData != null)
            missionStatus.SetData(line.missionData, _ => OnChosen());
    }
}
