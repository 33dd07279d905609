using Orvel.Engine;
using Orvel.Game;

namespace Orvel.Play.Tests.Gallery;

/// <summary>Screens that exist only here: they show the parts that all others are made of.</summary>
internal static class GalleryScene
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "Gallery");

    /// <summary>Plays a script there and answers the lines that it has printed.</summary>
    public static string[] Play(params IEnumerable<string> steps) => ScreenHere.Play(Veteran.Arrange, Open, steps);

    public static void Open(Manager_MenuAndDialog screens)
    {
        foreach (var file in Directory.GetFiles(Folder, "*.prefab", SearchOption.AllDirectories))
            Resources.Texts.Add(Folders.NameIn(Folder, file), file, File.ReadAllText(file));
        screens.CreateMenu<GalleryMenu>();
    }
}
