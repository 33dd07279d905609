namespace Orvel.Game;

/// <summary>A dialog that has nothing to ask: its button and the back key close it.</summary>
public class Dialog_OneButton : Dialogbase
{
    public override void BackKey() => Hide();
}
