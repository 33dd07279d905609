using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The stamps that the player can send.</summary>
public sealed class StampListDialogPresenter : Component
{
    private readonly List<StampIconPresenter> stampIconList = [];
    private readonly Entrance _entrance = null!;

    private const float Resting = 0.4f;

    private double _nextAt;

    public void OnStamp(int place)
    {
        if (Clock.RealTime < _nextAt)
            return;
        _nextAt = Clock.RealTime + DefineEtc.STAMP_BUTTON_INACTIVE_TIME / 1000.0;
        RoomStamps.Send(RoomStamps.Chosen[place]);
        OnBack();
    }

    public void OnBack() => _entrance.Show(false);

    /// <summary>For the back key, which first puts away what lies on top. False when the list is not open.</summary>
    public bool TryClose()
    {
        var isOpen = _entrance.IsIn;
        OnBack();
        return isOpen;
    }

    public void Open() => _entrance.Show(true);

    public void Toggle() => _entrance.Toggle();

    /// <summary>One sees that there is a pause between two stamps.</summary>
    protected override void OnFrame()
    {
        var isReady = Clock.RealTime >= _nextAt;
        foreach (var icon in stampIconList)
            (icon.Get<Button>()!.IsInteractable, icon.Get<Group>()!.Alpha) = (isReady, isReady ? 1 : Resting);
    }

    protected override void OnEnabled()
    {
        foreach (var (icon, stamp) in stampIconList.Zip(RoomStamps.Chosen))
        {
            icon.Object.IsOn = stamp != 0;
            icon.SetData(stamp);
        }
    }
}
