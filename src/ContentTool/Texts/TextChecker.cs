using System.Runtime.Loader;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>
/// Reads every packed prefab and data record with the game's own components, so that a mistyped field, method, sprite or clip
/// is found by the build and not by a player.
/// </summary>
public static class TextChecker
{
    /// <summary>Names the layers that prefabs speak of.</summary>
    private const string LayersOfTheGame = "Orvel.Game.DefineLayers, Orvel.Ui";

    /// <summary>Knows which class opens which prefab.</summary>
    private const string ScreensOfTheGame = "Orvel.Game.ScreenPrefabs, Orvel.Ui";

    /// <param name="program">The program with everything that it needs beside it.</param>
    public static IReadOnlyList<string> Check(string packed, string program)
    {
        var folder = Path.GetDirectoryName(Path.GetFullPath(program))!;
        AssemblyLoadContext.Default.Resolving += (context, name) =>
            Path.Combine(folder, $"{name.Name}.dll") is var file && File.Exists(file) ? context.LoadFromAssemblyPath(file) : null;
        AssemblyLoadContext.Default.LoadFromAssemblyPath(Path.GetFullPath(program));
        Call(LayersOfTheGame, "Define");
        Resources.Texts = TextArchive.Open(Path.Combine(packed, "texts", TextArchive.FileName));
        Resources.SkeletonTexts = TextArchive.Open(Path.Combine(packed, "skeletons", TextArchive.FileName));
        Resources.Sprites = SpriteStore.Open(Path.Combine(packed, "art"));
        return [.. Resources.FindFaults(), .. (IEnumerable<string>)Call(ScreensOfTheGame, "FindFaults")!];
    }

    private static object? Call(string type, string method) => Type.GetType(type, throwOnError: true)!.GetMethod(method)!.Invoke(null, null);
}
