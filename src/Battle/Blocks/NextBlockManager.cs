/*
 * Shows the coming block's stand and its attribute lock, where the title and the lock take turns.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The view of the next block.</summary>
public sealed class NextBlockManager : Component
{
    /// <summary>The block's picture hangs here, as large as this is scaled.</summary>
    public SceneObject ViewPoint { get; set; } = null!;
    public SceneObject? titleObject { get; set; }
    public BlockAttributeLockController? blockAttributeLockController { get; set; }

    public SceneObject GetSpawnPointObject() => ViewPoint;

    /// <summary>
    /// The title goes off in the callback given to PlayAnimation, not at once;
    /// HideBlockAttributeLock brings it back. Without a lock controller nothing happens, and the
    /// title stays as it is.
    /// </summary>
    public void ShowBlockAttributeLock(int attribute, int turnNumber) =>
        blockAttributeLockController?.PlayAnimation(attribute, turnNumber, () => EnableTitleObject(false));

    public void HideBlockAttributeLock()
    {
        blockAttributeLockController?.Object.IsOn = false;
        EnableTitleObject(true);
    }

    public void EnableTitleObject(bool isOn) => titleObject?.IsOn = isOn;

    public void SetTurnNumber(int turnNumber) => blockAttributeLockController?.SetTurnNumberText(turnNumber);
}
