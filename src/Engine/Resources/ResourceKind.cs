namespace Orvel.Engine;

/// <summary>How the store comes by things of one type.</summary>
/// <param name="Find">The thing of a path, or none; called on the main thread.</param>
/// <param name="Names">All paths, for advice where one was mistyped.</param>
/// <param name="Prepare">Makes a found thing ready to be shown, off the main thread.</param>
internal sealed record ResourceKind(Func<string, object?> Find, Func<IEnumerable<string>> Names, Func<object, Task>? Prepare);
