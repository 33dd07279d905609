namespace Orvel.Engine;

/// <summary>
/// What the originals of prefabs lie on: in no scene, switched off, as large as the screen. It doesn't hold them: an original
/// lives as long as its prefab.
/// </summary>
internal static class Shelf
{
    public static readonly SceneObject Top = Make();

    private static SceneObject Make()
    {
        var top = new SceneObject("prefabs", withRectangle: true) { IsShelved = true, IsInWorld = false, Scene = "" };
        Scenes.RootList.Remove(top);
        top.IsOn = false;
        top.Rectangle!.Size = Screen.Size;
        return top;
    }
}
