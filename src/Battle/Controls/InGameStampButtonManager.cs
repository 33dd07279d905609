using Orvel.Engine;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Opens the stamps for the others in a battle.</summary>
public sealed class InGameStampButtonManager : Component
{
    private readonly InMainGameButton StampButton = null!;
    private readonly StampListDialogPresenter _list = null!;

    /// <summary>A touch is meant for the stamps.</summary>
    public bool IsTouched => StampButton.onButtonDown || _list.Object.IsOn;

    public void Release() => StampButton.onButtonDown = false;

    public void CloseList() => _list.Object.IsOn = false;

    protected override void OnCreated() => StampButton.SetUpPointerUpCheck(() => _list.Object.IsOn = !_list.Object.IsOn);

    protected override void OnDisabled() => CloseList();
}
