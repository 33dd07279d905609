/*
 * Fills its texts and icon once in Setup, from the first contact result that the result manager
 * holds, and closes through Choose by button or back key.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Presents the reward for players beside whom one has fought for the first time.</summary>
public sealed class FirstContactManager : InGameDialogBase
{
    private readonly Label MainMessageText = null!, FirstContactCountText = null!, Text_ItemNum = null!;
    private readonly Icon_Reward ItemIconObj = null!;

    public override void Setup(OrvelBattleMain battle)
    {
        base.Setup(battle);
        // The result must already hold a first contact when this runs, for its absence is not
        // checked and the next line would fail on null.
        var contact = battle.uimanager.GetGameResultManager.FirstContact!;
        MainMessageText.Text = DefineTexts.GetFirstContactMainMessage(contact.players);
        FirstContactCountText.Text = DefineTexts.GetFirstContactCountMessage(contact.total);
        ItemIconObj.SetData(new Icon_Reward.Data(contact.reward.master_id, (DefineEtc.ITEM_CATEGORY)contact.reward.category_id, contact.reward.count));
        Text_ItemNum.Text = DefineTexts.Gat_ResultDropNumText(contact.reward.count);
    }

    public void OnButtoOK() => Choose();

    public override void BackKey() => OnButtoOK();
}
