/*
 * Grows a tree of scene objects from the lines of a file and notes, as cursors in pieces, where
 * the text of their fields stands. The constructor does all of this through MakeRoot; Grow,
 * GrowLine, GrowElement and Include call one another for what is nested. Build then hands over the
 * root, lets a PrefabFiller go through the pieces in the order they were noted, and settles them
 * from last to first. Grow notes a piece before it enters the lines below, so a parent is filled
 * before its children and settled after them.
 */
using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// Builds the original of a prefab from its file. First all objects and components are made, so that each can be referred
/// to from anywhere in the file; then their fields are filled in the order of the lines.
/// </summary>
internal sealed class PrefabBuilder
{
    private readonly SceneObject _root;
    private readonly List<PrefabPiece> _pieces = [];

    private PrefabBuilder(string name, SourceLine first) => _root = MakeRoot(name, first);

    /// <summary>Hands over the original as soon as its objects exist, before their fields are filled.</summary>
    public static void Build(string name, SourceLine first, Action<SceneObject> made)
    {
        var builder = new PrefabBuilder(name, first);
        // Prefab.Read stores the root here and ends IsBeingRead, so a field that asks for this
        // prefab's own original gets it and starts no second reading.
        made(builder._root);
        var filler = new PrefabFiller(builder._root);
        builder._pieces.ForEach(filler.Fill);
        for (var i = builder._pieces.Count - 1; i >= 0; i--)
            builder._pieces[i].Settle();
    }

    private SceneObject MakeRoot(string name, SourceLine first)
    {
        var words = new Cursor(first);
        var kind = words.Word("'prefab', 'world' or 'use'");
        if (kind == "use")
            return Include(words, name, Shelf.Top);
        if (kind is not ("prefab" or "world"))
            throw first.Fail(first.First, $"A prefab begins with 'prefab' (on a canvas), 'world' or 'use', not with '{kind}'.");
        var root = new SceneObject(name, Shelf.Top, withRectangle: kind == "prefab");
        var element = words.Is(TokenKind.Word) ? ElementKind.Named(words.Peek.Text) : null;
        if (element != null)
            words.Next();
        var piece = MakePiece(root, element ?? ElementKind.Named("box")!);
        // A word that is neither an element nor a setting names a component, and the rest of this
        // line is noted with that component as its scope.
        if (element == null && words.Is(TokenKind.Word) && !IsSetting(words.Peek.Text))
            piece.Scope = AddComponent(root, words);
        Grow(piece, words);
        return root;
    }

    /// <summary>Makes what the rest of a line and the lines below it ask for.</summary>
    private void Grow(PrefabPiece piece, Cursor words)
    {
        _pieces.Add(piece);
        // A separate cursor is noted because GrowComponents moves words on to the end; it covers
        // only this line, as GrowLine sorts the lines below.
        piece.Add(new Cursor(words.Line, words.At) { ReachesBelow = false }, piece.Scope);
        GrowComponents(piece, words);
        foreach (var line in words.Line.Below)
            GrowLine(piece, line);
    }

    private void GrowLine(PrefabPiece piece, SourceLine line)
    {
        var words = new Cursor(line);
        if (words.Is(TokenKind.Arrow) || words.Is(TokenKind.Text))
        {
            piece.Add(new Cursor(line), null);
            return;
        }
        // Element words are tested before the names of included children, so 'image' makes a new
        // image even where the included prefab has a child of that name.
        var first = words.Expect(TokenKind.Word, "an element, a field or the name of an object").Text;
        if (first == "with")
        {
            var component = AddComponent(piece.Object, words);
            piece.Add(new Cursor(line, words.At) { ReachesBelow = false }, component);
            GrowComponents(piece, words);
            foreach (var below in line.Below)
                piece.Add(new Cursor(below), component);
        }
        else if (first == "use")
            Include(words, null, piece.Object);
        else if (ElementKind.Named(first) is { } kind)
            GrowElement(piece.Object, kind, words);
        else if (piece.IsIncluded && FindIncluded(piece.Object, first) is { } included)
            Grow(new PrefabPiece(included, ElementKind.Of(included)) { IsIncluded = true }, words);
        else
            piece.Add(new Cursor(line), null);
    }

