/*
 * Shows one mileage item of a draw, with the amount gained and the total now held.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Mileage that a draw has brought, that of an event too.</summary>
[Screen(DefineOutGameUI.DIALOG_GACHA_GETMILE)]
public sealed class Dialog_GetMile : Dialog_OneButton
{
    private Icon_Reward mileIcon = null!;
    private Label gotMileText = null!;
    private Label currentMileText = null!;

    public void SetData(Item item)
    {
        mileIcon.SetData(new(item.master_id, DefineEtc.ITEM_CATEGORY.ITEM, Count: 0));
        gotMileText.Text = $"<size=70>{item.count:#,0}</size><size=50>個</size>\n獲得しました。";
        // Reads the stored count without adding item.count, so the store has to hold the draw's
        // result already.
        currentMileText.Text = $"{PlayerDataStore.DataStore.Items.Count(item.master_id, 0):#,0}";
    }
}
