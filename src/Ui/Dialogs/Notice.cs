using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A line of text over everything, which goes by itself.</summary>
public class Notice : Component
{
    private const float ShownSeconds = 1.5f;

    private static Notice? _shown;

    private Label _text = null!;

    /// <summary>Takes the place of one that is still to be seen.</summary>
    public static void Show(string text)
    {
        if (_shown.IsAlive())
            _shown.Object.Destroy();
        _shown = Prefab.Load("Common/Notice").Make<Notice>(FadeManager.Instance.GetErrorDialogSetPlace());
        _shown._text.Text = text;
        _shown.Object.Destroy(ShownSeconds);
    }
}
