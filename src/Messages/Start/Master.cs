namespace Orvel.Messages;

/// <summary>One master table's file.</summary>
/// <param name="path">Relative to the content address; changes with the content, so it is also the table's version.</param>
public sealed record Master(string name, string path, int size) : Message;
