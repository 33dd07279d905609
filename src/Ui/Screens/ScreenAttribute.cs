using System.Reflection;

namespace Orvel.Game;

/// <summary>
/// Names the prefab of a menu or dialog, so that others open it by its class alone. The build checks that the prefab exists
/// and carries the class.
/// </summary>
/// <param name="path">Below the folder of menus or that of dialogs, without extension; none where a class has several prefabs.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ScreenAttribute(string path = "") : Attribute
{
    private static readonly ScreenAttribute Plain = new();

    public string Path => path;

    /// <summary>Opens behind the loading view, which stays until the screen calls <see cref="MenuController.EndLoading"/>.</summary>
    public bool IsCurtained { get; init; }

    /// <summary>Opening it leaves everything else but home.</summary>
    public bool IsRoot { get; init; }

    public static ScreenAttribute Of(Type screen) => screen.GetCustomAttribute<ScreenAttribute>() ?? Plain;

    public static string PathOf<T>() where T : ScreenBase => Of(typeof(T)) is { Path: { Length: > 0 } path }
        ? path
        : throw new InvalidOperationException($"{typeof(T).Name} names no prefab: write [Screen(\"Folder/Name\")] above the class.");
}
