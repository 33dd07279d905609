using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A figure now, and what growth would make of it.</summary>
public sealed class GrowthRow : Component
{
    private Label _now = null!;
    private Label _next = null!;
    private SceneObject _later = null!;
    private ClipPlayer _flash = null!;

    /// <summary>A figure that stays as it is stands alone.</summary>
    public void Show(int now, int next) => Show($"{now:N0}", now == next ? null : $"{next:N0}", DefineFontColor.ORVEL_YELLOW.Color);

    public void Show(string now, string? next, Color color)
    {
        _now.Text = now;
        _later.IsOn = next != null;
        (_next.Text, _next.Color) = (next ?? "", color);
    }

    /// <summary>The growth has come true, if there was any.</summary>
    public void Flash()
    {
        if (!_later.IsOn)
            return;
        _flash.Object.IsOn = true;
        _flash.Play(_flash.Clips[0].Name);
    }
}
