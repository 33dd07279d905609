/*
 * Builds a character as a stack of drawn parts. Draw takes the angles of a pose, puts the slots in
 * order and lets Slot turn, mirror or shift the parts of each; Crop cuts a window out of such a
 * figure, and Parts lists the parts unposed. The methods only compose Artwork, and pixels come
 * when it is painted. Turning and mirroring rely on drawings that share one coordinate system,
 * with the body's axis at x = 0.
 */
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Draws a character from its recipe, feet at the zero point.</summary>
public sealed class CharacterArtist(Workbench bench, CharacterRecipe who)
{
    /// <summary>An arm that is lifted further than this lies over the head.</summary>
    private const float LiftedArm = 80;

    private readonly FigurePlan _plan = bench.Figure;

    /// <summary>
    /// Recipes name colours by role, drawings contain key colours; this maps the second to the
    /// recipe's replacement. An unknown role fails as soon as the artist is made.
    /// </summary>
    private readonly Dictionary<string, string> _colours = who.Colours.ToDictionary(colour => KeyColour(bench.Figure, colour.Key), colour => colour.Value);

    public Artwork Draw(string pose = "idle", string face = "normal", float look = 0, bool hasWeapon = true)
    {
        var angles = _plan.Poses.GetValueOrDefault(pose) ?? throw new InvalidDataException($"There is no pose '{pose}'.{Nearest.Advice(pose, _plan.Poses.Keys)}");
        // False sorts before true and the sort is stable: lifted arms move to the end, on top of
        // all else, and the other slots keep the plan's order.
        var order = _plan.Order.OrderBy(slot => IsLifted(slot, angles));
        var parts = order.SelectMany(slot => Slot(slot, pose, angles, face, look, hasWeapon));
        return Artwork.Stack(Rectangle(_plan.View), [.. parts]);
    }

    /// <summary>One of the windows that the recipe names: icon, slot, portrait or bounds.</summary>
    public Artwork Crop(string window, string face = "normal")
    {
        // The icon leaves the weapon out, and the slot is drawn by a second artist whose recipe
        // has the slim parts. Every other window shows the idle figure.
        var figure = window switch
        {
            "icon" => Draw("rest", face, hasWeapon: false),
            "slot" => new CharacterArtist(bench, Slim()).Draw(who.SlotPose, face),
            _ => Draw("idle", face),
        };
        return who.Crop.TryGetValue(window, out var crop)
            ? figure.Cut(Rectangle(crop))
            : throw new InvalidDataException($"{who.Name} has no window '{window}'.{Nearest.Advice(window, who.Crop.Keys)}");
    }

    /// <summary>All parts that the character can show, in any pose and mood.</summary>
    public IEnumerable<(string Name, Artwork Work)> Parts()
    {
        // Both the normal and the slim variants are listed; nulls and repeats drop out below. The
        // list is lazy, so a missing face or brow throws only while somebody enumerates it.
        var slim = Slim();
        string?[] single = [who.HairBack, slim.HairBack, who.Leg, who.Torso, who.ArmUpper, who.ArmLower, who.Head, who.HairFront, who.Weapon];
        var moods = _plan.Expressions.SelectMany(mood => new[] { Face(mood), Brow(mood) });
        return single.Concat([.. who.Behind, .. slim.Behind, .. who.Back, .. slim.Back, .. who.Neck, .. who.Marks, .. who.Top, .. moods])
            .OfType<string>()
            .Distinct()
            .Select(part => (part, Part(part)));
    }

    /// <summary>
    /// A null in SlotParts keeps the normal part. To show nothing in Back or Behind, the recipe
    /// needs an empty list there.
    /// </summary>
    private CharacterRecipe Slim() => who with
    {
        HairBack = who.SlotParts.HairBack ?? who.HairBack,
        Back = who.SlotParts.Back ?? who.Back,
        Behind = who.SlotParts.Behind ?? who.Behind,
    };

    private static string KeyColour(FigurePlan plan, string name) =>
        plan.KeyColours.GetValueOrDefault(name) ?? throw new InvalidDataException($"There is no colour '{name}' in figure.json.{Nearest.Advice(name, plan.KeyColours.Keys)}");

    /// <summary>
    /// Lifting is a negative angle for both arms, since the left one is mirrored only after
    /// turning: -90 gives 90 &gt; 80 and is lifted, -80 is not.
    /// </summary>
    private static bool IsLifted(string slot, FigurePlan.Pose pose) => slot switch
    {
        "arm_left" => -pose.ArmLeft[0] > LiftedArm,
        "arm_right" => -pose.ArmRight[0] > LiftedArm,
        _ => false,
    };

