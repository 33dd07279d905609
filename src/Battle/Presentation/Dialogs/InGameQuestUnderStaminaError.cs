using Orvel.Game;

namespace Orvel.InGame;

/// <summary>There is too little stamina for the quest; the player may recover some.</summary>
public sealed class InGameQuestUnderStaminaError : InGameDialogBase
{
    private Action _closed = null!;
    private bool _isRecovering;

    public void SetData(Action closed) => _closed = closed;

    /// <summary>However the player returns from there, the question is answered.</summary>
    public void OnClickConfirmButton()
    {
        if (_isRecovering)
            return;
        _isRecovering = true;
        battleMainObj.uimanager.OpenDialog_Async<InGameStaminaRecoverSelectWindowManager>(DefinePaths.INGAME_DIALOG_STAMINA_RECOVER, x => x.SetData(Leave), Leave);
    }

    public override void BackKey()
    {
        if (!_isRecovering && Choose())
            _closed();
    }

    private void Leave()
    {
        Hide();
        _closed();
    }
}
