/*
 * Shows a received character's card at its default values, with either the new mark or the souls
 * and pieces that came instead. SetData decides between the two by the counts in the item.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Tells who has come, or what has come in the place of a friend who was there already.</summary>
[Screen(DefineOutGameUI.DIALOG_PRESENT_RECEIVE_CHARCTER)]
public sealed class Dialog_ReceiveCharaResult : Dialog_Question
{
    private CharacterCard characterCard = null!;
    private Label mainText = null!;
    private SceneObject objNewIcon = null!;
    private SceneObject objExchangeHolder = null!;
    private Label textSoulCount = null!;
    private Label textStoneCount = null!;

    public void SetData(Item received)
    {
        var (souls, pieces) = (received.to_soul_count ?? 0, received.to_piece_count ?? 0);
        mainText.Text = $"{MasterDataStore.Instance.GetCharaData(received.master_id)?.ShownName}を\n獲得しました。";
        // Missing counts are 0 by now, so a sum of 0 means a new character. With 10 souls and 0
        // pieces the exchange part shows instead.
        objNewIcon.IsOn = souls + pieces == 0;
        objExchangeHolder.IsOn = !objNewIcon.IsOn;
        (textSoulCount.Text, textStoneCount.Text) = ($"{souls:N0}", $"{pieces:N0}");
        characterCard.SetData(CharacterDataCalculator.Calculat_DefaultParam(received.master_id));
        characterCard.DrawStatus(CharacterCard.ViewMode.Level);
    }
}
