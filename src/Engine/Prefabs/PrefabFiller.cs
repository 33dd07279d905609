/*
 * Turns the words of a prefab's lines into values on components. Fill makes the piece's object the
 * owner from which names are looked up, then Set works through each line, one setting per call.
 * Set tries an arrow to an owner's field, a member with the word's name, a word of placement, and
 * last a value without a name. All steps share one cursor, so each must leave the words it doesn't
 * use.
 */
using System.Collections;

namespace Orvel.Engine;

/// <summary>Fills the fields of a prefab's components, in the order of the lines.</summary>
internal sealed class PrefabFiller
{
    private readonly SceneObject _root;
    private readonly References _references;
    private readonly ValueReader _values;

    public PrefabFiller(SceneObject root)
    {
        _root = root;
        _references = new References(root);
        _values = new ValueReader(_references);
    }

    public void Fill(PrefabPiece piece)
    {
        // Has to come before the loop: 'self', names and the methods for signals are searched from
        // Owner, which would still be the previous piece's object.
        _references.Owner = piece.Object;
        foreach (var (words, scope) in piece.Settings)
            while (!words.IsAtEnd && !words.IsWord("with"))
                Set(piece, scope, words);
    }

    private void Set(PrefabPiece piece, Component? scope, Cursor words)
    {
        if (words.Is(TokenKind.Arrow))
        {
            words.Next();
            FillOwner(piece.Object, words);
            return;
        }
        var name = words.IsWord("font") ? piece.Kind.Font ?? "font" : words.Peek.Text;
        // The pattern doesn't match null, so a member must have been found. A name that placement
        // knows too goes to the component only on a line scoped to it; without a scope the
        // comparison fails and the placement reader gets the word.
        if (words.Is(TokenKind.Word) && FindMember(piece.Object, scope, name) is var (component, member) && (scope == component || !PlaceReader.Knows(name)))
        {
            words.Next();
            FillMember(component, member, words);
        }
        else if (!piece.Place.Take(words))
            SetUnnamed(piece, words);
    }

    /// <summary>A value whose meaning is plain without a name, such as the sprite of an image.</summary>
    private void SetUnnamed(PrefabPiece piece, Cursor words)
    {
        var word = words.Peek;
        // A word that opens a line is not tried as a bare value and goes on to the error below; a
        // number there is tried.
        var beginsLine = words.At == 0 && word.Kind == TokenKind.Word;
        if (!beginsLine && piece.Kind.Taker(word) is { } name && FindMember(piece.Object, null, name) is var (component, member))
        {
            // The word may be a misspelled setting. If it resembles a setting or a color, the
            // error is thrown again with that hint; otherwise the filter is false and the first
            // error passes on unchanged.
            try { FillMember(component, member, words); }
            catch (NotationException error) when (word.Kind == TokenKind.Word && Nearest.Find(word.Text, Settings(piece.Object).Concat(ColorNames.All)) is { } near)
            {
                throw words.Line.Fail(word, $"{error.Advice} Or was it meant to be '{near}'?");
            }
            return;
        }
        if (word.Kind == TokenKind.Number)
            throw words.Fail($"What does the number {word.Text} mean?{(piece.Kind.Font != null ? $" The size of letters is written 'font {word.Text}'." : "")}");
        throw words.Fail($"'{piece.Object.Name}' has no field{(beginsLine ? " or object" : "")} '{word.Text}'.{Nearest.Advice(word.Text, Settings(piece.Object))}");
    }

    private static IEnumerable<string> Settings(SceneObject x) =>
        x.Components.SelectMany(static x => TypeMembers.Of(x.GetType()).Names).Concat(ElementKind.Names).Concat(PlaceReader.Words).Concat(x.WithAllBelow().Skip(1).Select(static x => x.Name));

    /// <summary>
    /// With a scope, a miss does not fall back to the other components. Without one, the first
    /// component that has the name wins.
    /// </summary>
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
        // A signal isn't replaced: the method is added to the one that the component already
        // holds, which therefore must not be null.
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
            if (TypeMembers.FaultOf(method) is { } fault)
                throw words.Line.Fail(word, fault);
            var takes = method.GetParameters();
            // A word behind the method belongs to the next setting, unless the parameter is an
            // enum, whose values are words. So for a method that takes a number, 'OnPick 3' passes
            // 3, while in 'OnPick color' the word 'color' is left for Set.
            var hasConstant = takes.Length == 1 && !words.IsAtEnd && (words.Peek.Kind != TokenKind.Word || takes[0].ParameterType.IsEnum);
            signal.Bind(new Binding(target, method, hasConstant ? _values.Read(takes[0].ParameterType, words) : null));
            return;
        }
        var known = Reachable(_references.Owner!).SelectMany(static x => TypeMembers.Of(x.GetType()).Methods()).Select(static x => x.Name);
        throw words.Line.Fail(word, $"No component here has a method '{word.Text}'.{Nearest.Advice(name, known)}");
    }

    /// <summary>The components of an object, of those above it, and then of all others of the file.</summary>
    private IEnumerable<Component> Reachable(SceneObject from)
    {
        // The parents must lead up to Shelf.Top, or the walk ends in null.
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
                // 'Footer._buttons' on a component Footer skips one step and looks for '_buttons';
                // '_toggles.Wind' skips none, finds '_toggles' and leaves 'Wind' to Put.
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
            // A structure comes out boxed, as a copy of the field, so it has to be set back once
            // the inner member is filled.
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
        // A single field is overwritten. A list without a setter grows in place; one with a setter
        // is replaced by its old items plus this part, so [a, b] becomes [a, b, c] and null
        // becomes [c].
        if (item == null)
            member.Set(owner, part);
        else if (!member.CanBeSet)
            ((IList)member.Get(owner)!).Add(part);
        else
            member.Set(owner, ValueReader.MakeList(member.Type, item, [.. ((IEnumerable?)member.Get(owner) ?? Array.Empty<object>()).Cast<object?>(), part]));
    }
}
