using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>How a block looks: its picture, what lies over its cells, and where it is drawn.</summary>
public sealed partial class OrvelObject
{
    private const string PictureName = "default_block_sprite";
    private const int NextBlockOrder = 11, PreviewOrder = 20;
    private const float FlashTime = 0.12f, FlashStrength = 0.8f, SquashTime = 0.18f, SquashedScale = 0.94f;

    private static readonly Dictionary<BlockLook, (string Name, string Sprite)> Looks = new()
    {
        [BlockLook.Locked] = ("fix_block", "cell_locked"),
        [BlockLook.Frozen] = ("freeze_block", "cell_frozen"),
        [BlockLook.Burning] = ("flame_block", "cell_burning"),
        [BlockLook.Sticky] = ("sticky_block", "cell_sticky"),
        [BlockLook.Glued] = ("sticky_block_outline", "cell_sticky"),
        [BlockLook.Support] = ("Support_block", "cell_support"),
        [BlockLook.Flash] = ("flash_block", "cell_flash"),
    };

    private Image? _picture;

    /// <summary>Tries out where the held block would land; nothing reacts to it.</summary>
    public bool isShadow { get; private set; }

    /// <summary>Shows where the held block would land.</summary>
    public bool isShadowView { get; private set; }

    /// <summary>Shows the block that comes next.</summary>
    public bool isNextBlock { get; private set; }

    public Image Picture => _picture ??= (Object.Child(PictureName)?.Get<Image>() ?? this.Get<Image>())!;

    public void SetNextBlockView()
    {
        isNextBlock = true;
        MakePicture(INGAMEBLOCK_LAYER_NEXTBLOCK, NextBlockOrder);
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

    private void ShowAsBlock()
    {
        SetBlockView(INGAMEBLOCK_LAYER_VISIBLE, 0);
        Picture.Alpha = 1;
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
        var (name, sprite) = Looks[look];
        if (Object.Child(name) is { } made)
            made.IsOn = on;
        else if (on)
            CoverCells(name, sprite);
    }

    private bool IsShown(BlockLook look) => Object.Child(Looks[look].Name)?.IsOn == true;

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

    /// <summary>The cells light up and the block gives a little.</summary>
    private void Flash()
    {
        if (!Object.IsActive)
            return;
        Show(BlockLook.Flash, true);
        var light = Object.Child(Looks[BlockLook.Flash].Name)!.Get<Group>()!;
        Tween.Run(Object, FlashTime, x => light.Alpha = FlashStrength * (1 - x)).Then(() => Show(BlockLook.Flash, false));
        Tween.Run(Object, SquashTime, x => Picture.Object.Scale = new Vector2(1 - (1 - SquashedScale) * MathF.Sin(x * MathF.PI)));
    }
}
