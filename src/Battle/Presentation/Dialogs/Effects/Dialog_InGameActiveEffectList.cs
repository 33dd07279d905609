/*
 * Builds the list once, in Setup: each group that has effects gets a copy of the title template,
 * followed by a copy of the row template for each effect. The window is then shrunk to fit, so
 * this has to come after the last row.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Lists every effect that is in force, as it stands when the dialog opens.</summary>
public sealed class Dialog_InGameActiveEffectList : InGameDialogBase
{
    private const float SmallestFrame = 814;

    private readonly Rectangle _frame = null!;
    private readonly ScrollArea _list = null!;
    private readonly ColumnLayout _rows = null!;
    private readonly Label _titleTemplate = null!;
    private readonly ActiveEffectParts _rowTemplate = null!;
    private readonly SceneObject _nothing = null!;

    public override void Setup(OrvelBattleMain battle)
    {
        base.Setup(battle);
        var groups = ActiveEffectData.List(battle).Where(static x => x.Effects.Length > 0).ToArray();
        _nothing.IsOn = groups.Length == 0;
        foreach (var (title, effects) in groups)
        {
            _titleTemplate.AddCopy().Text = title;
            foreach (var effect in effects)
                _rowTemplate.AddCopy().SetData(effect);
        }
        LeaveNoRoom();
    }

    public void OnCloseButtonClicked() => Choose();

    public override void BackKey() => OnCloseButtonClicked();

    /// <summary>The window is only as high as a short list needs.</summary>
    private void LeaveNoRoom()
    {
        // Negative when the rows are higher than the list area; the clamp below then leaves the
        // frame as it is.
        var free = _list.Object.Rectangle!.Size.Y - _rows.OwnSize.Y;
        // A frame of 1200 with 300 free becomes 900; with 500 free it stops at 814. The frame must
        // start at 814 or more, since Math.Clamp throws when its minimum exceeds its maximum.
        _frame.Size = _frame.Size with { Y = Math.Clamp(_frame.Size.Y - free, SmallestFrame, _frame.Size.Y) };
    }
}
