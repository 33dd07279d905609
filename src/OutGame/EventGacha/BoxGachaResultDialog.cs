/*
 * Lays out the prizes of one draw in rows and makes the window just high enough for them.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the player has drawn from the box, in its order.</summary>
[Screen(DefineOutGameUI.DIALOG_BOX_GACHA_RESULT)]
public sealed class BoxGachaResultDialog : Dialog_OneButton
{
    private const int InARow = 4;
    private const float HeightWithoutPrizes = 470, HeightOfRow = 216;

    private SceneObject _window = null!;
    private BoxPrizeList scrollRect = null!;

    public void SetData(IEnumerable<PrizeDrawn> drawn)
    {
        scrollRect.SetData(drawn.Chunk(InARow)).Forget(this);
        var window = _window.Rectangle!;
        // Grows by row up to the window's own height: five prizes make two rows, 470 + 2 * 216 =
        // 902.
        window.Size = window.Size with { Y = Math.Min(window.Size.Y, HeightWithoutPrizes + HeightOfRow * scrollRect.Records.Count) };
    }
}
