using System.Globalization;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Tells over the next block that a skill has fixed its attribute, and for how many turns.</summary>
public sealed class BlockAttributeLockController : Component
{
    private Action? _changed;

    public ClipPlayer? anim { get; set; }
    public Label? turnNumberText { get; set; }

    /// <summary>One for each attribute, from the first.</summary>
    public List<SceneObject> attributeIcons { get; } = [];
    public List<Color> attributeColors { get; } = [];

    public Drawable? effectFront { get; set; }
    public Drawable? effectBack { get; set; }

    public void PlayAnimation(int attribute, int turnNumber, Action onBlockAttributeChangeCallback)
    {
        ShowAttributeIcon(attribute);
        SetTurnNumberText(turnNumber);
        Object.IsOn = true;
        _changed = onBlockAttributeChangeCallback;
        if (anim?.Play() != true)
            BlockAttributeChange();
    }

    public void ShowAttributeIcon(int attribute)
    {
        for (var i = 0; i < attributeIcons.Count; i++)
            attributeIcons[i].IsOn = i == attribute - 1;
        if (attribute < 1 || attribute > attributeColors.Count)
            return;
        effectFront?.Color = attributeColors[attribute - 1];
        effectBack?.Color = attributeColors[attribute - 1];
    }

    public void SetTurnNumberText(int turnNumber) => turnNumberText?.Text = turnNumber.ToString(CultureInfo.InvariantCulture);

    /// <summary>The clip's moment of change.</summary>
    public void BlockAttributeChange() => _changed?.Invoke();
}
