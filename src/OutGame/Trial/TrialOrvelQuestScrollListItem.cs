/*
 * Fills the row of one floor: its number, text and grounds, and a fixed set of quest buttons whose
 * taps all leave through one callback.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A floor of the tower with its quests.</summary>
public sealed class TrialOrvelQuestScrollListItem : Row<TrialOrvelFloorData>
{
    private TrialOrvelQuestScrollListItemButton[] buttons = [];
    private Label floorNumberText = null!;
    private Label floorDescriptionText = null!;
    private Image itemBg = null!;
    private Image floorBg = null!;
    private Sprite[] _grounds = [];
    private Sprite[] _floorGrounds = [];

    /// <summary>Takes effect with the next floor.</summary>
    public Action<QuestData>? QuestChosen { get; set; }

    protected override void Show(TrialOrvelFloorData floor)
    {
        (floorNumberText.Text, floorDescriptionText.Text) = ($"{floor.Floor}", floor.Description);
        // Loop 0 takes the first picture of each pair, loops 1, 2 and later the second.
        var look = floor.LoopNumber > 0 ? 1 : 0;
        (itemBg.Sprite, floorBg.Sprite) = (_grounds[look], _floorGrounds[look]);
        // The buttons stay and are only switched: with three of them and two quests, the third
        // goes off and gets no data.
        for (var i = 0; i < buttons.Length; i++)
            if (buttons[i].Object.IsOn = i < floor.QuestDatas.Length)
                buttons[i].SetData(floor.QuestDatas[i], quest => QuestChosen?.Invoke(quest.QuestData));
    }
}
