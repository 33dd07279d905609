/*
 * Asks for a yes to one way of recovering stamina and lets _use carry it out. The dialog hides
 * after the attempt whether it worked or not, but only a success calls the callback, with which
 * InGameStaminaRecoverSelectWindowManager closes itself too.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Asks before stamina is recovered in a certain way, and with how many items.</summary>
public sealed class InGameStaminaRecoverByItem : InGameDialogBase
{
    private const string SellerTitle = "特定商取引法に基づく表記";

    private readonly RecoveryStamina_Use _use = null!;

    private RecoveryItem _way = null!;
    private Action _recovered = null!;
    private bool _isAsking;

    public void SetData(RecoveryItem way, Action recovered)
    {
        (_way, _recovered) = (way, recovered);
        _use.SetData(way);
    }

    public void OnClickExect()
    {
        // Choose would hide the dialog at once, but it has to stay until Recover is done. So
        // isOpen is only read here, and _isAsking holds off further presses.
        if (!isOpen || _isAsking)
            return;
        if (_use.IsOver)
        {
            battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
            // Closing the message hides this dialog as well, without calling _recovered.
            battleMainObj.uimanager.OpenDialog_Async<Dialog_IngameSingleButton>(DefinePaths.INGAME_DIALOG_STAMINA_USEITEM_FAILED, x => x.SetData(Hide));
            return;
        }
        battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_SYSTEM_BTNOK_REWARDGET);
        Recover().Forget(this);
    }

    /// <summary>
    /// Only for a way that has an item, since ItemMaster is taken to be there.
    /// </summary>
    public void OnClick_ItemDetail() =>
        battleMainObj.uimanager.OpenDialog_Async<Dialog_InGameItemDetail>(DefinePaths.INGAME_DIALOG_ITEM_DETAIL, x => x.SetData(_way.ItemMaster!.ID));

    /// <summary>Tells who sells orbs.</summary>
    public void OnSpecificTransaction()
    {
        if (ApiCrypto.TradeLawUrl is { } page)
            battleMainObj.uimanager.OpenDialog_Async<DialogInGame_WebView>(DefinePaths.INGAME_DIALOG_WEBVIEW, x => x.SetData(page, SellerTitle));
    }

    public override void BackKey()
    {
        // Ignored while the recovery runs, so that the dialog stays until its result is known.
        if (!_isAsking)
            Choose();
    }

    private async Task Recover()
    {
        // Not reset afterwards, as the dialog hides after this one attempt.
        _isAsking = true;
        var hasRecovered = await _use.Recover();
        Hide();
        if (hasRecovered)
            _recovered();
    }
}
