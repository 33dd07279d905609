using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The last seconds before the held block drops by itself.</summary>
public sealed class CoopTimeCount : Component
{
    private readonly Group canvasGroup = null!;
    private readonly Label countText = null!;

    public void Show(double? remainingTime)
    {
        canvasGroup.Alpha = remainingTime == null ? 0 : 1;
        if (remainingTime is { } left)
            countText.Text = $"{Math.Ceiling(left):0}";
    }
}
