/*
 * Lets the player pour items into a relic by holding a button. SetData builds a RelicBuildUpModel,
 * and OnFrame then adds experience to it in each frame in which the button is held and items and
 * levels remain. Until the end this changes only the model and the display. BackKey stops the
 * charging, sends the total of used items in one request and then hides the dialog.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Raises a relic for as long as its button is held, faster and faster. What that has cost is paid at the end.</summary>
[Screen(DefineOutGameUI.DIALOG_RELIC_BUILDUP)]
public sealed class Dialog_RelicBuildUp : Dialog_OneButton
{
    /// <summary>
    /// Sets the pace together with the frame time, so that it does not depend on the frame rate.
    /// </summary>
    private const int StepsPerSecond = 30;

    /// <summary>How many hundredths of a level go in with each step, by the seconds that the button has been held.</summary>
    private Curve expUpCurve = Curve.Line;

    private Label crystalNameText = null!;
    private Image crystalImage = null!;
    private Image crystalBlurImage = null!;
    private Label levelText = null!;
    private Label needExpText = null!;
    private Image expGaugeSlider = null!;
    private Icon_Item itemIcon = null!;
    private Label itemNameText = null!;
    private Label amountText = null!;
    private Status_Base<GrowthRow> _status = new();
    private SceneObject chargeEffectParent = null!;
    private Particles chargeEffect = null!;
    private ClipPlayer levelupAnimation = null!;
    private ExtendsButton buildUpButton = null!;

    private RelicBuildUpModel _model = null!;
    private SoundPlayback? _chargeSound;
    /// <summary>
    /// Seconds of the present hold, where expUpCurve is read.
    /// </summary>
    private float _held;
    /// <summary>
    /// The level on display; when the model's differs, a new level has been reached.
    /// </summary>
    private int _level;
    private bool _isClosing;

    public void SetData(int crystal, Color color)
    {
        _model = new RelicBuildUpModel(crystal);
        var master = _model.CrystalMaster;
        crystalNameText.Text = master.name;
        var picture = DefinePaths.LABO_BUILDUP_CRYSTAL_SPRITE_NAME(master.image_id);
        crystalImage.ShowSprite(DefinePaths.LABO_BACKGROUND_PATH, picture).Forget(this);
        crystalBlurImage.ShowSprite(DefinePaths.LABO_BACKGROUND_PATH, picture).Forget(this);
        // Takes the relic's tint but keeps the transparency that the image already has.
        crystalBlurImage.Color = color.WithAlpha(crystalBlurImage.Color.A);
        chargeEffect.Colors = [Color.White, color];
        if (MasterDataStore.Instance.GetItemData(master.cost_item_master_id) is { } item)
        {
            itemIcon.SetData(item);
            itemNameText.Text = item.name;
        }
        _level = _model.Level;
        buildUpButton.IsInteractable = _model.CanCharge;
        ShowLevel();
        ShowExperience();
    }

    /// <summary>
    /// The flag is set first, so that OnFrame cannot charge again while the request runs and a
    /// second press cannot send it twice. Charge then ends the effect and the sound.
    /// </summary>
    public override void BackKey()
    {
        if (_isClosing)
            return;
        _isClosing = true;
        Charge(isHeld: false);
        SaveAndHide().Forget(this);
    }

    protected override void OnFrame()
    {
        if (_model != null && !_isClosing)
            Charge(buildUpButton.IsHeld && _model.CanCharge);
    }

    private async Task SaveAndHide()
    {
        // Nothing is sent if no whole item has been used.
        if (_model.TotalUseAmount > 0)
            await Endpoints.PowerUpCrystalApi.SendAsync(new PowerUpCrystalRequest(_model.CrystalMaster.ID, _model.TotalUseAmount), null, ApiRequestHandling.ASKED);
        Hide();
    }

    private void Charge(bool isHeld)
    {
        // Only a change switches the effect; otherwise the sound and _held would start afresh in
        // each frame.
        if (isHeld != chargeEffectParent.IsOn)
            ShowCharging(isHeld);
        if (!isHeld)
            return;
        _held += Clock.FrameTime;
        // If the curve gives 2, a frame of 1/60 second adds 2 / 100 * 30 / 60 = 0.01 of what the
        // present level needs. AddExp caps it at the items held and the highest level.
        _model.AddExp(expUpCurve.At(_held) / 100 * StepsPerSecond * Clock.FrameTime);
        ShowExperience();
        if (_model.Level != _level)
            RaiseLevel();
        // In the next frame OnFrame finds CanCharge false, which also ends the effect.
        if (!_model.CanCharge)
            buildUpButton.IsInteractable = false;
    }

    /// <summary>
    /// _held goes back to 0 both ways, so each new press starts at the beginning of the curve.
    /// </summary>
    private void ShowCharging(bool isOn)
    {
        (chargeEffectParent.IsOn, _held) = (isOn, 0);
        if (!isOn)
        {
            _chargeSound?.Stop(); // That of a new level goes on.
            return;
        }
        levelupAnimation.Finish();
        _chargeSound = AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Se_out_labo_powerup));
    }

    private void RaiseLevel()
    {
        // Taken from the model rather than counted up, so the display follows it even past several
        // levels.
        _level = _model.Level;
        foreach (var line in _status)
            line.Flash();
        ShowLevel();
        levelupAnimation.Play();
    }

    /// <summary>
    /// Sets the present status beside that of the next level; at the highest level both are the
    /// same, as there is no next one.
    /// </summary>
    private void ShowLevel()
    {
        levelText.Text = $"{_level}/{_model.MaxLevel}";
        _status.Show(_model.StatusAt(_level), _model.StatusAt(_model.IsLevelMax ? _level : _level + 1));
    }

    private void ShowExperience()
    {
        (needExpText.Text, amountText.Text) = ($"{_model.NeedExp:N0}", $"x {_model.ItemAmount:N0}");
        expGaugeSlider.FillAmount = _model.GaugeRatio;
    }
}
