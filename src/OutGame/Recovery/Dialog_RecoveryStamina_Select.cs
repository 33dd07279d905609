using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Offers the ways to recover stamina.</summary>
[Screen(DefineOutGameUI.DIALOG_SELECT_RECOVERY_STAMINA_CONTENTS)]
public sealed class Dialog_RecoveryStamina_Select : Dialog_OneButton
{
    private readonly RecoveryStamina_Select_ScrollView _ways = null!;

    private Action<bool>? _callback;
    private bool _hasRecovered;

    /// <param name="callback">Hears at the end whether there is more stamina now.</param>
    public void SetData(Action<bool> callback) => _callback = callback;

    /// <summary>Also when a way has turned out to be closed meanwhile.</summary>
    public override void Show()
    {
        base.Show();
        _ways.SetData(RecoveryItem.List(), Ask);
    }

    public override void HideEvent()
    {
        base.HideEvent();
        _callback?.Invoke(_hasRecovered);
    }

    private void Ask(RecoveryItem way) => Manager_MenuAndDialog.Instance.CreateDialog<Dialog_RecoveryStamina_UseItem>(dialog => dialog.SetData(way, () =>
    {
        _hasRecovered = true;
        Hide();
    }), DialogOf(way.type));

    private static string DialogOf(RECOVERY_STAMINA_TYPE type) => type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => DefineOutGameUI.DIALOG_STAMINA_RECOVERY_DAILY,
        RECOVERY_STAMINA_TYPE.ORB => DefineOutGameUI.DIALOG_STAMINA_RECOVERY_ORB,
        _ => DefineOutGameUI.DIALOG_STAMINA_RECOVERY_ITEM,
    };
}
