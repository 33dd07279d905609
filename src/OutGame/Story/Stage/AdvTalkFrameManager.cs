using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A frame with its backing, in which a picture or somebody who speaks is shown.</summary>
public sealed class AdvTalkFrameManager : Component
{
    private Image baseImage = null!;
    private Image frameImage = null!;

    public Image BaseImage => baseImage;

    /// <summary>Mirrors what is there now. Without a width or height it keeps its own.</summary>
    public void FrameSetting(bool isFlipX, bool isFlipY, float? frameWidth = null, float? frameHeight = null)
    {
        var flip = new Vector2(isFlipX ? -1 : 1, isFlipY ? -1 : 1);
        foreach (var image in new[] { baseImage.Object, frameImage.Object })
        {
            image.Scale *= flip;
            var rectangle = image.Rectangle!;
            rectangle.Size = new Vector2(frameWidth ?? rectangle.Size.X, frameHeight ?? rectangle.Size.Y);
        }
        if (baseImage.Object.Children is [var inside, ..])
            inside.Scale *= flip;
    }

    public void SetSprite(Sprite baseSprite, Sprite frameSprite, bool isFlipX, bool isFlipY)
    {
        (baseImage.Sprite, frameImage.Sprite) = (baseSprite, frameSprite);
        foreach (var image in new[] { baseImage, frameImage })
        {
            image.UseOwnSize();
            image.Object.Scale = new Vector2(isFlipX ? -1 : 1, isFlipY ? -1 : 1);
        }
    }
}
