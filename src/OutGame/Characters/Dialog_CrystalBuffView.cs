/*
 * Lists the crystals that strengthen a character, above all to show the sum: the status without
 * them plus everything they add.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the player's relics add to a character.</summary>
[Screen(DefineOutGameUI.DIALOG_CRYSTAL_BUFF)]
public sealed class Dialog_CrystalBuffView : Dialog_OneButton
{
    private const int DIALOG_SIZE_BOARDER = 4;

    private SceneObject m_dialogBG = null!;
    private float _heightForMany = 1588;
    private CrystalBuffList _rows = null!;
    private Status_Base<Label> m_statusTexts = new();

    /// <param name="buffTargetBeforeStatus">Of the character without the relics.</param>
    public void SetData(Status buffTargetBeforeStatus, IEnumerable<CrystalBuffModel> buffModels)
    {
        // The sequence is used three times below; the array keeps its query from running each
        // time.
        CrystalBuffModel[] models = [.. buffModels];
        // From the fourth crystal on the background takes the greater height and keeps its width.
        if (models.Length >= DIALOG_SIZE_BOARDER)
            m_dialogBG.Rectangle!.Size = m_dialogBG.Rectangle.Size with { Y = _heightForMany };
        _rows.SetData(models).Forget(this);
        m_statusTexts.DataAction(buffTargetBeforeStatus + models.GetSum(), static (label, value) => label.Text = $"{value:N0}");
    }
}
