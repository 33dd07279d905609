namespace Orvel.Engine;

/// <summary>Finds the known name that a mistyped one was meant to be.</summary>
public static class Nearest
{
    private const int Shown = 8;

    /// <summary>A sentence to add to a message: the nearest name or, where none is near, the first few.</summary>
    public static string Advice(string wrong, IEnumerable<string> known)
    {
        var names = known.Distinct().ToList();
        if (names.Count == 0)
            return "";
        if (Find(wrong, names) is { } near)
            return $" Did you mean '{near}'?";
        var rest = names.Count > Shown ? $" and {names.Count - Shown} more" : "";
        return names.Count > 200 ? "" : $" There are {string.Join(", ", names.Order().Take(Shown))}{rest}.";
    }

    public static string? Find(string wrong, IEnumerable<string> known)
    {
        var (best, least) = ((string?)null, Math.Max(2, wrong.Length / 3) + 1);
        foreach (var name in known)
        {
            if (Math.Abs(name.Length - wrong.Length) >= least)
                continue;
            var distance = Distance(Plain(wrong), Plain(name));
            if (distance < least)
                (best, least) = (name, distance);
        }
        return best ?? (wrong.Length < 3 ? null : known.Where(x => x.Contains(wrong, StringComparison.OrdinalIgnoreCase)).MinBy(static x => x.Length));
    }

    /// <summary>Case and the marks before private fields make no difference.</summary>
    private static string Plain(string name) => name.Replace("m_", "", StringComparison.Ordinal).Replace("_", "", StringComparison.Ordinal).ToLowerInvariant();

    private static int Distance(string a, string b)
    {
        var row = new int[b.Length + 1];
        for (var j = 0; j <= b.Length; j++)
            row[j] = j;
        for (var i = 1; i <= a.Length; i++)
        {
            var before = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
            {
                var above = row[j];
                row[j] = Math.Min(Math.Min(row[j], row[j - 1]) + 1, before + (a[i - 1] == b[j - 1] ? 0 : 1));
                before = above;
            }
        }
        return row[b.Length];
    }
}
