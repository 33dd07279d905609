using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The player has so much equipment of one kind that what a quest brings would have no room.</summary>
[Screen(DefineOutGameUI.DIALOG_QUEST_OVER_EQUIP_COUNT)]
public sealed class Dialog_Quest_OverEquipCount : Dialogbase
{
    private Label overEquipKindText = null!;

    public override void Init()
    {
        base.Init();
        overEquipKindText.Text = DefineTexts.CheckOverEquipKindText();
    }

    public override void BackKey() => Hide();
}
