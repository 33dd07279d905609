/*
 * Reads flips and sizes for a stage frame from the second argument and hands them over in one
 * call.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Mirrors a frame or gives it another size.</summary>
internal sealed class AdvFrameSetting(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        if (engine.Stage.Find(Row.Arg(1)) is not { Frame: { } frame })
            return null;
        // Width and height stay null unless the cell names them, which keeps a missing size apart
        // from a size of zero; a flip that is not named counts as false.
        var (isFlippedX, isFlippedY, width, height) = (false, false, (float?)null, (float?)null);
        new StoryOptions()
            .Truth("fx", isFlipped => isFlippedX = isFlipped)
            .Truth("fy", isFlipped => isFlippedY = isFlipped)
            .Number("width", size => width = size)
            .Number("height", size => height = size)
            .Read(Row.Arg(2));
        frame.FrameSetting(isFlippedX, isFlippedY, width, height);
        return null;
    }
}
