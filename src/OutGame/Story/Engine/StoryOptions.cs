/*
 * Reads a cell of key=value items, split at commas. A command first registers its keys by chaining
 * Number, Truth, Word and Text, and then calls Read, which passes each value to the setter of its
 * key. The setter answers whether the value made sense, and Read logs the key's advice if not.
 */
using System.Globalization;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A cell with options like "x=10,y=-20,fx=true". What a command knows is asked in its own order; all else is logged.</summary>
public sealed class StoryOptions
{
    private readonly List<(string Key, Func<string, bool> Set, string Advice)> _known = [];

    public StoryOptions Number(string key, Action<float> set) => Add(key, "の値は無効です数値で入力してください:", value =>
    {
        var isNumber = float.TryParse(value, CultureInfo.InvariantCulture, out var number);
        if (isNumber)
            set(number);
        return isNumber;
    });

    public StoryOptions Truth(string key, Action<bool> set, string advice = "の値は無効ですtrueかfalseを入力してください:") => Add(key, advice, value =>
    {
        var isTruth = bool.TryParse(value, out var truth);
        if (isTruth)
            set(truth);
        return isTruth;
    });

    public StoryOptions Word<T>(string key, Action<T> set) where T : struct, Enum => Add(key, "の値は無効です決められた文字を入力してください:", value =>
    {
        // TryParse also takes numbers that no member has: with members 0 to 4, "7" would parse,
        // and only IsDefined refuses it.
        var isKnown = Enum.TryParse<T>(value, out var word) && Enum.IsDefined(word);
        if (isKnown)
            set(word);
        return isKnown;
    });

    public StoryOptions Text(string key, Action<string> set) => Add(key, "", value =>
    {
        set(value);
        return true;
    });

    /// <summary>Reads a cell from left to right. A value that makes no sense changes nothing.</summary>
    public void Read(string cell)
    {
        // Splitting an empty cell gives one empty item, which would be logged as an unknown
        // option.
        if (cell == "")
            return;
        foreach (var item in cell.Split(','))
        {
            // The "=" belongs to the match, so that the key "x" doesn't catch "xy=5". Without a
            // match Find gives a default tuple, whose key is null.
            var (key, set, advice) = _known.Find(x => item.StartsWith(x.Key + '=', StringComparison.Ordinal));
            if (key == null)
                Log.Error($"このオプションは無効です:{item}");
            else if (item[(key.Length + 1)..] is var value && !set(value))
                Log.Error(key + advice + value);
        }
    }

    private StoryOptions Add(string key, string advice, Func<string, bool> set)
    {
        _known.Add((key, set, advice));
        return this;
    }
}
