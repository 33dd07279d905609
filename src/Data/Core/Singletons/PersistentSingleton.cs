namespace Orvel.Game;

/// <summary>A singleton that stays when the scene changes.</summary>
public abstract class PersistentSingleton<T> : SceneSingleton<T> where T : PersistentSingleton<T>
{
    protected override void OnCreated()
    {
        if (CheckInstance())
            Object.KeepAcrossScenes();
    }
}
