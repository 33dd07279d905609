using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Covers the screen while content is fetched, and shows how far that has come. Sizes are megabytes.</summary>
public sealed class DownLoading : FadeBase
{
    private const string OneDecimal = "N1";

    private Label _percentText = null!;
    private Image _gauge = null!;
    private Label _currentSizeText = null!;
    private Label _totalSizeText = null!;

    public void SetMaxSize(float totalSize)
    {
        _totalSizeText.Text = totalSize.ToString(OneDecimal);
        SetCurrentSize(0, 0);
    }

    /// <param name="progress">The share that is done, from 0 to 1.</param>
    public void SetCurrentSize(float currentSize, float progress)
    {
        progress = Math.Clamp(progress, 0, 1);
        _currentSizeText.Text = currentSize.ToString(OneDecimal);
        _gauge.FillAmount = progress;
        _percentText.Text = (progress * 100).ToString(OneDecimal);
    }
}
