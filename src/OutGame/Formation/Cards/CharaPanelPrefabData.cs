using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The figure of a character, fitted into the panel that carries it. <see cref="GetSkeletonData"/> gives the prefab of one.</summary>
public sealed partial class CharaPanelPrefabData : Component
{
    private const float LargestScale = 0.74f;

    private float feet = 84;
    private float margin = 14;

    public Figure SkeletonData { get; private set; } = null!;

    protected override void OnCreated() => Fit();

    protected override void OnSizeChanged() => Fit();

    /// <summary>As large as the panel allows, with the feet where its ground is drawn.</summary>
    private void Fit()
    {
        var (figure, panel) = (SkeletonData.Object, Object.Rectangle!.Size);
        var seen = SkeletonData.Bounds;
        if (seen.Size == Vector2.Zero)
            return;
        var scale = Math.Min(LargestScale, Math.Min((panel.X - margin) / seen.Size.X, (panel.Y - feet - margin) / seen.Max.Y));
        figure.Scale = new(scale);
        figure.Position = new(-seen.Middle.X * scale, feet - panel.Y / 2);
    }
}
