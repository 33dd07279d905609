namespace Orvel.Engine;

/// <summary>A choice that is on or off. In a group, choosing one puts out the others.</summary>
public class Toggle : Control
{
    private bool _isChosen;
    private ToggleGroup? _group;

    /// <summary>Tells the new value, also when code has changed it.</summary>
    public Signal<bool> Changed { get; } = new();

    public bool IsChosen
    {
        get => _isChosen;
        set => Choose(value, isSilent: false);
    }

    /// <summary>Shown only while the toggle is chosen.</summary>
    public SceneObject? Mark { get; set; }

    /// <summary>The drawings while the toggle is chosen; the usual ones show it otherwise.</summary>
    public StateSprites? ChosenSprites { get; set; }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Remove(this);
            _group = value;
            if (IsCreated)
                _group?.Add(this);
        }
    }

    protected override StateSprites? PresentSprites => _isChosen ? ChosenSprites ?? Sprites : Sprites;

    /// <summary>Changes the value without telling anyone.</summary>
    public void ChooseSilently(bool isChosen) => Choose(isChosen, isSilent: true);

    public override void PointerClicked(Pointer pointer)
    {
        if (IsUsable && !(_isChosen && _group is { AllowsNone: false }))
            IsChosen = !_isChosen;
    }

    protected override void OnCreated()
    {
        _group?.Add(this);
        ShowValue();
    }

    protected override void OnDestroyed() => _group?.Remove(this);

    private void Choose(bool isChosen, bool isSilent)
    {
        if (_isChosen == isChosen)
            return;
        _isChosen = isChosen;
        ShowValue();
        if (isChosen)
            _group?.PutOutOthers(this, isSilent);
        if (!isSilent && Object.IsInWorld)
            Changed.Raise(isChosen);
    }

    private void ShowValue()
    {
        ShowSprite();
        if (Mark != null)
            Mark.IsOn = _isChosen;
    }
}
