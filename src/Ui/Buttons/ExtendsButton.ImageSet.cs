using Orvel.Engine;

namespace Orvel.Game;

public partial class ExtendsButton
{
    /// <summary>An image that shows another sprite while the button is disabled.</summary>
    [Serializable]
    public sealed class ImageSet
    {
        public Image? image;
        public Sprite? activeSprite;
        public Sprite? disableSprite;

        public void Show(bool isInteractable)
        {
            if (image != null)
                image.Sprite = isInteractable ? activeSprite : disableSprite;
        }
    }
}
