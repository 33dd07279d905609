namespace Orvel.Game;

/// <summary>A dialog that asks something: its main button agrees; whatever else closes it does not.</summary>
public class Dialog_Question : Dialog_OneButton
{
    public bool IsAgreed { get; private set; }

    /// <summary>For the main button.</summary>
    public void OnAgree()
    {
        IsAgreed = true;
        Hide();
    }
}
