namespace Orvel.Server.Rules;

static class Texts
{
    /// <summary>The text without blanks around it, with at most so many characters.</summary>
    public static string Cut(string? text, int length) =>
        string.Concat((text ?? "").Trim().EnumerateRunes().Take(length));
}
