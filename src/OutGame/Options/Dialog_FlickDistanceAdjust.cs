using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.OptionSettingManager;

namespace Orvel.OutGame;

/// <summary>How far a finger must flick to drop a block, to be tried at once.</summary>
[Screen(DefineOutGameUI.DIALOG_FLICK_DISTANCE_ADJUST)]
public sealed class Dialog_FlickDistanceAdjust : Dialog_OneButton
{
    private FlickPreview _preview = null!;
    private ExtendsSlider slider = null!;
    private Button decideButton = null!;

    private static SaveData Options => OptionSettingManager.Instance.saveData;

    private int Level => (int)slider.Value;

    public override void Init()
    {
        base.Init();
        slider.SetSilently(Options.flickDistanceLevel);
        OnSliderValueChanged();
    }

    public void OnSliderValueChanged()
    {
        decideButton.IsInteractable = Level != Options.flickDistanceLevel;
        _preview.FlickDistance = ComputeFlickDistanceFromLevel(Level);
    }

    /// <summary>The options are written when the player leaves their screen.</summary>
    public void OnDecideButtonClicked()
    {
        Options.flickDistanceLevel = Level;
        Hide();
    }
}
