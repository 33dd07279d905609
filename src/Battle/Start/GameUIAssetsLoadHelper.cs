using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Loads parts of the battle's display and puts them in their places.</summary>
public static class GameUIAssetsLoadHelper
{
    public static Task<Prefab> LoadPrefabAsync(string path) => Resources.Load<Prefab>(path);

    public static async Task<SceneObject> LoadPrefabAndInstantiateAsync(string path, SceneObject? parent = null) => (await LoadPrefabAsync(path)).Make(parent);

    public static async Task<T> LoadPrefabAndInstantiateAsync<T>(string path, SceneObject? parent = null) where T : class =>
        (await LoadPrefabAsync(path)).Make<T>(parent);
}
