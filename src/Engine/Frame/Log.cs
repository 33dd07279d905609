namespace Orvel.Engine;

public enum LogLevel
{
    Debug,
    Info,
    Warning,
    Error,
    None,
}

/// <summary>The log of the program. Lines below <see cref="Level"/> are dropped.</summary>
public static class Log
{
    public static LogLevel Level { get; set; } = LogLevel.Warning;

    /// <summary>Where lines go; standard error unless told otherwise.</summary>
    public static Action<LogLevel, string> Sink { get; set; } = static (level, line) => Terminal.Complain($"{level}: {line}");

    public static void Debug(string line) => Write(LogLevel.Debug, line);

    public static void Info(string line) => Write(LogLevel.Info, line);

    public static void Warning(string line) => Write(LogLevel.Warning, line);

    public static void Error(string line) => Write(LogLevel.Error, line);

    private static void Write(LogLevel level, string line)
    {
        if (level >= Level)
            Sink(level, line.AsLines());
    }
}
