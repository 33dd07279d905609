using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What a drop has earned: a banner for each trick, one after the other, and the points.</summary>
public partial class GameUIManager
{
    private const float WaitTimeSuperPlayEffect = 0.25f;
    private const int SUPERPLAYCUTIN_MAX = 5;

    private readonly TrickPlayPointViewManager _trickPoints = null!;
    private readonly SceneObject _bannerLayer = null!;
    private readonly SuperPlayCutin _bannerPrefab = null!;

    /// <summary>Credits the points at once; what is shown catches up, and the turn waits for it.</summary>
    public void StartTrickPlayEffectAndCombo(List<int> effects, List<int> points, int trickActor, int nowPoint, int addPoint)
    {
        var tricks = battleMain.trickPlayControllerObj;
        tricks.AddTrickPlayTotalPointForInner(trickActor, addPoint);
        if (battleMain.isAIPlayer || !_trickPoints.IsUsable)
        {
            tricks.TrickPlayTotalPointUpdateByInner();
            return;
        }
        battleMain.TrickPointEffectPlaying = true;
        _trickPoints.Combo.Announce(tricks.trickPlayComboCount, effects.Count * WaitTimeSuperPlayEffect);
        var shown = Math.Min(effects.Count, SUPERPLAYCUTIN_MAX);
        _trickPoints.SetUp(shown, nowPoint, addPoint);
        for (var i = 0; i < shown; i++)
            Start(ShowTrick(effects[i], points[i], place: shown - 1 - i, i * WaitTimeSuperPlayEffect));
    }

    public void SetComboText(int combo) => _trickPoints.Combo.SetText(combo);

    public void UpdateOrvelStatus_TrickPlayPointOnly() => _trickPoints.SetPoints(battleMain.trickPlayControllerObj.GetTrickPlayTotalPoint());

    /// <param name="place">From the lowest up.</param>
    private IEnumerator ShowTrick(int effect, int points, int place, float delay)
    {
        yield return Wait.Seconds(delay);
        var banner = _bannerPrefab.Copy(_bannerLayer);
        banner.Object.Position += new Vector2(0, place * SuperPlayCutin.CUTIN_POS_OFFSETY);
        banner.Play(effect, points, _trickPoints);
    }
}