    /// <summary>
    /// Left limbs are the right ones turned first and mirrored afterwards, so the same angle swings
    /// them to the opposite side. The look shifts marks, face and brow, while head and hair stay.
    /// </summary>
    private IEnumerable<Artwork> Slot(string slot, string pose, FigurePlan.Pose angles, string face, float look, bool hasWeapon) => slot switch
    {
        "behind" => who.Behind.Select(Part),
        "hair_back" => Parts(who.HairBack).Select(hair => who.HairBackMirrored ? Mirror(hair) : hair),
        "back" => who.Back.Select(Part),
        "arm_left" => Arm(angles.ArmLeft).Select(Mirror),
        "arm_right" => Arm(angles.ArmRight, hasWeapon ? WeaponAngle(pose, angles) : null),
        "leg_left" => Parts(who.Leg).Select(leg => Mirror(Turn(leg, "leg", angles.LegLeft))),
        "leg_right" => Parts(who.Leg).Select(leg => Turn(leg, "leg", angles.LegRight)),
        "torso" => Parts(who.Torso),
        "neck" => who.Neck.Select(Part),
        "head" => Parts(who.Head),
        "marks" => who.Marks.Select(Part).Select(mark => Shift(mark, look)),
        "face" => Parts(Face(face)).Select(part => Look(part, face, look)),
        "hair_front" => Parts(who.HairFront).Select(hair => who.HairFrontMirrored ? Mirror(hair) : hair),
        "brow" => Parts(Brow(face)).Select(part => Look(part, face, look)),
        "top" => who.Top.Select(Part),
        _ => throw new InvalidDataException($"Nobody knows the slot '{slot}' of figure.json."),
    };

    private IEnumerable<Artwork> Arm(float[] angles, float? weaponAngle = null)
    {
        var upper = Parts(who.ArmUpper);
        // Joints are turned from the hand inwards: weapon, lower arm, upper arm. The pivots are
        // those of the unturned figure, so turning the upper arm first would leave the elbow's
        // pivot in the wrong place.
        var lower = Parts(who.ArmLower).Select(part => Turn(part, "arm_lower", angles[1]));
        var weapon = weaponAngle is { } angle
            ? Parts(who.Weapon).Select(part => Turn(Turn(part, "weapon", angle), "arm_lower", angles[1]))
            : [];
        // Later parts cover earlier ones: a worn weapon lies over the lower arm, a held one under
        // it, and the upper arm covers both.
        var parts = who.WeaponWorn ? lower.Concat(weapon) : weapon.Concat(lower);
        return parts.Concat(upper).Select(part => Turn(part, "arm_upper", angles[0]));
    }

    /// <summary>Poses give the angle that the weapon has on the screen; the arm's own angles are taken off.</summary>
    private float WeaponAngle(string pose, FigurePlan.Pose angles)
    {
        if (who.WeaponWorn)
            return 0;
        // Arm adds both arm angles again, so they are subtracted here: 30 on the screen with arms
        // at -40 and -20 gives 90, and 90 - 20 - 40 is 30. The pose "slot_up" shares the recipe's
        // entry for "slot".
        var onScreen = who.WeaponAngle.GetValueOrDefault(pose == "slot_up" ? "slot" : pose, angles.WeaponOnScreen);
        return onScreen - angles.ArmRight[0] - angles.ArmRight[1];
    }

    private string? Face(string mood) => who.Head == null ? null : FirstDrawn(who.FacesFor(mood));

    private string? Brow(string mood) => who.Head == null ? null : FirstDrawn(who.BrowsFor(mood));

    /// <summary>
    /// The names come in order of preference and the first with a drawing wins. If none has one,
    /// the error asks for the last, so the list must not be empty.
    /// </summary>
    private string FirstDrawn(IEnumerable<string> parts) =>
        parts.FirstOrDefault(part => bench.HasDrawing($"chara_{part}")) ?? throw new InvalidDataException($"{who.Name} needs the drawing chara_{parts.Last()}.svg.");

    private IEnumerable<Artwork> Parts(string? part) => part == null ? [] : [Part(part)];

    private Artwork Part(string part) => bench.Drawing($"chara_{part}").ToArtwork(_colours);

    private Artwork Turn(Artwork part, string bone, float angle)
    {
        var pivot = _plan.Bones[bone].Point;
        return part.Move(SKMatrix.CreateRotationDegrees(angle, pivot.X, pivot.Y));
    }

    /// <summary>The drawn side glance goes to the right.</summary>
    private static Artwork Look(Artwork part, string face, float look) => Shift(face == "side" && look < 0 ? Mirror(part) : part, look);

    private static Artwork Shift(Artwork part, float look) => look == 0 ? part : part.Move(SKMatrix.CreateTranslation(look, 0));

    private static Artwork Mirror(Artwork part) => part.Move(SKMatrix.CreateScale(-1, 1));

    private static SKRect Rectangle(float[] box) => SKRect.Create(box[0], box[1], box[2], box[3]);
}
