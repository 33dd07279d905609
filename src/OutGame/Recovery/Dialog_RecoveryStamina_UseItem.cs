/*
 * Asks before a chosen way of recovery is used: SetData hands the way to RecoveryStamina_Use, and
 * OnRecover either refuses one whose time has ended or has the request sent.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks before stamina is recovered in a certain way, and with how many items.</summary>
public sealed class Dialog_RecoveryStamina_UseItem : Dialog_OneButton
{
    private readonly RecoveryStamina_Use _use = null!;

    private Action _recovered = null!;

    public void SetData(RecoveryItem way, Action recovered)
    {
        _recovered = recovered;
        _use.SetData(way);
    }

    public void OnRecover()
    {
        if (_use.IsOver)
        {
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_OneButton>(path: DefineOutGameUI.DIALOG_STAMINA_RECOVERY_ITEM_LIMIT_OUT);
            return;
        }
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_SYSTEM_BTNOK_REWARDGET);
        Recover().Forget(this);
    }

    private async Task Recover()
    {
        // Keeps a second press from sending another request while the first is awaited.
        SetInteractable(false);
        // Without a gain only this dialog closes; with one, the callback also closes the list of
        // ways.
        if (await _use.Recover())
            _recovered();
        Hide();
    }
}
