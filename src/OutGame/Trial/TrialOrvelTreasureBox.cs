using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A box on the way: of bronze, silver or gold.</summary>
public sealed class TrialOrvelTreasureBox : Component
{
    private const float ShakingSeconds = 0.6f, PoppingSeconds = 0.35f;

    private Image closedBoxImageObject = null!;
    private SceneObject openedBoxImageObject = null!;
    private SceneObject effectObject = null!;
    private SceneObject randomIconObject = null!;
    private Sprite[] _grades = [];

    public void SetData(TrialOrvelWayPointData point)
    {
        Object.IsOn = point.Reward != null;
        if (point.Reward is not { } reward)
            return;
        closedBoxImageObject.Sprite = _grades[Math.Clamp(reward.reward_category, 1, _grades.Length) - 1];
        (closedBoxImageObject.Object.IsOn, openedBoxImageObject.IsOn, effectObject.IsOn) = (!point.IsOpened, point.IsOpened, false);
        randomIconObject.IsOn = !point.IsOpened && TrialOrvelModel.IsLottery(reward.ID);
    }

    public async Task PlayOpenAnimation()
    {
        (closedBoxImageObject.Object.IsOn, openedBoxImageObject.IsOn) = (true, false);
        await Tween.Shake(Object, new Vector2(9, 0), ShakingSeconds).WaitForEnd();
        (closedBoxImageObject.Object.IsOn, openedBoxImageObject.IsOn, effectObject.IsOn, randomIconObject.IsOn) = (false, true, true, false);
        AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Cmn_Reward_Get));
        Object.Scale = new Vector2(1.35f);
        await Tween.Scale(Object, Vector2.One, PoppingSeconds).With(Ease.OutBack).WaitForEnd();
    }
}
