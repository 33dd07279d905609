using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks whether the game may choose what everybody wears.</summary>
[Screen(DefineOutGameUI.DIALOG_AUTO_EQUIPMENT)]
public sealed class Dialog_SetAutoEquipment : Dialogbase
{
    public bool IsAgreed { get; private set; }

    public override void BackKey() => Hide();

    public void OnExectButton()
    {
        IsAgreed = true;
        Hide();
    }
}
