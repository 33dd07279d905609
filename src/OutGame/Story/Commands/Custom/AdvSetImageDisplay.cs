/*
 * Sets a picture on the image inside a stage frame and sizes the frame around it. If the picture
 * is not found, an error is logged and the frame is sized by the image as it stands.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Puts a picture into a frame, which takes its size.</summary>
internal sealed class AdvSetImageDisplay(StoryRow row) : StoryCommand(row)
{
    /// <summary>What the frame covers on both sides together.</summary>
    private const float Border = 24;

    public override Task Prepare(StoryEngine engine) => engine.LoadPicture(Row.Arg(2));

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (engine.Stage.Find(Row.Arg(1)) is not { Frame: { } frame } || frame.BaseImage.Object.Children[0].Below<Image>() is not { } image)
            return null;
        var (width, height) = (0f, 0f);
        new StoryOptions().Number("width", size => width = size).Number("height", size => height = size).Read(Row.Arg(3));
        if (engine.FindPicture(Row.Arg(2)) is { } picture)
        {
            image.Sprite = picture;
            image.UseOwnSize();
        }
        else
            Log.Error($"{Row.Arg(2)}_{Row.Arg(2)}が存在しません。");
        var size = image.Object.Rectangle!.Size;
        // The options add to the picture's size: 300 wide with width=20 gives 20 + 300 + 24 = 344.
        // Both flips are set to false here.
        frame.FrameSetting(false, false, width + size.X + Border, height + size.Y + Border);
        return null;
    }
}
