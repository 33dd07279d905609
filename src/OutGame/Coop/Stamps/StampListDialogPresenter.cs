using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The stamps that the player can send.</summary>
public sealed class StampListDialogPresenter : Component
{
    private readonly List<StampIconPresenter> stampIconList = [];

    private double _nextAt;

    public void OnStamp(int place)
    {
        if (RoomStamps.Own.ElementAtOrDefault(place) is not { } stamp || Clock.RealTime < _nextAt)
            return;
        _nextAt = Clock.RealTime + DefineEtc.STAMP_BUTTON_INACTIVE_TIME / 1000.0;
        RoomStamps.Send(stamp.ID);
        Object.IsOn = false;
    }

    public void OnBack() => Object.IsOn = false;

    protected override void OnEnabled()
    {
        var stamps = RoomStamps.Own.ToArray();
        foreach (var (place, icon) in stampIconList.Index())
        {
            icon.Object.IsOn = place < stamps.Length;
            if (place < stamps.Length)
                icon.SetData(stamps[place].ID);
        }
    }
}
