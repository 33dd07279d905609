using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Tells that the orbs do not suffice for a draw. Who agrees goes where he earns more.</summary>
[Screen(DefineOutGameUI.DIALOG_GACHA_BUY_ORB)]
public sealed class Dialog_GachaBuyOrb : Dialog_Question
{
    private Label costOrbText = null!;
    private Label paidOrbText = null!;
    private SceneObject freeOrbObj = null!;
    private Label freeOrbText = null!;
    private Label earningsText = null!;

    public void SetData(GachaDraw draw)
    {
        costOrbText.Text = $"{draw.Cost:#,0}";
        paidOrbText.Text = $"{PlayerDataStore.DataStore.ChargedOrb:#,0}";
        freeOrbText.Text = $"{PlayerDataStore.DataStore.FreeOrb:#,0}";
        earningsText.Text = Earnings.OfOrbs;
        freeOrbObj.IsOn = !draw.IsPaidOnly;
    }
}
