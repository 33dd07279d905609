using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A line of text at the top, over everything. It goes by itself.</summary>
public class Notice : Component, IForShow
{
    private const float Edges = 120;

    private static Notice? _shown;

    private Image _plate = null!;
    private Label _text = null!;

    /// <summary>Takes the place of one that is still to be seen.</summary>
    public static void Show(string text)
    {
        if (_shown.IsAlive())
            _shown.Object.Destroy();
        _shown = Prefab.Load("Common/Notice").Make<Notice>(FadeManager.Instance.GetErrorDialogSetPlace());
        _shown.Write(text);
        Delay.Call(_shown.Object.Destroy, ReadingTime.Of(text), owner: _shown.Object);
    }

    private void Write(string text)
    {
        var plate = _plate.Object.Rectangle!;
        _text.Text = text;
        plate.Size = plate.Size with { X = Math.Min(plate.Size.X, _text.OwnSize.X + Edges) };
    }
}
