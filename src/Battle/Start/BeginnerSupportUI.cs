/*
 * Shows the support points as a gauge with a percentage, and opens the button at 100 percent.
 * BeginnerSupportManager sends points through SetPoint, which only starts a clip when they rise;
 * SupportGaugeIncreaseStart then sets the step by which OnFrame raises the gauge. When the clip is
 * over and the gauge stands still, FollowUp chooses the next clip.
 */
using System.Globalization;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The support's gauge, which is its button when it is full.</summary>
public sealed class BeginnerSupportUI : Component
{
    private const string ChargeStart = "UI_Support_Charge_Start", ChargeEnd = "UI_Support_Charge_End", ChargeReset = "UI_Support_Charge_Reset";
    private const string ChargeFull = "UI_Support_Charge_Full", ChargeFullLoop = "UI_Support_Charge_Full_roop";
    private const float GAUGE_MOVE_TIME = 15, FullPercent = 100;

    private OrvelBattleMain _battle = null!;
    private string _phase = "";
    /// <summary>
    /// `_target` is the value last set, `_shown` what the gauge displays now, and `_step` the rise
    /// per frame, 0 while it rests.
    /// </summary>
    private float _target, _shown, _step;
    /// <summary>
    /// Starts at 1 so that the percentage has a valid divisor before SetUp.
    /// </summary>
    private int _most = 1;

    public InMainGameButton InMainGameUseButton { get; set; } = null!;
    public Button UseButton { get; set; } = null!;
    public Image GaugeImage { get; set; } = null!;
    public Label GaugeText { get; set; } = null!;
    public ClipPlayer? BaseAnimation { get; set; }
    public ClipPlayer? RootAnimation { get; set; }
    public Dimmer Dimmer { get; set; } = null!;

    /// <summary>The battle offers it.</summary>
    public bool isUse { get; private set; }

    public void SetUpBattleMain(OrvelBattleMain battle)
    {
        _battle = battle;
        if (battle.IsMatchOpponentOrvel)
            Object.IsOn = false;
    }

    public void SetUp(int most, int points, bool isUsable)
    {
        isUse = isUsable;
        // Can only switch the object off: one that SetUpBattleMain has hidden stays hidden even if
        // the support is usable.
        Object.IsOn &= isUsable;
        (_most, _target, _shown) = (most, points, points);
        GaugeImageUpdate();
    }

    public void SetPoint(int points)
    {
        // The manager reports its total even when clamping left it unchanged; this keeps the clip
        // from starting again.
        if (points == (int)_target)
            return;
        _target = points;
        // A rise only starts the clip, and the gauge follows later. A drop, or any change once the
        // gauge shows full, goes on to the reset below and is displayed at once.
        if (_shown <= points && _shown < _most)
        {
            Play(ChargeStart);
            return;
        }
        Play(ChargeReset);
        (_shown, _step) = (points, 0);
        GaugeImageUpdate();
    }

    /// <summary>The clip's moment from which on the gauge rises.</summary>
    public void SupportGaugeIncreaseStart() => _step = (_target - _shown) / GAUGE_MOVE_TIME;

    public void OnUseButton() => _battle.OnBeginnerSupportUse();

    public bool isUseButtonDown() => InMainGameUseButton.onButtonDown;

    /// <summary>
    /// isUseButtonDown only reads the press; this clears it.
    /// </summary>
    public void UseButtonDownReflesh() => InMainGameUseButton.onButtonDown = false;

    public void ViewOnOff(bool on)
    {
        if (!isUse)
            return;
        // Until the opening has set `initFinished`, the display vanishes at once instead of
        // playing its way out.
        if (!on && !_battle.initFinished)
        {
            Object.IsOn = false;
            return;
        }
        if (on)
            Object.IsOn = true;
        BaseAnimation?.Play(on ? "GameStart_SupportUIMove" : "UI_SupportUI_Out");
    }

    public void PlayPushEffect() => BaseAnimation?.Play("UI_Support_PushEffect");

    protected override void OnFrame()
    {
        if (!isUse)
            return;
        Dimmer.IsLit = _battle.HoldsBlock;
        // The rise goes first, so a clip is followed up only once the gauge has arrived. Only
        // ChargeStart and ChargeFull have a successor; the other phases stay as they are.
        if (_step > 0)
            RaiseGauge();
        else if (_phase is ChargeStart or ChargeFull && RootAnimation?.IsPlayingClip(_phase) != true)
            FollowUp();
    }

    private void RaiseGauge()
    {
        // From 40 to 70 the step is 30 / 15 = 2, so the gauge arrives after 15 frames; the minimum
        // keeps rounding from carrying it past the target.
        _shown = MathF.Min(_target, _shown + _step);
        if (_shown >= _target)
            _step = 0;
        GaugeImageUpdate();
    }

    private void FollowUp()
    {
        // ChargeStart leads to ChargeFull with its sound if the gauge is full, otherwise to
        // ChargeEnd. ChargeFull leads to its loop.
        var isFull = _target >= _most;
        if (_phase == ChargeFull)
            Play(isFull ? ChargeFullLoop : "");
        else if (isFull)
        {
            Play(ChargeFull);
            _battle.PlaySEMain(DefineAudio.ASSETNAME_SE_SUPPORT_HEXA_MAX);
        }
        else
            Play(ChargeEnd);
    }

    private void Play(string clip)
    {
        // Kept even for an empty name, which starts no clip and so ends the sequence.
        _phase = clip;
        if (clip != "")
            RootAnimation?.Play(clip);
    }

    private void GaugeImageUpdate()
    {
        // The cast rounds down, so 99.9 shows as 99% and the button stays closed until the gauge
        // is really full.
        var percent = (int)(_shown * FullPercent / _most);
        GaugeImage.FillAmount = percent / FullPercent;
        GaugeText.Text = percent.ToString(CultureInfo.InvariantCulture) + "%";
        UseButton.IsInteractable = percent >= FullPercent;
    }
}
