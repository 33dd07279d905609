using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A stamp: one to be sent, or one that has just come.</summary>
public sealed class StampIconPresenter : Component
{
    private readonly Image mainImage = null!;

    private int _shown;

    /// <param name="stamp">The item.</param>
    public void SetData(int stamp) => mainImage.Sprite = RoomStamps.PictureOf(stamp);

    /// <summary>Shows it for a moment.</summary>
    public void Pop(int stamp)
    {
        SetData(stamp);
        Object.IsOn = true;
        var shown = ++_shown;
        Delay.Call(() =>
        {
            if (shown == _shown)
                Object.IsOn = false;
        }, DefineEtc.STAMP_DISPLAY_TIME / 1000.0, owner: Object);
    }
}
