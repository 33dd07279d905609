using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Looks whether all screens can be opened that name their prefab.</summary>
public static class ScreenPrefabs
{
    /// <summary>The build asks this when the prefabs can be read and all that the program consists of is loaded.</summary>
    public static IEnumerable<string> FindFaults()
    {
        var own = typeof(ScreenPrefabs).Assembly;
        return AppDomain.CurrentDomain.GetAssemblies()
            .Where(x => x == own || Array.Exists(x.GetReferencedAssemblies(), name => name.FullName == own.FullName))
            .SelectMany(static x => x.GetTypes())
            .Where(static x => ScreenAttribute.Of(x).Path.Length > 0)
            .Select(FaultOf).OfType<string>();
    }

    private static string? FaultOf(Type screen)
    {
        var path = (screen.IsAssignableTo(typeof(Dialogbase)) ? "Menus/Dialogs/" : "Menus/") + ScreenAttribute.Of(screen).Path;
        try
        {
            return screen.IsInstanceOfType(Prefab.Load(path).Original.Get<ScreenBase>())
                ? null
                : $"{path} : error : This is the prefab of {screen.Name}, but that component is not at its top.";
        }
        catch (ResourceException)
        {
            return $"{screen.Name} : error : Its prefab '{path}' does not exist.";
        }
        catch (NotationException)
        {
            return null; // told already, with its line
        }
    }
}
