/*
 * Lists what RecoveryItem.List returns and opens a second dialog for the way tapped. When that one
 * has recovered stamina it calls OnButtonClose, so this window leaves as if by its own button and
 * tells its opener. If nothing was recovered, the list stays open for another choice.
 */
using Orvel.Game;
using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>Offers the ways to recover stamina.</summary>
public sealed class InGameStaminaRecoverSelectWindowManager : InGameDialogBase
{
    private readonly RecoveryStamina_Select_ScrollView _ways = null!;

    private Action _closed = null!;

    public void SetData(Action closed)
    {
        _closed = closed;
        _ways.SetData(RecoveryItem.List(), Ask);
    }

    public void OnButtonClose()
    {
        if (Choose())
            _closed();
    }

    public override void BackKey() => OnButtonClose();

    private void Ask(RecoveryItem way) =>
        battleMainObj.uimanager.OpenDialog_Async<InGameStaminaRecoverByItem>(DialogOf(way.type), x => x.SetData(way, OnButtonClose));

    /// <summary>
    /// Each of these prefabs is opened as InGameStaminaRecoverByItem; types other than DAILY and
    /// ORB share the item dialog.
    /// </summary>
    private static string DialogOf(RECOVERY_STAMINA_TYPE type) => type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => DefinePaths.INGAME_DIALOG_STAMINA_DAILY,
        RECOVERY_STAMINA_TYPE.ORB => DefinePaths.INGAME_DIALOG_STAMINA_USEORB,
        _ => DefinePaths.INGAME_DIALOG_STAMINA_USEITEM,
    };
}
