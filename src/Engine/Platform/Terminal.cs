using System.Collections.Concurrent;

namespace Orvel.Engine;

/// <summary>
/// Where the program speaks while it runs. A terminal stands still while somebody selects text in it, and would hold whoever writes
/// there: only the writer of this queue waits.
/// </summary>
public static class Terminal
{
    /// <summary>Of what is said to one that stands still for long, the rest is lost.</summary>
    private const int MostLines = 10_000;

    /// <summary>In milliseconds: so long the end of the program waits for the last lines.</summary>
    private const int LongestFarewell = 1000;

    private static readonly BlockingCollection<Action> Writes = new(MostLines);

    static Terminal()
    {
        new Thread(Write) { IsBackground = true }.Start();
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => Finish();
    }

    public static void Say(string line) => Add(Console.Out, line);

    public static void Complain(string line) => Add(Console.Error, line);

    private static void Add(TextWriter target, string line) => Writes.TryAdd(() => target.WriteLine(line));

    private static void Finish()
    {
        using var isWritten = new ManualResetEventSlim();
        if (Writes.TryAdd(isWritten.Set))
            isWritten.Wait(LongestFarewell);
    }

    private static void Write()
    {
        foreach (var write in Writes.GetConsumingEnumerable())
        {
            try { write(); }
            catch (IOException)
            {
                // The terminal has been closed: nobody listens any more.
            }
        }
    }
}
