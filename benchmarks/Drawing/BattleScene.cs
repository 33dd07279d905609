/*
 * Builds a fixed picture of a battle from sprites, labels and animated figures, without any rules
 * of the game behind it. Make creates the camera and the component, then fills in the background,
 * the tower and the display. Put and Write place things in coordinates counted from the upper left
 * corner and convert them to those of the canvas. From then on OnFrame moves the clouds and some
 * of the blocks and sets the clock, unless IsBusy is off.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Benchmarks;

/// <summary>As much as a full battle shows: drifting background layers, a tower of blocks, six breathing figures and the display around them.</summary>
internal sealed class BattleScene : Component
{
    /// <summary>
    /// Attributes and Members are indexed by figure, so each needs at least as many entries as
    /// there are figures.
    /// </summary>
    private const int Blocks = 60, Figures = 6;

    private static readonly string[] Attributes = ["fire", "soil", "thunder", "water", "wind", "wood"];
    private static readonly string[] Members = ["10100100", "10200100", "10300100", "10400100", "10100200", "10200200"];

    private readonly List<SceneObject> _clouds = [], _blocks = [];
    /// <summary>
    /// Stays null until MakeDisplay has run, so Make must finish before the first frame.
    /// </summary>
    private Label _clock = null!;

    public static BattleScene Make()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var scene = new SceneObject("Battle").Add<BattleScene>();
        scene.MakeBackground(camera);
        scene.MakeTower();
        scene.MakeDisplay();
        return scene;
    }

    /// <summary>Off, only the clock and the figures move.</summary>
    public bool IsBusy { get; set; } = true;

    protected override void OnFrame()
    {
        if (!IsBusy)
            return;
        var time = (float)Clock.Time;
        // Each layer swings 40 to either side, and its index shifts the phase so that the layers
        // don't move in step.
        for (var i = 0; i < _clouds.Count; i++)
            _clouds[i].Position = new Vector2(MathF.Sin(time * 0.2f + i) * 40, 0);
        // Only every tenth block turns, 6 of the 60; the rest of the tower stands still.
        for (var i = 0; i < _blocks.Count; i += 10)
            _blocks[i].Angle += 0.3f;
        // The text changes only once a second, so its layout isn't redone in every frame. Minutes
        // and seconds assume 30 frames a second: frame 3690 gives 3690 / 1800 = 2 and 123 % 60 =
        // 3, shown as "02:03".
        if (Clock.Frame % Clock.FramesPerSecond == 0)
            _clock.Text = $"{Clock.Frame / 1800:00}:{Clock.Frame / 30 % 60:00}";
    }

    /// <summary>
    /// The camera is null for a canvas that lies on the screen itself.
    /// </summary>
    private static SceneObject MakeCanvas(string name, CanvasMode mode, Camera? camera, int order)
    {
        var x = new SceneObject(name, withRectangle: true);
        var canvas = x.Add<Canvas>();
        (canvas.Mode, canvas.Camera, canvas.Order) = (mode, camera, order);
        return x;
    }

    /// <summary>Places a sprite by its upper left corner, y down.</summary>
    private static Image Put(SceneObject parent, string sprite, float x, float y, float width = 0, float height = 0)
    {
        var made = new SceneObject(sprite, parent, withRectangle: true);
        var image = made.Add<Image>();
        // A missing sprite stops the benchmark, as a picture with gaps would be measured too fast.
        image.Sprite = Resources.Sprites.Find(sprite) ?? throw new InvalidOperationException($"There is no sprite '{sprite}'.");
        // Without a width the sprite keeps its own size, and a height given alone is ignored.
        var size = width > 0 ? new Vector2(width, height) : image.OwnSize;
        made.Rectangle!.Size = size;
        // Positions count from the middle of the screen with y up, and mean the middle of the
        // sprite. On a screen 1080 wide, a sprite 100 wide at x = 18 lands at 18 + 50 - 540 =
        // -472.
        made.Position = new Vector2(x + size.X / 2 - Screen.Width / 2f, Screen.Height / 2f - y - size.Y / 2);
        return image;
    }

    private static Label Write(SceneObject parent, string text, float size, float x, float y, string outline = "#2B2350")
    {
        var made = new SceneObject(text, parent, withRectangle: true);
        made.Rectangle!.Size = new Vector2(300, size * 1.4f);
        // Unlike in Put, half the size isn't added, so x and y give the label's position itself
        // and not its corner.
        made.Position = new Vector2(x - Screen.Width / 2f, Screen.Height / 2f - y);
        var label = made.Add<Label>();
        // The outline grows with the letters: size 28 gets 28 * 0.22 = 6.16.
        label.Style = new TextStyle { Size = size, Outline = size * 0.22f, OutlineColor = Color.Parse(outline) };
        label.Text = text;
        return label;
    }

    private void MakeBackground(Camera camera)
    {
        var canvas = MakeCanvas("Background", CanvasMode.Camera, camera, -10);
        foreach (var layer in (string[])["bg_1_0_sky", "bg_1_1_far_clouds", "bg_1_2_mills", "bg_1_3_near_clouds", "bg_1_4_meadow"])
        {
            var image = Put(canvas, layer, 0, 0);
            // Only layers with "clouds" in their names drift, here the far and the near ones;
            // renaming a sprite could stop it.
            if (layer.Contains("clouds"))
                _clouds.Add(image.Object);
        }
    }

    private void MakeTower()
    {
        var tower = new SceneObject("Tower");
        // Six blocks to a row, ten rows; i / 6 is a whole division and gives the row. Block 13
        // stands in column 1 of row 2, at x = (1 - 2.5) * 0.75 = -1.125 and y = 2 * 0.62 - 2.3 =
        // -1.06, as "block_6_soil". Each has a depth of its own, so overlapping blocks keep a
        // definite order.
        for (var i = 0; i < Blocks; i++)
        {
            var block = new SceneObject("Block", tower)
            {
                Position = new Vector2((i % 6 - 2.5f) * 0.75f, i / 6 * 0.62f - 2.3f),
                Depth = i * -0.01f,
                Angle = i * 30,
            };
            // As 7 and 6 have no common divisor, the pairs repeat only after 42 blocks, so the
            // tower uses 42 different sprites.
            block.Add<Image>().Sprite = Resources.Sprites.Find($"block_{i % 7}_{Attributes[i % 6]}");
            _blocks.Add(block);
        }
    }

    private void MakeDisplay()
    {
        var canvas = MakeCanvas("Display", CanvasMode.Screen, null, 10);
        Put(canvas, "ui_header_battle", 0, 0);
        Put(canvas, "ui_speed_2", 744, 18);
        Put(canvas, "ui_auto_off", 852, 18);
        Put(canvas, "ui_battle_menu", 960, 18);
        Put(canvas, "ui_battle_plate", 18, 180);
        Put(canvas, "ui_battle_plate", 842, 180);
        Put(canvas, "ui_line_goal", 16, 724);
        Put(canvas, "ui_next_view", 892, 690);
        Put(canvas, "ui_trick_balance", 16, 908);
        Put(canvas, "ui_trick_fit", 16, 1062);
        Put(canvas, "ui_trick_height", 16, 1216);
        for (var i = 0; i < Figures; i++)
            MakeMember(canvas, i);
        // This text stands until OnFrame first replaces it on a full second.
        _clock = Write(canvas, "02:35", 54, 560, 92);
        foreach (var (text, x, y) in (ReadOnlySpan<(string, float, float)>)
            [("WAVE", 70, 36), ("ターン", 262, 36), ("タイム", 540, 34), ("トリック", 160, 204), ("合計ダメージ", 958, 206), ("ゴールライン", 90, 746), ("つぎ", 977, 720), ("コンボ！", 190, 392)])
            Write(canvas, text, 28, x, y);
        foreach (var (text, x, y) in (ReadOnlySpan<(string, float, float)>)
            [("3/3", 70, 84), ("9", 240, 84), ("0285", 180, 240), ("9,668", 958, 240), ("60m", 130, 782), ("+165", 180, 300), ("3", 60, 388), ("バランス！", 260, 944), ("+80", 210, 990),
             ("フィット！", 260, 1098), ("+45", 210, 1144), ("高さ50m！", 260, 1252), ("+40", 210, 1298), ("4812 / 6205", 910, 1498), ("HP", 140, 1498)])
            Write(canvas, text, 42, x, y);
        // Sixteen numbers in four rows of four, like damage in full swing: i = 5 writes "3655" at
        // 400, 490.
        for (var i = 0; i < 16; i++)
            Write(canvas, $"{i * 731}", 46, 200 + i % 4 * 200, 420 + i / 4 * 70, "#8A3D00");
    }

    private void MakeMember(SceneObject canvas, int index)
    {
        // Members stand 175 apart, from 21 to 896, and everything else of theirs is placed
        // relative to this.
        var x = 21 + index * 175;
        Put(canvas, $"ui_party_{Attributes[index]}", x, 1572);
        Put(canvas, "ui_skill_socket", x + 22, 1770);
        // The charges differ from member to member, from 0.1 for the first to 0.85 for the last,
        // so that partly filled circles are drawn too.
        var charge = Put(canvas, $"ui_skill_charge_{Attributes[index]}", x + 24, 1772);
        (charge.FillAmount, charge.FillDirection) = (0.1f + index * 0.15f, FillDirection.Clockwise);
        var figure = new SceneObject("Figure", canvas, withRectangle: true)
        {
            Position = new Vector2(x + 82 - Screen.Width / 2f, Screen.Height / 2f - 1770),
            Scale = new Vector2(0.45f),
        }.Add<Figure>();
        figure.Skeleton = Skeleton.Load(Members[index]);
        figure.Play("fight");
    }
}
