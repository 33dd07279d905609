/*
 * Fills a dialog with the player's stamina and one row for each way to recover it, and hands a
 * chosen way to a second dialog. SetData must run first, as it stores the callback that Leave
 * calls. Leave travels to the second dialog as its callback, and hides this window before it
 * reports the recovery.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>Offers the ways to recover stamina.</summary>
public sealed class InGameStaminaRecoverSelectWindowManager : InGameDialogBase
{
    private readonly Label _stamina = null!, _interval = null!;
    private readonly Image _bar = null!;
    private readonly StaminaWayRow _rowTemplate = null!;

    private Action _recovered = null!;

    public void SetData(Action recovered)
    {
        _recovered = recovered;
        var (now, most) = (OutGameUserData.Instance.PlayerStamina, OutGameUserData.Instance.PlayerStamina_Max);
        _stamina.Text = $"{now}/{most}";
        // A maximum of 0 shows a full bar instead of dividing by zero. The cast keeps the
        // fraction: 30 of 120 gives 0.25, where whole numbers would give 0.
        _bar.FillAmount = most > 0 ? (float)now / most : 1;
        _interval.Text = $"{StaminaRecovery.SecondsPerPoint / 60}分ごとに、スタミナ1回復";
        foreach (var way in StaminaWay.List())
            _rowTemplate.AddCopy().SetData(way, Ask);
    }

    public void OnButtonClose() => Cancel();

    public override void BackKey() => OnButtonClose();

    private void Ask(StaminaWay way)
    {
        battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
        battleMainObj.uimanager.OpenDialog_Async<InGameStaminaRecoverByItem>(DialogOf(way.Type), x => x.SetData(way, Leave));
    }

    private static string DialogOf(RECOVERY_STAMINA_TYPE type) => type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => DefinePaths.INGAME_DIALOG_STAMINA_DAILY,
        RECOVERY_STAMINA_TYPE.ORB => DefinePaths.INGAME_DIALOG_STAMINA_USEORB,
        _ => DefinePaths.INGAME_DIALOG_STAMINA_USEITEM,
    };

    private void Leave()
    {
        Hide();
        _recovered();
    }
}
