/*
 * Turns the notation of one skeleton into a Skeleton, or throws a NotationException that points at
 * the offending word. The lines below 'skeleton' are read once, from top to bottom, into the lists
 * of a reader that serves a single text. Names become indices into those lists, so a bone has to
 * stand above the slots on it, and a slot above the skins that fill it. Bones nest by indentation
 * and are read recursively; a skin's lines become attachments made of sprite parts.
 */
namespace Orvel.Engine;

/// <summary>Reads the file of a skeleton. Points are those of the drawings, from the figure's origin, and angles run clockwise.</summary>
internal sealed class SkeletonReader
{
    private readonly List<Bone> _bones = [];
    private readonly List<Slot> _slots = [];
    private readonly List<(string Name, List<Attachment>[] Attachments)> _skins = [];
    private readonly List<string> _motionFolders = [];

    public static Skeleton Read(string name, string file, string text)
    {
        var lines = SourceReader.Read(file, text);
        if (lines.Count != 1 || lines[0].First.Text != "skeleton")
            throw new NotationException(file, lines.Count > 1 ? lines[1].Number : 1, 1, "A skeleton begins with 'skeleton'; all else stands indented below.");
        return new SkeletonReader().Read(name, lines[0]);
    }

    private Skeleton Read(string name, SourceLine top)
    {
        foreach (var line in top.Below)
            ReadLine(line);
        // Skins keep the order of the text, so the default one has to be written before the
        // others.
        if (_bones.Count == 0 || _skins.Count == 0 || _skins[0].Name != Skeleton.DefaultSkin)
            throw top.Fail(top.First, "A skeleton needs a 'bone', a 'slot' that hangs on it, and 'skin default' with what the slot shows.");
        return new Skeleton
        {
            Name = name,
            Bones = [.. _bones],
            Slots = [.. _slots],
            Skins = [.. _skins.Select(static x => new Skin(x.Name, Array.ConvertAll(x.Attachments, static x => x.ToArray())))],
            MotionFolders = [.. _motionFolders],
        };
    }

    private void ReadLine(SourceLine line)
    {
        var words = new Cursor(line);
        switch (words.Expect(TokenKind.Word, "'motions', 'bone', 'slot' or 'skin'").Text)
        {
            case "motions":
                while (!words.IsAtEnd)
                    _motionFolders.Add(words.Word("the folder of motions"));
                break;
            case "bone":
                ReadBone(words, parent: -1);
                break;
            case "slot":
                ReadSlot(words);
                break;
            case "skin":
                ReadSkin(words);
                break;
            case var other:
                throw line.Fail(line.First, $"A skeleton has no '{other}'.{Nearest.Advice(other, ["motions", "bone", "slot", "skin"])}");
        }
    }

    /// <summary>
    /// A parent of -1 marks the root, whose word 'bone' ReadLine has already taken; below it each
    /// line still begins with that word. A bone is added before those it carries, so a parent's
    /// index is lower than its children's.
    /// </summary>
    private void ReadBone(Cursor words, int parent)
    {
        if (parent >= 0 && !words.Take("bone"))
            throw words.Fail($"Below a bone stand the bones that it carries, not {words.Peek}.");
        if (parent < 0 && _bones.Count > 0)
            throw words.Fail($"All bones stand below the first one, '{_bones[0].Name}'.");
        var name = words.Word("the name of the bone");
        var placement = new PartPlacement();
        float looseness = 0, share = 1;
        float? lean = null;
        // The words may come in any order, and a repeated 'loose', 'share' or 'lean' replaces the
        // earlier one.
        while (!words.IsAtEnd)
            if (words.Take("loose"))
                looseness = words.NumberOr(1);
            else if (words.Take("share"))
                share = words.Number("how much of its motions the bone follows");
            else if (words.Take("lean"))
                lean = words.Number("degrees clockwise, as they are seen");
            else if (!placement.Take(words))
                throw words.Fail($"A bone has no {words.Peek}.{Nearest.Advice(words.Peek.Text, [.. PartPlacement.Words, "lean", "loose", "share"])}");
        var index = _bones.Count;
        _bones.Add(new Bone(name, parent, placement.Point)
        {
            Angle = lean == null ? placement.Angle : -lean.Value - AngleOf(parent),
            Scale = placement.Scale,
            IsMirrored = placement.IsMirrored,
            Looseness = looseness,
            Share = share,
        });
        // The children come after the bone is in the list, because their 'lean' looks up its angle
        // by index.
        foreach (var line in words.Line.Below)
            ReadBone(new Cursor(line), index);
    }

