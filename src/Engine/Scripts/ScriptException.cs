namespace Orvel.Engine;

/// <summary>A step of a script could not be read or did not succeed; the message says which line and why.</summary>
public sealed class ScriptException(string message, Exception? cause = null) : Exception(message, cause);
