/*
 * Draws one step of the way by switching its ready-made marks on and off, and hands the same
 * record to the treasure box, which looks after its own state.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A step of the way: its mark, and the box that waits there.</summary>
public sealed class TrialOrvelProgressWayPoint : Row<TrialOrvelWayPointData>
{
    private SceneObject normalImagerect = null!;
    private SceneObject startImagerect = null!;
    private SceneObject goalImageRect = null!;
    private SceneObject rewardImageRect = null!;
    private SceneObject rewardButton = null!;
    private TrialOrvelTreasureBox _box = null!;

    public Task OpenTreasureBox() => _box.PlayOpenAnimation();

    protected override void Show(TrialOrvelWayPointData point)
    {
        // Start and goal keep their own mark even where a treasure lies; only a normal step trades
        // its plain mark for the reward one.
        var isPlain = point.Type == WayPointType.Normal;
        (startImagerect.IsOn, goalImageRect.IsOn) = (point.Type == WayPointType.Start, point.Type == WayPointType.Goal);
        (normalImagerect.IsOn, rewardImageRect.IsOn) = (isPlain && point.Reward == null, isPlain && point.Reward != null);
        rewardButton.IsOn = point.Reward != null;
        _box.SetData(point);
    }
}
