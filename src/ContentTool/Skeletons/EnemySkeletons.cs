/*
 * Turns an enemy's recipe into the text of its skeleton. Write checks the parents, measures the
 * sprites to place the outer bones, then appends bones, slots and the default skin to one
 * StringBuilder. AddBones follows the tree of parents. A missing parent or sprite ends the work
 * with an InvalidDataException.
 */
using System.Globalization;
using System.Text;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>Writes the skeletons of enemies: a bone and a slot for each part of the drawing.</summary>
internal sealed class EnemySkeletons(SpriteStore sprites)
{
    /// <summary>Enemies that stand turn and grow round their feet, all others round their middle.</summary>
    private const string Standing = "standing";

    public string Write(string code, EnemyRecipe who)
    {
        // With no loose part, FirstOrDefault gives an empty pair whose Key is null, so the pattern
        // fails. AddBones reaches children only through their parent, so a loose part would get a
        // slot but no bone.
        if (who.Parts.FirstOrDefault(part => part.Value.Parent is { } parent && !who.Parts.ContainsKey(parent)) is { Key: { } loose, Value.Parent: { } missing })
            throw new InvalidDataException($"'{loose}' hangs on '{missing}', which is no part.{Nearest.Advice(missing, who.Parts.Keys)}");
        var parts = who.Parts.Keys.Where(static part => EnemyRecipe.FaceOf(part) == null).ToArray();
        var (middle, feet) = Measure(parts.Select(part => $"{code}/{part}"));
        var text = new StringBuilder("skeleton\n    motions");
        foreach (var folder in who.Motions)
            text.Append(" enemies/").Append(folder);
        text.Append($" enemies\n    bone whole  at 0 {Number(middle)}\n        bone root  at 0 {Number(who.Motions.Contains(Standing) ? feet : middle)}\n");
        AddBones(null, "            ");

        text.Append("    slot face on root\n");
        foreach (var part in parts)
            text.Append($"    slot {part} on {part} with face\n");
        text.Append("    skin default\n");
        // Faces for which PartFor picks the same part share one line, with the labels of all of
        // them before it.
        foreach (var part in parts)
            foreach (var same in EnemyRecipe.Faces.GroupBy(face => who.PartFor(part, face)))
                text.Append($"        {part}  {string.Join(' ', same.Select(Moods.Labels))} {code}/{same.Key}\n");
        return text.ToString();

        // Null picks the parts without a parent; each deeper call indents four spaces more.
        void AddBones(string? parent, string indent)
        {
            foreach (var part in parts.Where(part => who.Parts[part].Parent == parent))
            {
                var bone = who.Parts[part];
                text.Append($"{indent}bone {part}  at {Number(bone.Pivot[0])} {Number(bone.Pivot[1])}  share {Number(bone.Share)}\n");
                AddBones(part, indent + "    ");
            }
        }
    }

    /// <summary>Height of the middle and of the lowest point, y down.</summary>
    private (float Middle, float Feet) Measure(IEnumerable<string> parts)
    {
        // Needs at least one part, since Aggregate without a seed throws on an empty sequence.
        var seen = parts.Select(part => FigurePart.Measure(sprites.Find(part) ?? throw new InvalidDataException($"There is no sprite {part}."))).Aggregate(static (a, b) => a.Joined(b));
        return (-seen.Middle.Y, -seen.Min.Y);
    }

    private static string Number(float x) => x.ToString("0.#", CultureInfo.InvariantCulture);
}
