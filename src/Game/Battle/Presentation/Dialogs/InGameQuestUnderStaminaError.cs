using Orvel.Game;

namespace Orvel.InGame;

/// <summary>There is too little stamina for the quest; the player may recover some.</summary>
public sealed class InGameQuestUnderStaminaError : InGameDialogBase
{
    private Action _closed = null!;

    public void SetData(Action closed) => _closed = closed;

    public void OnClickConfirmButton() =>
        battleMainObj.uimanager.OpenDialog_Async<InGameStaminaRecoverSelectWindowManager>(DefinePaths.INGAME_DIALOG_STAMINA_RECOVER, x => x.SetData(Leave));

    public override void BackKey()
    {
        if (Choose())
            _closed();
    }

    private void Leave()
    {
        Hide();
        _closed();
    }
}
