using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A toggle with a sound, which can show a whole object for each of its states.</summary>
[StandsForBase]
public class ExtendToggle : Toggle
{
    private const DefineAudio.SE_ID SE_ON = DefineAudio.SE_ID.Cmn_TapSmall;
    private const DefineAudio.SE_ID SE_OFF = DefineAudio.SE_ID.Cmn_TapSmall;

    private bool enableImageChangeByObject;
    private SceneObject? toggleOnObject;
    private SceneObject? toggleOffObject;
    private SceneObject? inactiveToggleOnObject;
    private SceneObject? inactiveToggleOffObject;

    public bool IsSilentSE { get; set; }

    /// <summary>Changes the value without the sound; everybody is told nevertheless.</summary>
    public void SetValue_Silent(bool value)
    {
        var before = IsSilentSE;
        IsSilentSE = true;
        IsChosen = value;
        IsSilentSE = before;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Changed.Add(AnswerChange);
        ShowState();
    }

    protected override void OnStateChanged(ControlState state, bool atOnce) => ShowState();

    private void AnswerChange(bool isOn)
    {
        ShowState();
        // In a group the toggle that goes on makes the sound.
        if (!IsSilentSE && (isOn || Group == null))
            AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(isOn ? SE_ON : SE_OFF));
    }

    private void ShowState()
    {
        if (!enableImageChangeByObject)
            return;
        Show(toggleOnObject, IsInteractable && IsChosen);
        Show(toggleOffObject, IsInteractable && !IsChosen);
        Show(inactiveToggleOnObject, !IsInteractable && IsChosen);
        Show(inactiveToggleOffObject, !IsInteractable && !IsChosen);
    }

    private static void Show(SceneObject? x, bool isOn)
    {
        if (x != null)
            x.IsOn = isOn;
    }
}
