using System.Globalization;
using System.Text.RegularExpressions;

namespace Orvel.Game.Tests.Battle;

/// <summary>
/// A text that promises something, sentence by sentence. Tests ask it for kinds of sentences, written as in skill_effects.csv:
/// {turns}ターン、{target}のATKが{amount}%上がる.
/// </summary>
internal sealed partial class PromisedText(string text)
{
    private readonly string[] _sentences = [.. Separators().Split(text).Where(static x => x != "")];
    private readonly HashSet<string> _known = [];

    /// <summary>The most turns that it names, or blocks, which are as many.</summary>
    public int Turns => TurnsNamed().Matches(text).Select(static x => (int)Number(x.Groups["turns"])).DefaultIfEmpty().Max();

    /// <summary>All sentences of a kind that still hold after so many turns.</summary>
    public IEnumerable<Match> Read(string kind, int turn = 0)
    {
        var pattern = new Regex($"^{Word().Replace(Regex.Escape(kind), static x => $"(?<{x.Groups[1].Value}>{PatternOf(x.Groups[1].Value)})")}$");
        foreach (var sentence in _sentences)
            if (pattern.Match(sentence) is { Success: true } read)
            {
                _known.Add(sentence);
                if (!read.Groups["turns"].Success || Number(read.Groups["turns"]) > turn)
                    yield return read;
            }
    }

    public bool Says(string kind, int turn = 0) => Read(kind, turn).Any();

    public bool SaysAny(params IEnumerable<string> kinds) => kinds.Count(x => Says(x)) > 0;

    /// <summary>What all sentences of a kind promise together.</summary>
    public float Sum(string kind, int turn = 0) => Read(kind, turn).Sum(static x => Number(x.Groups["amount"]));

    public float Sum(params IEnumerable<string> kinds) => kinds.Sum(x => Sum(x));

    public void Expect(string what, float promised, float seen) =>
        Assert.True(MathF.Abs(promised - seen) <= 0.01f * MathF.Max(1, MathF.Abs(promised)), $"「{text}」 promises {promised:0.##} for {what}, but it is {seen:0.##}.");

    public void Expect(string what, bool promised, bool seen) =>
        Assert.True(promised == seen, $"「{text}」 {(promised ? "promises" : "says nothing of")} {what}, but it {(seen ? "comes" : "does not come")}.");

    /// <summary>New content may say something new.</summary>
    public void ExpectAllKnown() => Assert.All(_sentences.Except(_known), x => Assert.Fail($"No test knows sentences like 「{x}」. Ask for that kind where 「{text}」 is tried, and look whether it comes true."));

    internal static float Number(Group read) => float.Parse(read.Value.Replace(",", ""), CultureInfo.InvariantCulture);

    private static string PatternOf(string word) => word switch
    {
        "amount" or "turns" => @"[\d.,]+",
        "target" => @"味方全員|自分|仲間1人|敵全員|敵1体|なかま1体|なかま|\w+の味方|味方|全員",
        _ => @"\w+?",
    };

    [GeneratedRegex("。|【.+?】")]
    private static partial Regex Separators();

    [GeneratedRegex(@"(?<turns>\d+)(ターン|つのブロック)")]
    private static partial Regex TurnsNamed();

    [GeneratedRegex(@"\\{(\w+)}")]
    private static partial Regex Word();
}
