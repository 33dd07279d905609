using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// A component of which there is one, reached by its type from everywhere. It lives with its scene, unless it keeps its
/// object across scenes; a second one removes itself.
/// </summary>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>
{
    private static T? instance;

    /// <exception cref="InvalidOperationException">The loaded scenes have no active one.</exception>
    public static T Instance => InstanceOrNone ?? throw new InvalidOperationException($"Not Found Instance type : {typeof(T).FullName}");

    /// <summary>The same for code that also runs where there is none.</summary>
    public static T? InstanceOrNone => instance.IsAlive() ? instance : instance = Scenes.Find<T>();

    /// <summary>Whether this is the one; a second one ends here.</summary>
    protected bool CheckInstance()
    {
        if (!instance.IsAlive())
            instance = (T)this;
        if (instance == this)
            return true;
        Destroy();
        return false;
    }

    protected override void OnCreated() => CheckInstance();

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }
}
