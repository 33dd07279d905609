/*
 * Builds typed values from the tokens of text lines, choosing the notation by the requested type.
 * FillMembers takes a member's name and hands the member to Fill, which lets Read take the value
 * from the same line or ReadBlock from the lines below; both come back to FillMembers for records,
 * so records nest to any depth. The readers share one Cursor and move it past what they take, so
 * the order of calls is the order of the words. Wrong input ends in an exception made by Fail,
 * which points at the line or the word.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Orvel.Engine;

/// <summary>Turns the words of a file into the values of fields, by the fields' types.</summary>
internal sealed class ValueReader(References references)
{
    /// <summary>The next value of this type on the line.</summary>
    public object? Read(Type type, Cursor words, DrawnAttribute? drawn = null)
    {
        // The | binds tighter than &&, so "none" gives null only for reference types and nullable
        // ones. For a plain value type the word is left to the type's own reader, and an enum with
        // a member None can still take it.
        if (words.IsWord("none") && !type.IsValueType | Nullable.GetUnderlyingType(type) != null)
        {
            words.Next();
            return null;
        }
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsEnum)
            return ReadEnum(type, words);
        if (ItemType(type) is { } item)
            return MakeList(type, item, ReadItems(item, words, drawn));
        // Only members marked as drawn are scaled by the unit of the references; the same number
        // in an unmarked member stays as written.
        if (type == typeof(float))
            return words.Number() * (drawn != null ? references.Unit : 1);
        // A drawn size is only scaled, while a drawn position goes through FromDrawing.
        if (type == typeof(Vector2))
            return drawn == null ? ReadVector(words) : drawn.IsSize ? ReadVector(words) * references.Unit : references.FromDrawing(ReadVector(words));
        // The order of the arms counts: bool and double are primitive types too, so they must
        // stand before IsPrimitive or ReadWhole would get them. A layer mask is the union of the
        // layers listed. The last arm tries a reference first and reads a record only where Find
        // gives null.
        return type switch
        {
            _ when type == typeof(bool) => ReadTruth(words),
            _ when type == typeof(string) => words.Word("a text between quotation marks"),
            _ when type == typeof(double) => (double)words.Number(),
            _ when type.IsPrimitive => ReadWhole(type, words),
            _ when type == typeof(Vector3) => new Vector3(ReadVector(words), words.Number()),
            _ when type == typeof(Vector4) => new Vector4(ReadVector(words), words.Number(), words.Number()),
            _ when type == typeof(Color) => ReadColor(words),
            _ when type == typeof(Edges) => new Edges(words.Number(), words.Number(), words.Number(), words.Number()),
            _ when type == typeof(Curve) => ReadCurve(words),
            _ when type == typeof(ObjectLayer) => ReadLayer(words),
            _ when type == typeof(LayerMask) => ReadItems(typeof(ObjectLayer), words, null).Cast<ObjectLayer>().Aggregate(new LayerMask(), static (mask, x) => mask | x.Mask),
            _ when type == typeof(SortingLayer) => SortingLayer.Named(words.Word("the name of a sorting layer")),
            _ when type == typeof(Ease) => ReadEase(words),
            _ => references.Find(type, words) ?? ReadRecord(type, words),
        };
    }

    /// <summary>A value that is written on the lines below: the items of a list or the members of a record.</summary>
    public object? ReadBlock(Type type, object? present, SourceLine line, DrawnAttribute? drawn = null)
    {
        // A list is made anew from the lines below, one item for each; what the member held before
        // is not used.
        if (ItemType(type) is { } item)
            return MakeList(type, item, line.Below.Select(x => ReadItem(item, x, drawn)).ToList());
        if (!Records.IsRecord(type))
            throw line.Fail(line.First, $"Nothing can stand below this line: '{line.First.Text}' takes a {Named(type)}.");
        // A present record is filled further, so members that the lines don't name keep their
        // values. Where there is none, or where Records.IsValue holds for a class, a new one is
        // made and the present instance stays unchanged.
        var record = present == null || Records.IsValue(type) && !type.IsValueType ? Records.Make(type) : present;
        foreach (var below in line.Below)
            FillMembers(record, new Cursor(below));
        return record;
    }

    /// <summary>Fills members of a record by name, to the end of the line or to a closing bracket.</summary>
    public void FillMembers(object record, Cursor words)
    {
        // The members come from the record's run-time type, so a present object of a derived type
        // can have its own fields named.
        var members = TypeMembers.Of(record.GetType());
        while (!words.IsAtEnd && !words.Is(TokenKind.Close))
        {
            var name = words.Expect(TokenKind.Word, $"the name of a field of {record.GetType().Name}");
            var member = members.Find(name.Text)
                ?? throw words.Line.Fail(name, $"{record.GetType().Name} has no field '{name.Text}'.{Nearest.Advice(name.Text, members.Names)}");
            // Fill leaves the cursor at the next name. A bool may take no word at all: in "loop
            // speed 2" a bool member loop becomes true and "speed" is read as the next name.
            Fill(record, member, words);
        }
    }

    /// <summary>Reads a member's value from the rest of the line or from the lines below it.</summary>
    public void Fill(object owner, Member member, Cursor words)
    {
        var isBelow = words.IsBelow;
        // The result must be set even when ReadBlock filled the present value, because a struct
        // arrives there as a boxed copy. A member that cannot be set but holds a list gets the new
        // items behind those it already has.
        if (member.CanBeSet)
            member.Set(owner, isBelow ? ReadBlock(member.Type, member.Get(owner), words.Line, member.Drawn) : Read(member.Type, words, member.Drawn));
        else if (member.Get(owner) is IList list && ItemType(member.Type) is { } item)
            foreach (var value in isBelow ? words.Line.Below.Select(x => ReadItem(item, x, member.Drawn)) : ReadItems(item, words, member.Drawn))
                list.Add(value);
        else
            throw words.Fail($"{member} cannot be set.");
    }

    /// <summary>The type of the items of an array or list; none for all else.</summary>
    public static Type? ItemType(Type type) =>
        type.IsArray ? type.GetElementType()
        : type is { IsGenericType: true, GenericTypeArguments.Length: 1 } && type.IsAssignableFrom(typeof(List<>).MakeGenericType(type.GenericTypeArguments)) ? type.GenericTypeArguments[0]
        : null;

    /// <summary>
    /// Expects a type for which ItemType gave the item. That is an array, or a generic type with
    /// one argument to which a List of that argument can be assigned, so an
    /// IReadOnlyList&lt;int&gt; receives a List&lt;int&gt;.
    /// </summary>
    public static object MakeList(Type type, Type item, IReadOnlyList<object?> values)
    {
        if (type.IsArray)
        {
            var array = Array.CreateInstance(item, values.Count);
            for (var i = 0; i < values.Count; i++)
                array.SetValue(values[i], i);
            return array;
        }
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;
        foreach (var value in values)
            list.Add(value);
        return list;
    }

    private static string Named(Type type) => type == typeof(float) ? "number" : type == typeof(string) ? "text" : type.Name;

    /// <summary>Several between square brackets, or one without.</summary>
    private List<object?> ReadItems(Type item, Cursor words, DrawnAttribute? drawn)
    {
        var values = new List<object?>();
        // Without "[" exactly one item is read. With it, items follow until the closing bracket,
        // each taking as many words as its type needs: "[1 2 3 4]" gives four ints but two
        // Vector2, and "[]" gives an empty list.
        if (words.Peek is not { Kind: TokenKind.Open, Text: "[" })
        {
            values.Add(Read(item, words, drawn));
            return values;
        }
        words.Next();
        while (!words.Is(TokenKind.Close))
        {
            // Tested before each item, so that an unclosed list is reported as such and not as a
            // missing value.
            if (words.IsAtEnd)
                throw words.Fail("The list that began on this line has no ']'.");
            values.Add(Read(item, words, drawn));
        }
        words.Next();
        return values;
    }

    /// <summary>
    /// Reads one line of a block list, which is either a single value or a record whose fields
    /// begin right behind the dash.
    /// </summary>
    private object? ReadItem(Type item, SourceLine line, DrawnAttribute? drawn)
    {
        var words = new Cursor(line);
        words.Expect(TokenKind.Dash, "a '-' before each item of the list");
        // These items are written as one value on the line: whatever is no record, a record in
        // brackets, the vector types, and the engine's own structs. So "- 1 2" is a Vector2 and
        // its numbers are not taken for field names.
        if (!Records.IsRecord(item) || words.Is(TokenKind.Open) || item.Namespace == typeof(Vector2).Namespace || item.Namespace == typeof(Component).Namespace && item.IsValueType)
        {
            var value = Read(item, words, drawn);
            words.End();
            return value;
        }
        // Fields may stand behind the dash and go on in the lines below; both fill the same new
        // record.
        var record = Records.Make(item);
        FillMembers(record, words);
        foreach (var below in line.Below)
            FillMembers(record, new Cursor(below));
        return record;
    }

    private object ReadRecord(Type type, Cursor words)
    {
        if (!Records.IsRecord(type))
            throw words.Fail($"Files cannot fill a {type.Name}. Plain data of the game can be filled when it is marked [Serializable].");
        if (words.Peek is not { Kind: TokenKind.Open, Text: "(" })
            throw words.Fail($"Here should stand a {type.Name}: its fields between round brackets, or on the lines below.");
        words.Next();
        var record = Records.Make(type);
        // FillMembers stops in front of a closing bracket or at the end of the line, so the
        // bracket is taken here, and a missing one fails here.
        FillMembers(record, words);
        words.Expect(TokenKind.Close, $"the ')' behind the last field of {type.Name}");
        return record;
    }

    private static object ReadEnum(Type type, Cursor words)
    {
        if (words.Peek is { Kind: TokenKind.Open, Text: "[" })
        {
            words.Next();
            // Names between square brackets are joined bit by bit: members worth 1 and 4 give 5,
            // and "[]" gives 0.
            long flags = 0;
            while (!words.Is(TokenKind.Close))
                flags |= Convert.ToInt64(ReadEnum(type, words), CultureInfo.InvariantCulture);
            words.Next();
            return Enum.ToObject(type, flags);
        }
        // Kept before the cursor moves on, so that a failure points at this word.
        var word = words.Peek;
        var name = words.Word($"one of {string.Join(", ", Enum.GetNames(type).Take(12))}");
        // Numbers are refused first because Enum.TryParse accepts numeric text even where no
        // member has that value.
        return word.Kind != TokenKind.Number && Enum.TryParse(type, name, ignoreCase: true, out var value)
            ? value
            : throw words.Line.Fail(word, $"{type.Name} has no '{name}'.{Nearest.Advice(name, Enum.GetNames(type))}");
    }

    /// <summary>A field that is only named is on.</summary>
    private static object ReadTruth(Cursor words) =>
        words.Take("yes") || words.Take("true") || !(words.Take("no") || words.Take("false"));

    private static object ReadWhole(Type type, Cursor words)
    {
        var word = words.Expect(TokenKind.Number, "a whole number");
        // Parsing as long and then converting checks the range of the smaller type: 300 for a byte
        // overflows and is reported just like text that is no whole number.
        try { return Convert.ChangeType(long.Parse(word.Text, CultureInfo.InvariantCulture), type, CultureInfo.InvariantCulture); }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            throw words.Line.Fail(word, $"Here should stand a whole number, not {word}.");
        }
    }

    private static Vector2 ReadVector(Cursor words) => new(words.Number("two numbers"), words.Number("a second number"));

    /// <summary>"#rrggbb" or the name of a colour, perhaps with its alpha behind it: "#171045 68%".</summary>
    private static object ReadColor(Cursor words)
    {
        Color color;
        // A name is taken only once it is found, so in the failing case Peek still shows the wrong
        // word for the message.
        if (words.Is(TokenKind.Color))
            color = Color.Parse(words.Next().Text);
        else if (words.Is(TokenKind.Word) && ColorNames.TryFind(words.Peek.Text, out color))
            words.Next();
        else
            throw words.Fail($"Here should stand a colour such as #FFCB3D, not {words.Peek}.{Nearest.Advice(words.Peek.Text, ColorNames.All)}");
        // Only a number that ends in "%" belongs to the colour; another number stays for whoever
        // reads next.
        return words.Is(TokenKind.Number) && words.Peek.Text.EndsWith('%') ? color.WithAlpha(words.Next().Number) : color;
    }

    private static Curve ReadCurve(Cursor words)
    {
        // The square brackets around the keys are optional; where one was opened, a closing one
        // must follow the last key.
        if (words.Peek is not { Kind: TokenKind.Open, Text: "[" })
            return KeyReader.Read(words, 1)[0];
        words.Next();
        var curve = KeyReader.Read(words, 1)[0];
        words.Expect(TokenKind.Close, "the ']' behind the last key");
        return curve;
    }

    public static ObjectLayer ReadLayer(Cursor words)
    {
        var word = words.Peek;
        // An unknown layer surfaces as an ArgumentException, which is turned into a failure at the
        // word read, so the message gets its place in the file.
        try { return ObjectLayer.Named(words.Word("the name of an object layer")); }
        catch (ArgumentException error) { throw words.Line.Fail(word, error.Message); }
    }

    private static object ReadEase(Cursor words)
    {
        var word = words.Expect(TokenKind.Word, "the name of an ease");
        return Ease.Named(word.Text) ?? throw words.Line.Fail(word, $"There is no ease '{word.Text}'.{Nearest.Advice(word.Text, Ease.Names)}");
    }
}
