using Orvel.Engine;
using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>Changes the picture of a story, from not at all to fully.</summary>
public abstract class StoryImageEffect : ImageEffect
{
    protected static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>From 0 to 1.</summary>
    public float Strength { get; set; } = 1;

    protected SKPaint Paint { get; } = new();

    protected override void OnDestroyed() => Paint.Dispose();
}
