/*
 * Adds sounds to the engine's slider and, if enableBarColorChange is set, two colours for its bar.
 * The colours are applied in OnStateChanged alone; the setter of IsInteractable does not touch
 * them itself.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A slider with sounds, whose bar can turn pale while it is disabled.</summary>
[StandsForBase]
public class ExtendsSlider : Slider
{
    private bool enableBarColorChange;
    private Element? targetGraphicBackground;
    private Element? targetGraphicFill;
    private Color enabledBarColor = Color.White;
    private Color disabledBarColor = new(0.6f, 0.6f, 0.6f);
    private bool disableSound;

    public override bool IsInteractable
    {
        get => base.IsInteractable;
        set
        {
            base.IsInteractable = value;
            if (!disableSound)
                AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
        }
    }

    /// <summary>
    /// Without sendCallback the value goes through SetSilently instead of the Value setter.
    /// </summary>
    public void Set(float input, bool sendCallback = true)
    {
        if (sendCallback)
            Value = input;
        else
            SetSilently(input);
    }

    public override void PointerReleased(Pointer pointer)
    {
        base.PointerReleased(pointer);
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_TAP);
    }

    /// <summary>
    /// The colour follows IsInteractable and not the state passed in, so a press does not change
    /// it. Either graphic may be missing and is then skipped.
    /// </summary>
    protected override void OnStateChanged(ControlState state, bool atOnce)
    {
        if (!enableBarColorChange)
            return;
        var color = IsInteractable ? enabledBarColor : disabledBarColor;
        targetGraphicBackground?.Color = color;
        targetGraphicFill?.Color = color;
    }
}
