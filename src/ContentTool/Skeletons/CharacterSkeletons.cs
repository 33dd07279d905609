/*
 * Produces the text of one character's skeleton. Write fills the placeholders of the shared plan
 * and then appends the skins default, EffectOff and EffectOn. Outfit decides which parts go into
 * which slot, and the sprite store decides which face and brow drawings can be used. The order of
 * the appends matters, since slot lines stand under the skin they belong to.
 */
using System.Globalization;
using System.Text;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>Writes the skeletons of characters: the plan that all share, and skins with the parts that a recipe names.</summary>
/// <param name="plan">The text of character.skeleton.</param>
internal sealed class CharacterSkeletons(string plan, FigurePlan figure, SpriteStore sprites)
{
    /// <param name="parts">What the names of the character's sprites begin with.</param>
    public string Write(string parts, CharacterRecipe who)
    {
        // The builder works on a copy, so the plan can serve for further characters. A worn weapon
        // gets no lean; otherwise the recipe's idle angle is used, or the pose's. The figure's
        // idle pose is looked up even if the recipe has an angle, so it must exist.
        var text = new StringBuilder(plan)
            .Replace("{motions}", string.Join(' ', who.Motions.Select(static folder => $"characters/{folder}")))
            .Replace("{size}", who.Size.ToString(CultureInfo.InvariantCulture))
            .Replace("{weapon}", who.WeaponWorn ? "" : $"lean {who.WeaponAngle.GetValueOrDefault("idle", figure.Poses["idle"].WeaponOnScreen)}");

        text.Append("    skin default\n");
        // Parts that are null are dropped, and a slot left with none gets no line.
        foreach (var (slot, worn) in Outfit(who))
            if (worn.OfType<string>().ToArray() is { Length: > 0 } names)
                text.Append($"        {slot}  {string.Join(' ', names.Select(name => $"{parts}/{name}"))}\n");
        // Each mood needs a drawing for face and brow; if one has none, the whole skeleton fails.
        foreach (var mood in figure.Expressions)
        {
            text.Append($"        face  {Moods.Labels(mood)} {Painted(who.FacesFor(mood))}\n");
            text.Append($"        brow  {Moods.Labels(mood)} {Painted(who.BrowsFor(mood))}\n");
        }

        // Stays empty on purpose of contrast: only EffectOn gets the aura line.
        text.Append("    skin EffectOff\n");
        text.Append("    skin EffectOn\n");
        // The recipe's gem colour goes before the figure's, which must exist in either case
        // because it is looked up first.
        var glow = who.Colours.GetValueOrDefault("gem", figure.KeyColours["gem"]);
        text.Append($"        aura  fx_evolved at 0 -230 {glow} 70%  fx_evolved_lights at 0 -230\n");
        return text.ToString();

        // Takes the first drawing that has a sprite, so the order of the candidates is the order
        // of preference. If only the second of two exists, it is used; if none does, the error
        // names the last.
        string Painted(IEnumerable<string> drawings) =>
            drawings.Select(name => $"{parts}/{name}").FirstOrDefault(name => sprites.Find(name) != null) ?? throw new InvalidDataException($"{who.Name} has no picture {drawings.Last()}.");
    }

    /// <summary>
    /// Left and right limbs share one drawing each. The weapon's slot depends on whether it is
    /// worn, matching the lean that Write leaves out.
    /// </summary>
    private static (string Slot, string?[] Worn)[] Outfit(CharacterRecipe who) =>
    [
        ("behind", [.. who.Behind]),
        ("hair_back", [Mirrored(who.HairBack, who.HairBackMirrored)]),
        ("back", [.. who.Back]),
        ("elbow_l", [who.ArmLower]),
        ("arm_l", [who.ArmUpper]),
        ("leg_l", [who.Leg]),
        ("leg_r", [who.Leg]),
        ("torso", [who.Torso]),
        (who.WeaponWorn ? "worn" : "weapon", [who.Weapon]),
        ("elbow_r", [who.ArmLower]),
        ("arm_r", [who.ArmUpper]),
        ("neck", [.. who.Neck]),
        ("head", [who.Head]),
        ("marks", [.. who.Marks]),
        ("hair_front", [Mirrored(who.HairFront, who.HairFrontMirrored)]),
        ("top", [.. who.Top]),
    ];

    /// <summary>
    /// With the flag off, a missing part stays null, and Write then skips it.
    /// </summary>
    private static string? Mirrored(string? part, bool isMirrored) => isMirrored ? $"{part} mirrored" : part;
}
