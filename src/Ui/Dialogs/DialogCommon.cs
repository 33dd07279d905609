using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A message with one or more buttons, which answers the number of the chosen one.</summary>
[Screen(DefineOutGameUI.DIALOG_COMMON)]
public class DialogCommon : Dialogbase
{
    /// <summary>In the place of the back key's answer: the dialog can only be left by its buttons.</summary>
    public const int NoBackKey = -1;

    private const float HighestWindow = 1700;

    private float? _windowHeight;
    private Label _title = null!;
    private Label _details = null!;
    private Image _bgImage = null!;
    private Sprite? _bgImage_sprite_single;
    private Sprite? _bgImage_sprite_double;

    private Action<int>? _callback;
    private Action? _HideAftcallback;
    private int _backKeyCallback;
    private Button[] _buttons = [];
    private Label?[] _buttonsText = [];

    /// <summary>What the next <see cref="SetDialogData"/> gives the texts; <see cref="Init"/> takes it from the prefab.</summary>
    public int titleTextFontSize { get; set; }

    /// <inheritdoc cref="titleTextFontSize"/>
    public int detailsTextFontSize { get; set; }

    /// <inheritdoc cref="titleTextFontSize"/>
    public TextAlignment detailsTextAlignment { get; set; }

    /// <param name="backKey">What the back key answers, or <see cref="NoBackKey"/>.</param>
    /// <param name="texts">Of the buttons, from the left; the others are hidden.</param>
    public void SetDialogData(Action<int>? callback, int backKey, string title, string details, string[] texts)
    {
        (_callback, _backKeyCallback) = (callback, backKey);
        (_title.Text, _details.Text) = (title, details);
        if ((texts.Length < 2 ? _bgImage_sprite_single : _bgImage_sprite_double) is { } frame)
            _bgImage.Sprite = frame;
        for (var i = 0; i < _buttons.Length; i++)
        {
            _buttons[i].Object.IsOn = i < texts.Length;
            if (i < texts.Length)
                _buttonsText[i]?.Text = texts[i];
        }
        (_title.Size, _details.Size, _details.Alignment) = (titleTextFontSize, detailsTextFontSize, detailsTextAlignment);
        MakeRoom();
    }

    /// <summary>The window grows with a text that it cannot hold.</summary>
    private void MakeRoom()
    {
        var window = _bgImage.Object.Rectangle!;
        _windowHeight ??= window.Size.Y;
        window.Size = window.Size with { Y = _windowHeight.Value };
        var missing = _details.OwnSize.Y - _details.Object.Rectangle!.Size.Y;
        if (missing > 0)
            window.Size = window.Size with { Y = Math.Min(HighestWindow, _windowHeight.Value + missing) };
    }

    /// <summary>Called when the dialog has gone.</summary>
    public void HideAftCallBack(Action? callback) => _HideAftcallback = callback;

    public void OnClickEvent(int no)
    {
        _callback?.Invoke(no);
        Hide();
    }

    public override void BackKey()
    {
        if (_backKeyCallback == NoBackKey)
            FadeManager.Instance.ShowErrorActionMessage();
        else
            OnClickEvent(_backKeyCallback);
    }

    public override void Init()
    {
        base.Init();
        _buttonsText = [.. _buttons.Select(static x => x.Below<Label>(withInactive: true))];
        (titleTextFontSize, detailsTextFontSize, detailsTextAlignment) = ((int)_title.Size, (int)_details.Size, _details.Alignment);
    }

    /// <summary>It often tells what the player does not expect while he taps.</summary>
    public override void Show()
    {
        base.Show();
        Input.LetSee();
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_WINDOW);
    }

    public override void HideEvent()
    {
        _HideAftcallback?.Invoke();
        base.HideEvent();
    }

    protected override void OnCreated() => Init();
}
