namespace Orvel.Engine;

/// <summary>Shows the chosen one of several texts; a click opens the list of all.</summary>
public class DropDown : Control
{
    private readonly List<Button> _rows = [];
    private List<string> _options = [];
    private int _value;

    /// <summary>Tells the number of the chosen text, also when code has changed it.</summary>
    public Signal<int> Changed { get; } = new();

    /// <summary>Shows the chosen text.</summary>
    public Label Label { get; set; } = null!;

    /// <summary>Shown while the list is open, over everything else on its canvas.</summary>
    public SceneObject List { get; set; } = null!;

    /// <summary>The original of all rows, with a label on it or below it. It is never shown itself.</summary>
    public Button Row { get; set; } = null!;

    /// <summary>The drawings while the list is open.</summary>
    public StateSprites? OpenSprites { get; set; }

    [Kept]
    public IReadOnlyList<string> Options
    {
        get => _options;
        set
        {
            _options = [.. value];
            ShowValue();
        }
    }

    /// <summary>The number of the chosen text, from 0. Nothing shows for a number without a text.</summary>
    public int Value
    {
        get => _value;
        set
        {
            if (value == _value)
                return;
            SetSilently(value);
            if (Object.IsInWorld)
                Changed.Raise(_value);
        }
    }

    public bool IsOpen => List.IsOn;

    protected override StateSprites? PresentSprites => IsOpen ? OpenSprites ?? Sprites : Sprites;

    /// <summary>Changes the value without telling anyone.</summary>
    public void SetSilently(int value)
    {
        _value = value;
        ShowValue();
    }

    public override void PointerClicked(Pointer pointer)
    {
        if (IsOpen)
            Close();
        else if (IsUsable)
            Open();
    }

    public void Open()
    {
        if (IsOpen)
            return;
        for (var i = 0; i < _options.Count; i++)
            _rows.Add(MakeRow(i));
        var canvas = List.Get<Canvas>() ?? List.Add<Canvas>();
        canvas.Order = (Canvas.SortedAbove(Object)?.Order ?? 0) + 1;
        List.IsOn = true;
        ShowSprite();
        PointerRouter.PressBegan += CloseBeside;
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        PointerRouter.PressBegan -= CloseBeside;
        List.IsOn = false;
        ShowSprite();
        foreach (var row in _rows)
            row.Object.Destroy();
        _rows.Clear();
    }

    protected override void OnCreated()
    {
        List.IsOn = false;
        Row.Object.IsOn = false;
        ShowValue();
    }

    protected override void OnDisabled()
    {
        Close();
        base.OnDisabled();
    }

    private Button MakeRow(int number)
    {
        var row = Row.Copy(Row.Object.Parent);
        row.Below<Label>(withInactive: true)!.Text = _options[number];
        row.Object.IsOn = true;
        row.Clicked.Add(() =>
        {
            Close();
            Value = number;
        });
        return row;
    }

    private void CloseBeside(SceneObject? pressed)
    {
        if (pressed?.IsWithin(Object) != true && pressed?.IsWithin(List) != true)
            Close();
    }

    private void ShowValue()
    {
        if (IsCreated)
            Label.Text = _options.ElementAtOrDefault(_value) ?? "";
    }
}
