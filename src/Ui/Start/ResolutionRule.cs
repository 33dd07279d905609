using Orvel.Engine;

namespace Orvel.Game;

/// <summary>How finely the picture is drawn. A change counts from the next start or return to the title.</summary>
public static class ResolutionRule
{
    /// <summary>By the player's choice from fine to coarse.</summary>
    private static readonly float[] width = [1, 0.8f, 0.65f];

    public static void Apply()
    {
        var quality = (int)OptionSettingManager.Instance.saveData.imageQuality;
        if (quality >= 0 && quality < width.Length)
            Display.RenderScale = width[quality];
    }
}
