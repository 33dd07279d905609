using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// A line of text that the player writes. A word that an input method has not finished yet is shown in place; its characters
/// are checked one by one when it is finished, like those of a text that is pasted.
/// </summary>
public class TextField : Control, IDragTarget
{
    private const char Dot = '●';

    private readonly TextLine _line = new();
    private string _word = "";

    /// <summary>The field that the keyboard writes into.</summary>
    public static TextField? Edited { get; private set; }

    /// <summary>Shows what is written.</summary>
    public Label Label { get; set; } = null!;

    /// <summary>Shown while nothing is written.</summary>
    public SceneObject? Hint { get; set; }

    public TextKind Kind { get; set; }

    /// <summary>The most characters; 0 for no limit.</summary>
    public int Limit { get; set; }

    [Kept]
    public string Text
    {
        get => _line.Text;
        set => Change(() => _line.Set(value ?? ""), isSilent: false);
    }

    /// <summary>Tells the text at each change, also when code has changed it.</summary>
    public Signal<string> Changed { get; } = new();

    public Signal EditBegan { get; } = new();

    /// <summary>Tells the text when the enter key, another touch or code has ended the editing.</summary>
    public Signal<string> EditEnded { get; } = new();

    public bool IsEdited => Edited == this;

    /// <summary>Where the text stands on the screen, for the list of words of an input method.</summary>
    internal Area AreaOnScreen => Label.Object.AreaOnScreen();

    internal TextLine Line => _line;

    /// <summary>The unfinished word; until it is finished it only hides what is selected.</summary>
    internal string Word => _word;

    protected override bool HasKeyboard => IsEdited;

    /// <summary>Changes the text without telling anyone.</summary>
    public void SetSilently(string text) => Change(() => _line.Set(text), isSilent: true);

    /// <summary>Gives the keyboard to this field.</summary>
    public void Edit()
    {
        if (IsEdited || !IsUsable || !IsActive)
            return;
        Edited?.Release();
        Edited = this;
        PointerRouter.PressBegan += ReleaseBeside;
        _line.SelectAll();
        ShowText();
        EditBegan.Raise();
    }

    /// <summary>Takes the keyboard from the field; an unfinished word is lost.</summary>
    public void Release()
    {
        if (!IsEdited)
            return;
        Edited = null;
        PointerRouter.PressBegan -= ReleaseBeside;
        KeySource.ForgetWord();
        _word = "";
        _line.MoveTo(_line.Text.Length, extends: false);
        ShowText();
        EditEnded.Raise(Text);
    }

    /// <summary>A tap is enough, also where it clicks nothing yet: to write decides nothing, and whoever is asked for his name begins at once.</summary>
    public override void PointerReleased(Pointer pointer)
    {
        base.PointerReleased(pointer);
        if (pointer.Over == Object && !pointer.IsDragging)
            Edit();
    }

    public override void PointerPressed(Pointer pointer)
    {
        base.PointerPressed(pointer);
        if (IsEdited)
            _line.MoveTo(CharacterAt(pointer), extends: false);
    }

    public void Dragged(Pointer pointer)
    {
        if (IsEdited)
            _line.MoveTo(CharacterAt(pointer), extends: true);
    }

    /// <summary>Puts what the clipboard holds in the place of the text.</summary>
    public void PasteOver()
    {
        _line.SelectAll();
        Paste();
    }

    internal static void Reset() => Edited = null;

    /// <summary>False for keys that mean nothing to a text.</summary>
    internal bool Take(KeyInput input)
    {
        if (input.IsUnfinished)
            Compose(input.Text!);
        else if (input.Text != null)
            Write(input.Text);
        else
            return TakeKey(input.Key, input.ExtendsSelection);
        return true;
    }

    /// <summary>
    /// Decides about one character that comes into the text at a position: answers it, another one in its place, or '\0'
    /// to refuse it.
    /// </summary>
    protected virtual char Check(string text, int position, char added) => Kind switch
    {
        TextKind.Digits => char.IsAsciiDigit(added) ? added : '\0',
        TextKind.Code => TextCode.Check(added),
        TextKind.Password => added is > ' ' and <= '~' ? added : '\0',
        _ => char.IsControl(added) ? '\0' : added,
    };

    protected override void OnCreated()
    {
        var cursor = Label.Get<TextCursor>() ?? Label.Object.Add<TextCursor>();
        cursor.Field = this;
        ShowText();
    }

    protected override void OnDisabled()
    {
        Release();
        base.OnDisabled();
    }

    protected override void OnStateChanged(ControlState state, bool atOnce)
    {
        if (state == ControlState.Disabled)
            Release();
    }

    private void ReleaseBeside(SceneObject? pressed)
    {
        if (pressed != Object)
            Release();
    }

    private bool TakeKey(Key key, bool extends)
    {
        switch (key)
        {
            case Key.Enter or Key.Back or Key.Tab:
                Release();
                return true;
            case Key.Backspace:
                Change(_line.EraseBefore, isSilent: false);
                return true;
            case Key.Delete:
                Change(_line.EraseAfter, isSilent: false);
                return true;
            case Key.Left:
                _line.Step(-1, extends);
                return true;
            case Key.Right:
                _line.Step(1, extends);
                return true;
            case Key.Home or Key.Up:
                _line.MoveTo(0, extends);
                return true;
            case Key.End or Key.Down:
                _line.MoveTo(_line.Text.Length, extends);
                return true;
            case Key.SelectAll:
                _line.SelectAll();
                return true;
            case Key.Copy or Key.Cut when Kind != TextKind.Password && _line.Selected != "":
                Device.SetClipboard(_line.Selected);
                if (key == Key.Cut)
                    Change(_line.EraseSelected, isSilent: false);
                return true;
            case Key.Paste:
                Paste();
                return true;
            default:
                return false;
        }
    }

    private void Paste()
    {
        if (Kind == TextKind.Code && TextCode.Find(Device.GetClipboard(), Limit) is { } code)
            Text = code;
        else
            Write(Device.GetClipboard());
    }

    private void Compose(string word)
    {
        _word = word;
        ShowText();
    }

    private void Write(string text)
    {
        _word = "";
        Change(() =>
        {
            _line.EraseSelected();
            foreach (var added in text)
            {
                if (Limit > 0 && _line.Text.Length >= Limit)
                    break;
                if (Check(_line.Text, _line.Cursor, added) is var taken and not '\0')
                    _line.Insert(taken);
            }
        }, isSilent: false);
    }

    private void Change(Action edit, bool isSilent)
    {
        var before = _line.Text;
        edit();
        if (IsCreated)
            ShowText();
        if (_line.Text != before && !isSilent && Object.IsInWorld)
            Changed.Raise(_line.Text);
    }

    private void ShowText()
    {
        var shown = Kind == TextKind.Password ? new string(Dot, _line.Text.Length) : _line.Text;
        Label.Text = _word == "" ? shown : $"{shown[.._line.Start]}{_word}{shown[_line.End..]}";
        if (Hint != null)
            Hint.IsOn = Label.Text == "";
    }

    private int CharacterAt(Pointer pointer)
    {
        var point = Label.Object.FromScreen(pointer.Position);
        var area = Label.Bounds;
        return Math.Min(Label.Block.CharacterAt(new Vector2(point.X - area.Min.X, area.Max.Y - point.Y)), _line.Text.Length);
    }
}
