using System.Collections;
using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// Builds the original of a prefab from its file. First all objects and components are made, so that each can be referred
/// to from anywhere in the file; then their fields are filled in the order of the lines.
/// </summary>
internal sealed class PrefabBuilder
{
    private readonly SceneObject _root;
    private readonly HashSet<SpritePage> _pages;
    private readonly References _references;
    private readonly ValueReader _values;
    private readonly List<Piece> _pieces = [];

    private PrefabBuilder(string name, SourceLine first, HashSet<SpritePage> pages)
    {
        _pages = pages;
        _root = MakeRoot(name, first);
        _references = new References(_root, pages);
        _values = new ValueReader(_references);
    }

    /// <summary>Hands over the original as soon as its objects exist, before their fields are filled.</summary>
    public static void Build(string name, SourceLine first, HashSet<SpritePage> pages, Action<SceneObject> made)
    {
        var builder = new PrefabBuilder(name, first, pages);
        made(builder._root);
        foreach (var piece in builder._pieces)
            builder.Fill(piece);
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
        if (element == null && words.Is(TokenKind.Word) && !IsSetting(words.Peek.Text))
            piece.Scope = AddComponent(root, words);
        Grow(piece, words);
        return root;
    }

    /// <summary>Makes what the rest of a line and the lines below it ask for.</summary>
    private void Grow(Piece piece, Cursor words)
    {
        _pieces.Add(piece);
        piece.Add(new Cursor(words.Line, words.At) { ReachesBelow = false }, piece.Scope);
        GrowComponents(piece, words);
        foreach (var line in words.Line.Below)
            GrowLine(piece, line);
    }

    private void GrowLine(Piece piece, SourceLine line)
    {
        var words = new Cursor(line);
        if (words.Is(TokenKind.Arrow) || words.Is(TokenKind.Text))
        {
            piece.Add(new Cursor(line), null);
            return;
        }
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
            Grow(new Piece(included, ElementKind.Of(included)) { IsIncluded = true }, words);
        else
            piece.Add(new Cursor(line), null);
    }

    private void GrowElement(SceneObject parent, ElementKind kind, Cursor words)
    {
        var name = ReadName(words) ?? kind.Name;
        var made = new SceneObject(name, parent, withRectangle: kind.IsCanvas || !kind.IsInWorld && parent.IsOnCanvas);
        Grow(MakePiece(made, kind), words);
    }

    private static Piece MakePiece(SceneObject made, ElementKind kind)
    {
        foreach (var type in kind.Components)
            made.Attach((Component)Activator.CreateInstance(TypeNames.InUse(type))!);
        if (made is { Rectangle: not null, DrawingUnitAround: < 1 } && made.Get<Canvas>() is { } canvas)
            (made.Scale, canvas.Mode) = (new Vector2(made.DrawingUnitAround), CanvasMode.World);
        return new Piece(made, kind) { StretchesByItself = !kind.Components.Any(static x => x.IsAssignableTo(typeof(IOwnSize))) };
    }

    private SceneObject Include(Cursor words, string? name, SceneObject parent)
    {
        var word = words.Peek;
        var path = words.Word("the path of a prefab");
        var prefab = Resources.FindPrefab(path)
            ?? throw words.Line.Fail(word, $"There is no prefab '{path}'.{Nearest.Advice(path, Resources.Names(typeof(Prefab)))}");
        if (prefab.IsBeingRead)
            throw words.Line.Fail(word, $"'{path}' cannot be a part of itself.");
        var made = Copier.CopyTree(prefab.Original, parent);
        prefab.AddPagesTo(_pages);
        made.Name = name ?? ReadName(words) ?? prefab.Name;
        Grow(new Piece(made, ElementKind.Of(made)) { IsIncluded = true }, words);
        return made;
    }

    /// <summary>Nothing where the line goes on with a setting.</summary>
    private static string? ReadName(Cursor words)
    {
        if (!words.Is(TokenKind.Word) || IsSetting(words.Peek.Text))
            return null;
        return words.IsWord("none") ? throw words.Fail("No object can be called 'none': as a value this means that there is none.") : words.Next().Text;
    }

    private static bool IsSetting(string word) => word == "with" || Array.IndexOf(PlaceReader.Words, word) >= 0;

