using System.Collections;
using System.Globalization;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// Counts the trick points. A drop with tricks is over when its stars have arrived and the number has been counted up; the
/// turn waits for that.
/// </summary>
public sealed class TrickPlayPointViewManager : Component, IForShow
{
    private const string AddNumber = "TrickPoint_Add_Number", Flash = "TrickPoint_BG_Start", FlashEnd = "TrickPoint_BG_End";
    private const int PointVoicePriority = 1;
    private const float ShakeTime = 0.3f, FadeTime = 0.2f;

    private static readonly Vector2 ShakeOfGround = new(8, 5);

    private readonly Label _points = null!;
    private readonly NumberText _added = null!;
    private readonly ClipPlayer _ground = null!, _addedClips = null!;
    private readonly ComboCountViewManager _combo = null!;
    private readonly SceneObject _goal = null!;

    private OrvelBattleMain _battle = null!;
    private int _before, _add, _starsToCome;
    private bool _isFlashing, _isCounting, _hasCounted;
    private int _voicedPoints;

    /// <summary>Where the stars fly to.</summary>
    internal Vector2 Goal => _goal.WorldPosition;

    internal ComboCountViewManager Combo => _combo;

    /// <summary>A counter that is not shown keeps nobody waiting.</summary>
    internal bool IsUsable => IsActive;

    public void Init(OrvelBattleMain driver)
    {
        _battle = driver;
        SetPoints(0);
        _combo.Init(driver);
    }

    public void SetPoints(int points) => _points.Text = DefineTexts.TrickPointText(points);

    public void HideAdded() => _added.Object.IsOn = false;

    /// <summary>A drop's tricks begin to be shown.</summary>
    internal void SetUp(int tricks, int nowPoint, int addPoint)
    {
        (_before, _add, _starsToCome) = (nowPoint, addPoint, tricks);
        _isFlashing = _isCounting = _hasCounted = false;
        SetPoints(nowPoint);
    }

    internal void StarStarted()
    {
        if (!_isFlashing)
            _ground.Play(Flash);
        _isFlashing = true;
        _battle.PlaySEMain(DefineAudio.ASSETNAME_SE_TRICKPLAY_STAR);
    }

    /// <summary>The first star brings the points of the whole drop; with the last one the party is glad.</summary>
    internal void StarArrived()
    {
        if (!_hasCounted)
        {
            Tween.Shake(_ground.Object, ShakeOfGround, ShakeTime);
            Start(CountUp());
        }
        _hasCounted = true;
        if (--_starsToCome == 0)
            _battle.PartyMembersManagerObj.StartTrickAddAnimation();
    }

    /// <summary>Told by the clip: the raised number comes out of the dark.</summary>
    public void TransFadeAnimationStart() => Tween.Number(_points.Object, 0, 1, FadeTime, x => _points.Alpha = x);

    public void TrickAddEventEnd()
    {
        _ground.Play(FlashEnd);
        SpeakOfPoints();
    }

    protected override void OnFrame()
    {
        if (_isCounting && !_addedClips.IsPlaying)
            Finish();
    }

    /// <summary>Switched off in the middle of its show it lets the turn go on.</summary>
    protected override void OnDisabled()
    {
        if (_battle != null)
            Finish();
    }

    private IEnumerator CountUp()
    {
        SetPoints(_before + _add);
        yield return null;
        _battle.PlaySEMain(DefineAudio.ASSETNAME_SE_TRICKPLAY_ADD);
        _added.Object.IsOn = true;
        _added.Show("+" + _add.ToString(CultureInfo.InvariantCulture));
        _addedClips.Play(AddNumber);
        _battle.trickPlayControllerObj.TrickPlayTotalPointUpdateByInner();
        _isCounting = true;
    }

    private void Finish()
    {
        _isCounting = false;
        _battle.TrickPointEffectPlaying = false;
        HideAdded();
    }

    /// <summary>Somebody marvels at a high total: once above 250 and above 500, and at every rise above 1000.</summary>
    private void SpeakOfPoints()
    {
        if (_battle.trickPlayControllerObj.trickPlayComboCount is 3 or 6 or 9)
            return;
        var total = _before + _add;
        var (voice, upTo) = total switch { > 1000 => (3060, total), > 500 => (3050, 1000), > 250 => (3040, 500), _ => (0, 0) };
        if (voice == 0 || total <= _voicedPoints)
            return;
        _voicedPoints = upTo;
        _battle.Cheer(voice, PointVoicePriority);
    }
}