    /// <summary>The angle that a bone has in the figure, by itself and by those that carry it.</summary>
    private float AngleOf(int bone) => bone < 0 ? 0 : _bones[bone].Angle + AngleOf(_bones[bone].Parent);

    private void ReadSlot(Cursor words)
    {
        var name = words.Word("the name of the slot");
        if (!words.Take("on"))
            throw words.Fail($"Say which bone carries the slot: 'slot {name} on {(_bones.Count > 0 ? _bones[0].Name : "BONE")}'.");
        var bone = Find(words, "bone", _bones, static x => x.Name);
        // The slot itself is not in the list yet, so its leader is one from a line above.
        var leader = words.Take("with") ? Find(words, "slot", _slots, static x => x.Name) : -1;
        words.End();
        _slots.Add(new Slot(name, bone, leader));
    }

    private void ReadSkin(Cursor words)
    {
        // One list for each slot read so far, at the slot's own index; it stays empty where the
        // skin says nothing. Each slot needs a list of its own, since attachments are added to
        // them separately.
        var attachments = Enumerable.Range(0, _slots.Count).Select(static _ => new List<Attachment>()).ToArray();
        _skins.Add((words.Word("the name of the skin"), attachments));
        words.End();
        foreach (var line in words.Line.Below)
        {
            var below = new Cursor(line);
            var slot = Find(below, "slot", _slots, static x => x.Name);
            // Several lines for the same slot add up in the order of the text, which decides the
            // attachment that is shown first.
            attachments[slot].AddRange(ReadAttachment(below, _slots[slot]));
        }
    }

    /// <summary>"10100100/face_joy" is called face_joy, unless names with a colon stand before it.</summary>
    private IEnumerable<Attachment> ReadAttachment(Cursor words, Slot slot)
    {
        // Several labels give several attachments with the same parts. A label with nothing after
        // it gives an attachment without parts, which shows nothing.
        var names = new List<string>();
        while (words.Is(TokenKind.Label))
            names.Add(words.Next().Text);
        // The name is peeked at before the loop below takes the words of the first part.
        if (names.Count == 0)
            names.Add(PartName(words.Peek.Text));
        var parts = new List<FigurePart>();
        while (!words.IsAtEnd)
            parts.Add(ReadPart(words, slot));
        return names.Select(name => new Attachment(name, [.. parts]));
    }

    private FigurePart ReadPart(Cursor words, Slot slot)
    {
        var word = words.Peek;
        var name = words.Word("the name of a sprite");
        var sprite = Resources.Sprites.Find(name)
            ?? throw words.Line.Fail(word, $"There is no sprite '{name}'.{Nearest.Advice(name, Resources.Sprites.Sprites.Select(static x => x.Name))}");
        var placement = new PartPlacement();
        // The order is fixed: placement words, then a colour, then a number for the alpha. The
        // first word that fits none of these begins the next part.
        while (placement.Take(words)) { }
        var color = Color.White;
        if (words.Is(TokenKind.Color))
            color = Color.Parse(words.Next().Text);
        if (words.Is(TokenKind.Number))
            color = color.WithAlpha(words.Next().Number);
        // A part goes to the first bone above this line that is named like the last piece of its
        // sprite's path, otherwise to the bone of the slot.
        var own = _bones.FindIndex(x => x.Name == PartName(name));
        return new FigurePart(sprite, own >= 0 ? own : slot.Bone, placement.Space, color);
    }

    /// <summary>
    /// Without a slash LastIndexOf gives -1, so the cut begins at 0 and the whole name stays.
    /// </summary>
    private static string PartName(string sprite) => sprite[(sprite.LastIndexOf('/') + 1)..];

    private static int Find<T>(Cursor words, string kind, List<T> known, Func<T, string> nameOf)
    {
        // Kept before the word is taken, so that an error points at the name itself. Where a name
        // occurs twice, the first one is found.
        var word = words.Peek;
        var name = words.Word($"the name of a {kind}");
        var found = known.FindIndex(x => nameOf(x) == name);
        return found >= 0 ? found : throw words.Line.Fail(word, $"There is no {kind} '{name}' above this line.{Nearest.Advice(name, known.Select(nameOf))}");
    }
}