    /// <summary>Components that are named behind an object on its own line.</summary>
    private static void GrowComponents(Piece piece, Cursor words)
    {
        while (!words.IsAtEnd)
        {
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

    private static SceneObject? FindIncluded(SceneObject x, string name) => x.Child(name) ?? x.Somewhere(name);

    private void Fill(Piece piece)
    {
        _references.Owner = piece.Object;
        foreach (var (words, scope) in piece.Settings)
            while (!words.IsAtEnd && !words.IsWord("with"))
                Set(piece, scope, words);
    }

    private void Set(Piece piece, Component? scope, Cursor words)
    {
        if (words.Is(TokenKind.Arrow))
        {
            words.Next();
            FillOwner(piece.Object, words);
            return;
        }
        var name = words.IsWord("font") ? piece.Kind.Font ?? "font" : words.Peek.Text;
        if (words.Is(TokenKind.Word) && FindMember(piece.Object, scope, name) is var (component, member) && (scope == component || !IsSetting(name)))
        {
            words.Next();
            FillMember(component, member, words);
        }
        else if (!piece.Place.Take(words))
            SetUnnamed(piece, words);
    }

    /// <summary>A value whose meaning is plain without a name, such as the sprite of an image.</summary>
    private void SetUnnamed(Piece piece, Cursor words)
    {
        var word = words.Peek;
        var beginsLine = words.At == 0 && word.Kind == TokenKind.Word;
        if (!beginsLine && piece.Kind.Taker(word) is { } name && FindMember(piece.Object, null, name) is var (component, member))
        {
            try { FillMember(component, member, words); }
            catch (NotationException error) when (word.Kind == TokenKind.Word && Nearest.Find(word.Text, Settings(piece.Object)) is { } near)
            {
                throw words.Line.Fail(word, $"{error.Advice} Or was it meant to be the field '{near}'?");
            }
            return;
        }
        if (word.Kind == TokenKind.Number)
            throw words.Fail($"What does the number {word.Text} mean?{(piece.Kind.Font != null ? $" The size of letters is written 'font {word.Text}'." : "")}");
        throw words.Fail($"'{piece.Object.Name}' has no field{(beginsLine ? " or object" : "")} '{word.Text}'.{Nearest.Advice(word.Text, Settings(piece.Object))}");
    }

    private static IEnumerable<string> Settings(SceneObject x) =>
        x.Components.SelectMany(static x => TypeMembers.Of(x.GetType()).Names).Concat(ElementKind.Names).Concat(PlaceReader.Words).Concat(x.WithAllBelow().Skip(1).Select(static x => x.Name));

    private static (Component, Member)? FindMember(SceneObject x, Component? scope, string name)
    {
        if (scope != null)
            return TypeMembers.Of(scope.GetType()).Find(name) is { } own ? (scope, own) : null;
        foreach (var component in x.Components)
            if (TypeMembers.Of(component.GetType()).Find(name) is { } member)
                return (component, member);
        return null;
    }

    private void FillMember(Component component, Member member, Cursor words)
    {
        if (member.Type.IsAssignableTo(typeof(SignalBase)))
            Bind((SignalBase)member.Get(component)!, words);
        else
            _values.Fill(component, member, words);
        Remember(component, member);
    }

    private static void Remember(Component component, Member member)
    {
        if (!component.Filled.Contains(member))
            component.Filled = [.. component.Filled, member];
    }

    /// <summary>"OnOk" or "Footer.OnHome", and perhaps the constant that it is called with.</summary>
    private void Bind(SignalBase signal, Cursor words)
    {
        var word = words.Expect(TokenKind.Word, "the name of a method");
        if (word.Text == "none")
        {
            signal.Bindings?.Clear();
            return;
        }
        var dot = word.Text.LastIndexOf('.');
        var (type, name) = dot < 0 ? (null, word.Text) : (word.Text[..dot], word.Text[(dot + 1)..]);
        foreach (var target in Reachable(_references.Owner!))
        {
            if (type != null && target.GetType().Name != type || TypeMembers.Of(target.GetType()).Method(name) is not { } method)
                continue;
            var takes = method.GetParameters();
            var hasConstant = takes.Length == 1 && !words.IsAtEnd && (words.Peek.Kind != TokenKind.Word || takes[0].ParameterType.IsEnum);
            signal.Bind(new Binding(target, method, hasConstant ? _values.Read(takes[0].ParameterType, words) : null));
            return;
        }
        var known = Reachable(_references.Owner!).SelectMany(static x => TypeMembers.Of(x.GetType()).Methods());
        throw words.Line.Fail(word, $"No component here has a method '{word.Text}'.{Nearest.Advice(name, known)}");
    }

    /// <summary>The components of an object, of those above it, and then of all others of the file.</summary>
    private IEnumerable<Component> Reachable(SceneObject from)
    {
        for (var at = from; at != Shelf.Top; at = at.Parent!)
            foreach (var component in at.Components)
                yield return component;
        foreach (var x in _root.WithAllBelow())
            foreach (var component in x.Components)
                yield return component;
    }

    /// <summary>Puts an object, or its component, into a field of a component above it: "_title", "Footer._buttons", "_toggles.Wind".</summary>
    private void FillOwner(SceneObject x, Cursor words)
    {
        var word = words.Expect(TokenKind.Word, "the field of an owner that this fills");
        var path = word.Text.Split('.');
        for (var at = x.Parent!; at != Shelf.Top; at = at.Parent!)
            foreach (var owner in at.Components)
            {
                var skipped = path.Length > 1 && owner.GetType().Name == path[0] ? 1 : 0;
                if (TypeMembers.Of(owner.GetType()).Find(path[skipped]) is not { } member)
                    continue;
                Put(x, owner, member, path.AsSpan(skipped + 1), words.Line, word);
                Remember(owner, member);
                return;
            }
        var known = Above(x).SelectMany(static x => TypeMembers.Of(x.GetType()).Names);
        throw words.Line.Fail(word, $"Nothing above '{x.Name}' has a field '{word.Text}'.{Nearest.Advice(word.Text, known)}");
    }

    private static IEnumerable<Component> Above(SceneObject x)
    {
        for (var at = x.Parent!; at != Shelf.Top; at = at.Parent!)
            foreach (var component in at.Components)
                yield return component;
    }

    private static void Put(SceneObject x, object owner, Member member, ReadOnlySpan<string> path, SourceLine line, Token word)
    {
        if (path.Length > 0)
        {
            var record = member.Get(owner) ?? Records.Make(member.Type);
            var inner = TypeMembers.Of(record.GetType()).Find(path[0])
                ?? throw line.Fail(word, $"{member.Type.Name} has no field '{path[0]}'.{Nearest.Advice(path[0], TypeMembers.Of(record.GetType()).Names)}");
            Put(x, record, inner, path[1..], line, word);
            member.Set(owner, record);
            return;
        }
        var item = ValueReader.ItemType(member.Type);
        var part = References.PartOf(x, item ?? member.Type)
            ?? throw line.Fail(word, $"{member} takes a {(item ?? member.Type).Name}, and '{x.Name}' has none.");
        if (item == null)
            member.Set(owner, part);
        else if (!member.CanBeSet)
            ((IList)member.Get(owner)!).Add(part);
        else
            member.Set(owner, ValueReader.MakeList(member.Type, item, [.. ((IEnumerable?)member.Get(owner) ?? Array.Empty<object>()).Cast<object?>(), part]));
    }

    /// <summary>An object of the file with the lines that fill its fields.</summary>
    private sealed class Piece(SceneObject target, ElementKind kind)
    {
        public SceneObject Object { get; } = target;

        public ElementKind Kind { get; } = kind;

        public PlaceReader Place { get; } = new(target);

        /// <summary>The component that the words right behind the object are about.</summary>
        public Component? Scope { get; set; }

        /// <summary>Comes from another prefab: names of objects below it may begin a line.</summary>
        public bool IsIncluded { get; init; }

        public bool StretchesByItself { get; init; }

        public List<(Cursor Words, Component? Scope)> Settings { get; } = [];

        /// <summary>Sizes of parents may follow from those of their children, which are therefore settled first.</summary>
        public void Settle() => Place.Apply(StretchesByItself, Settings[0].Words.Line);

        public void Add(Cursor words, Component? scope) => Settings.Add((words, scope));
    }
}
