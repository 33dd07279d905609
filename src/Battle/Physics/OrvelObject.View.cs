using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>How a block looks: its picture, what lies over its cells, and where it is drawn.</summary>
public sealed partial class OrvelObject
{
    private const string PictureName = "default_block_sprite";
    private const int NextBlockOrder = 11, PreviewOrder = 20;
    private const float FlashTime = 0.12f, FlashStrength = 0.8f, RestTime = 0.4f, RestStrength = 0.3f;
    private const float SwingTime = 0.16f, SquashTime = 0.3f, Squash = 0.09f, GiveTime = 0.25f, Depth = 0.03f, LongestInView = 1.7f;

    private static readonly Dictionary<BlockLook, (string Name, string Sprite)> Covers = new()
    {
        [BlockLook.Locked] = ("fix_block", "cell_locked"),
        [BlockLook.Frozen] = ("freeze_block", "cell_frozen"),
        [BlockLook.Burning] = ("flame_block", "cell_burning"),
        [BlockLook.Sticky] = ("sticky_block", "cell_sticky"),
        [BlockLook.Glued] = ("sticky_block_outline", "cell_sticky"),
        [BlockLook.Support] = ("Support_block", "cell_support"),
        [BlockLook.Flash] = ("flash_block", "cell_flash"),
        [BlockLook.Gleam] = ("gleam_block", "cell_flash"),
    };

    private Image? _picture;

    /// <summary>Tries out where the held block would land; nothing reacts to it.</summary>
    public bool isShadow { get; private set; }

    /// <summary>Shows where the held block would land.</summary>
    public bool isShadowView { get; private set; }

    /// <summary>Shows the block that comes next.</summary>
    public bool isNextBlock { get; private set; }

    /// <summary>All that lies over its cells now.</summary>
    public BlockLook Looks { get; private set; }

    public Image Picture => _picture ??= (Object.Child(PictureName)?.Get<Image>() ?? this.Get<Image>())!;

    public void SetNextBlockView()
    {
        isNextBlock = true;
        MakePicture(INGAMEBLOCK_LAYER_NEXTBLOCK, NextBlockOrder);
        var size = new Vector2(Outline.Max(static x => x.X) - Outline.Min(static x => x.X), Outline.Max(static x => x.Y) - Outline.Min(static x => x.Y));
        Object.Scale = new(MathF.Min(1, LongestInView / MathF.Max(size.X, size.Y)));
    }

    public void SetShadow()
    {
        isShadow = true;
        Object.Layer = ObjectLayer.Named("ShadowObject");
        Object.IsOn = false;
    }

    public void SetShadowView()
    {
        isShadowView = true;
        MakePicture(INGAMEBLOCK_LAYER_VISIBLE, PreviewOrder);
        Picture.Alpha = 0;
    }

    /// <summary>The end of a change: the new block pops up.</summary>
    public void SetBlockChangeEnd(OrvelBattleMain driver)
    {
        battlemainobj = driver;
        Flash();
    }

    /// <summary>Lays this over its cells, and nothing else.</summary>
    public void ShowOnly(BlockLook looks)
    {
        foreach (var look in Covers.Keys)
            Show(look, looks.HasFlag(look));
    }

    private void ShowAsBlock()
    {
        SetBlockView(INGAMEBLOCK_LAYER_VISIBLE, 0);
        Picture.Color = Color.White;
        (Picture.Object.Angle, Picture.Object.Position, Picture.Object.Scale) = (0, Vector2.Zero, Vector2.One);
        Object.Scale = Vector2.One;
    }

    /// <summary>A picture meets nothing.</summary>
    private void MakePicture(string layer, int order)
    {
        Collider.IsOn = false;
        SetBlockView(layer, order);
    }

    private void SetBlockView(string layer, int order)
    {
        SwitchLayer(ObjectLayer.Named(layer));
        (Picture.SortingLayer, Picture.Order) = (SortingLayer.Named(layer), order);
    }

    /// <summary>Lays a picture on every cell; it is made when it is first needed.</summary>
    private void Show(BlockLook look, bool on)
    {
        if (Looks.HasFlag(look) == on)
            return;
        Looks ^= look;
        var (name, sprite) = Covers[look];
        if (Object.Child(name) is { } made)
            made.IsOn = on;
        else if (on)
            CoverCells(name, sprite);
    }

    private void CoverCells(string name, string sprite)
    {
        var cover = new SceneObject(name, Object);
        cover.Add<Group>();
        foreach (var cell in hexCenterList)
        {
            var image = new SceneObject(sprite, cover) { Position = cell }.Add<Image>();
            image.Sprite = Resources.Sprites.Find(sprite);
            image.Order = Picture.Order;
        }
    }

    /// <summary>The body has turned at once; its picture swings after it.</summary>
    internal void SwingFrom(float angle)
    {
        var before = Picture.Object.Angle;
        Tween.StopAll(Picture.Object);
        Tween.Number(Picture.Object, before + angle, 0, SwingTime, x => Picture.Object.Angle = x).With(Ease.OutBack);
    }

    /// <summary>Something has landed on the structure: what lies near gives way for a moment.</summary>
    internal void GiveWay(Vector2 to)
    {
        var depth = Depth / (1 + Vector2.DistanceSquared(to, Object.WorldPosition));
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Object.WorldAngle));
        var down = new Vector2(-sin, -cos) * depth;
        Tween.Run(Picture.Object, GiveTime, x => Picture.Object.Position = down * (MathF.Sin(x * MathF.Tau) * (1 - x)));
    }

    /// <summary>Flattens it, as the world sees it, and lets it swing back.</summary>
    private void ShowSquash(float share)
    {
        var squash = Squash * MathF.Sin(share * 3 * MathF.PI) * (1 - share) * (1 - share);
        var upright = MathF.Abs(MathF.Cos(float.DegreesToRadians(Object.WorldAngle)));
        Picture.Object.Scale = Vector2.One + squash * Vector2.Lerp(new(-1, 0.5f), new(0.5f, -1), upright);
    }

    /// <summary>It has become a part of the structure: its cells glow once.</summary>
    internal void ShowRest()
    {
        if (Object.IsActive)
            LightCells(BlockLook.Gleam, RestTime, static x => RestStrength * MathF.Sin(x * MathF.PI));
    }

    /// <summary>The cells light up and the block gives a little.</summary>
    internal void Flash()
    {
        if (!Object.IsActive)
            return;
        LightCells(BlockLook.Flash, FlashTime, static x => FlashStrength * (1 - x));
        Tween.Run(Object, SquashTime, ShowSquash);
    }

    private void LightCells(BlockLook look, float time, Func<float, float> strength)
    {
        Show(look, true);
        var light = Object.Child(Covers[look].Name)!.Get<Group>()!;
        Tween.Run(Object, time, x => light.Alpha = strength(x)).Then(() => Show(look, false));
    }
}
