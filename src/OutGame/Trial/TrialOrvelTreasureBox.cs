/*
 * Draws a treasure box, closed or open, in the picture of its grade. SetData puts it at rest as
 * its way point tells, and PlayOpenAnimation then opens it with the pictures that Show chose last,
 * so Show has to come first.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A box on the way: of wood, silver or gold.</summary>
public sealed class TrialOrvelTreasureBox : Component
{
    private const float ShakingSeconds = 0.6f, PoppingSeconds = 0.35f;

    private Image closedBoxImageObject = null!;
    private Image openedBoxImageObject = null!;
    private SceneObject effectObject = null!;
    private SceneObject randomIconObject = null!;
    private Sprite[] _closed = [];
    private Sprite[] _opened = [];

    public void SetData(TrialOrvelWayPointData point)
    {
        Object.IsOn = point.Reward != null;
        if (point.Reward is not { } reward)
            return;
        Show(reward.reward_category, point.IsOpened);
        // Has to follow Show, which switches this icon off. Only a closed box with uncertain
        // contents wears it.
        randomIconObject.IsOn = !point.IsOpened && TrialOrvelModel.IsLottery(reward.ID);
    }

    /// <param name="grade">1 for wood, 2 for silver, 3 for gold.</param>
    public void Show(int grade, bool isOpen)
    {
        // Grades count from 1 and pictures from 0: with three pictures, grade 2 takes index 1,
        // while 0 falls to index 0 and 7 to index 2.
        var place = Math.Clamp(grade, 1, _closed.Length) - 1;
        (closedBoxImageObject.Sprite, openedBoxImageObject.Sprite) = (_closed[place], _opened[place]);
        (closedBoxImageObject.Object.IsOn, openedBoxImageObject.Object.IsOn) = (!isOpen, isOpen);
        effectObject.IsOn = randomIconObject.IsOn = false;
    }

    /// <summary>
    /// Closes the box first, so that it plays the same on one already drawn open.
    /// </summary>
    public async Task PlayOpenAnimation()
    {
        (closedBoxImageObject.Object.IsOn, openedBoxImageObject.Object.IsOn) = (true, false);
        await Tween.Shake(Object, new Vector2(9, 0), ShakingSeconds).WaitForEnd();
        (closedBoxImageObject.Object.IsOn, openedBoxImageObject.Object.IsOn, effectObject.IsOn, randomIconObject.IsOn) = (false, true, true, false);
        AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Cmn_Reward_Get));
        Object.Scale = new Vector2(1.35f);
        await Tween.Scale(Object, Vector2.One, PoppingSeconds).With(Ease.OutBack).WaitForEnd();
    }
}
