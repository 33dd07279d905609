/*
 * Turns the words of the command line into one record that Program acts on. Read goes through the
 * words from left to right, and an option yields a copy of the record with its property set. The
 * local functions take an option's value from the same queue and check it as text, number or
 * address. Once all words are read, combinations that contradict each other are refused, with a
 * CommandLineException as for a single bad word.
 */
using Orvel.OutGame;

namespace Orvel;

/// <summary>What the program was asked to do.</summary>
internal sealed record CommandLine
{
    public const string Help = """
        Orvel

          --data DIR          keep all data in this folder; several players on one machine need one each
          --server ADDRESS    play on a friend's server, for example 192.168.1.5:8080
          --serve ADDRESS     let friends join: 0.0.0.0:8080 is for all in your network
          --script FILE       let a script play; docs/scripts.md tells how
          --headless          without a window, as fast as the machine can; needs a script
          --help              show this

        An address such as orvel://open?event?12000010 opens the game where it leads.
        """;

    private const string OwnAddresses = "orvel://";

    /// <summary>None for the usual one of this user.</summary>
    public string? DataFolder { get; private init; }

    public Uri? Server { get; private init; }

    public Uri? Serve { get; private init; }

    public string? Script { get; private init; }

    /// <summary>The link by which the game was opened; empty without one.</summary>
    public string LaunchAddress { get; private init; } = "";

    /// <summary>For those who work on the game: where it begins. The help does not speak of it.</summary>
    public GameStart Start { get; private init; } = new();

    public bool IsHeadless { get; private init; }

    public bool WantsHelp { get; private init; }

    /// <exception cref="CommandLineException">Something in it is not understood; the message says what.</exception>
    public static CommandLine Read(string[] words)
    {
        var line = new CommandLine();
        var rest = new Queue<string>(words);
        // An option takes the word behind it off the queue, whatever it is: '--data --help' names
        // a folder '--help' and shows no help. An option given twice keeps the later value.
        while (rest.TryDequeue(out var word))
            line = word switch
            {
                "--data" => line with { DataFolder = Value(word, "a folder") },
                "--server" => line with { Server = Address(word) },
                "--serve" => line with { Serve = Address(word) },
                "--script" => line with { Script = Value(word, "a file") },
                "--battle" => line with { Start = line.Start with { Battle = Number(word, "a quest") } },
                "--match" => line with { Start = line.Start with { IsMatch = true } },
                "--story" => line with { Start = line.Start with { Story = Number(word, "a scene") } },
                "--headless" => line with { IsHeadless = true },
                "--help" or "-h" => line with { WantsHelp = true },
                _ when word.StartsWith(OwnAddresses, StringComparison.OrdinalIgnoreCase) => line with { LaunchAddress = word },
                _ => throw new CommandLineException($"'{word}' is not understood."),
            };
        // --data may stand beside --serve, since the server needs a folder too. Start is compared
        // by value, so --match alone already makes it differ from a new GameStart.
        if (line.Serve != null && (line.Server != null || line.Script != null || line.IsHeadless || line.LaunchAddress != "" || line.Start != new GameStart()))
            throw new CommandLineException("--serve only lets friends in. To play, start the game a second time without it.");
        // --help excuses the missing script, so that '--headless --help' still shows the help.
        return line.IsHeadless && line.Script == null && !line.WantsHelp
            ? throw new CommandLineException("Without a window only a script can play: name one with --script.")
            : line;

        string Value(string option, string what) =>
            rest.TryDequeue(out var value) && value != "" ? value : throw new CommandLineException($"Behind {option} should stand {what}.");

        int Number(string option, string what) =>
            int.TryParse(Value(option, $"the number of {what}"), out var number) ? number : throw new CommandLineException($"Behind {option} should stand the number of {what}.");

        Uri Address(string option)
        {
            var text = Value(option, "an address");
            return Uri.TryCreate($"https://{text}", UriKind.Absolute, out var address) && address.AbsolutePath == "/"
                && text.TrimEnd('/').EndsWith($":{address.Port}") // Without one, 443 would be taken.
                    ? address
                    : throw new CommandLineException($"'{text}' is no address with a port, such as 192.168.1.5:8080.");
        }
    }
}
