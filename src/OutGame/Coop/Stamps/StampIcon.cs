using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A stamp to choose, or a place for one.</summary>
public sealed class StampIcon : Component
{
    private static readonly Color Dark = new(0.7f, 0.7f, 0.7f);

    private readonly Image mainImage = null!;
    private readonly SceneObject selectedStatusImage = null!, setStatusImage = null!;
    private readonly List<Image> colorChangedImages = [];

    /// <summary>The item; 0 for an empty place.</summary>
    public int Stamp { get; private set; }

    public event Action<StampIcon>? Clicked;

    public void SetData(int stamp)
    {
        Stamp = stamp;
        mainImage.Object.IsOn = stamp != 0;
        mainImage.Sprite = RoomStamps.PictureOf(stamp);
    }

    public void EnableSelectedStatus(bool on) => selectedStatusImage.IsOn = on;

    /// <summary>The stamp has a place in the player's set.</summary>
    public void EnableSetStatus(bool on)
    {
        setStatusImage.IsOn = on;
        foreach (var image in colorChangedImages)
            image.Tint = on ? Dark : Color.White;
    }

    public void OnClicked() => Clicked?.Invoke(this);
}
