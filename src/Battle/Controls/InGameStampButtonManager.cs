using Orvel.Engine;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Opens the stamps for the others in a battle.</summary>
public sealed class InGameStampButtonManager : Component
{
    private readonly InMainGameButton StampButton = null!;
    private readonly Button _button = null!;
    private readonly Image _icon = null!;
    private readonly StampListDialogPresenter _list = null!;

    private long _listedAt = -2;

    /// <summary>A touch is meant for the stamps. The one that chose a stamp has closed the list by the time it is asked for.</summary>
    public bool IsTouched => StampButton.onButtonDown || _list.Object.IsOn || Clock.Frame - _listedAt <= 1;

    public void SetEnable(bool on) => (_button.IsInteractable, _icon.Tint) = (on, on ? Color.White : Dimmer.Dark);

    public void Release() => StampButton.onButtonDown = false;

    public void OpenList() => _list.Open();

    /// <inheritdoc cref="StampListDialogPresenter.TryClose"/>
    public bool CloseList() => _list.TryClose();

    protected override void OnCreated() => StampButton.SetUpPointerUpCheck(() =>
    {
        if (_button.IsInteractable)
            _list.Toggle();
    });

    protected override void OnFrame()
    {
        if (_list.Object.IsOn)
            _listedAt = Clock.Frame;
    }

    protected override void OnDisabled() => CloseList();
}