    private void GrowElement(SceneObject parent, ElementKind kind, Cursor words)
    {
        var name = ReadName(words) ?? kind.Name;
        // Away from a canvas an 'image' gets no rectangle but a 'canvas' does; 'object' gets none
        // anywhere.
        var made = new SceneObject(name, parent, withRectangle: kind.IsCanvas || !kind.IsInWorld && parent.IsOnCanvas);
        Grow(MakePiece(made, kind), words);
    }

    private static PrefabPiece MakePiece(SceneObject made, ElementKind kind)
    {
        foreach (var type in kind.Components)
            made.Attach((Component)Activator.CreateInstance(TypeNames.InUse(type))!);
        if (made is { Rectangle: not null, DrawingUnitAround: < 1 } && made.Get<Canvas>() is { } canvas)
            (made.Scale, canvas.Mode) = (new Vector2(made.DrawingUnitAround), CanvasMode.World);
        return new PrefabPiece(made, kind) { StretchesByItself = !kind.Components.Any(static x => x.IsAssignableTo(typeof(IOwnSize))) };
    }

    private SceneObject Include(Cursor words, string? name, SceneObject parent)
    {
        var word = words.Peek;
        var path = words.Word("the path of a prefab");
        var prefab = Resources.FindPrefab(path)
            ?? throw words.Line.Fail(word, $"There is no prefab '{path}'.{Nearest.Advice(path, Resources.Names(typeof(Prefab)))}");
        // This must come before Original is read: if A uses B and B uses A, the original of A does
        // not exist yet, and asking for it would read A again without end.
        if (prefab.IsBeingRead)
            throw words.Line.Fail(word, $"'{path}' cannot be a part of itself.");
        var made = Copier.CopyTree(prefab.Original, parent);
        // A root that begins with 'use' has its name from the prefab, so ReadName takes no word
        // from the line there.
        made.Name = name ?? ReadName(words) ?? prefab.Name;
        Grow(new PrefabPiece(made, ElementKind.Of(made)) { IsIncluded = true }, words);
        return made;
    }

    /// <summary>Nothing where the line goes on with a setting.</summary>
    private static string? ReadName(Cursor words)
    {
        if (!words.Is(TokenKind.Word) || IsSetting(words.Peek.Text))
            return null;
        return words.IsWord("none") ? throw words.Fail("No object can be called 'none': as a value this means that there is none.") : words.Next().Text;
    }

    /// <summary>
    /// These words cannot be names in a file: in 'image top 10' the word 'top' begins a place, and
    /// the object is called 'image'.
    /// </summary>
    private static bool IsSetting(string word) => word == "with" || PlaceReader.Knows(word);

    /// <summary>Components that are named behind an object on its own line.</summary>
    private static void GrowComponents(PrefabPiece piece, Cursor words)
    {
        while (!words.IsAtEnd)
        {
            // Tokens before the next 'with' are only skipped here; a cursor noted before this call
            // still stands in front of them for the filling of the fields.
            if (words.Next() is not { Kind: TokenKind.Word, Text: "with" })
                continue;
            var component = AddComponent(piece.Object, words);
            piece.Add(new Cursor(words.Line, words.At) { ReachesBelow = false }, component);
        }
    }

    private static Component AddComponent(SceneObject target, Cursor words)
    {
        var word = words.Expect(TokenKind.Word, "the name of a component");
        var type = TypeNames.FindComponent(word.Text)
            ?? throw words.Line.Fail(word, $"There is no component '{word.Text}'.{Nearest.Advice(word.Text, TypeNames.Components())}");
        var component = (Component)Activator.CreateInstance(type, nonPublic: true)!;
        target.Attach(component);
        return component;
    }

    /// <summary>
    /// A direct child is preferred to a deeper one of the same name.
    /// </summary>
    private static SceneObject? FindIncluded(SceneObject x, string name) => x.Child(name) ?? x.Somewhere(name);
}
