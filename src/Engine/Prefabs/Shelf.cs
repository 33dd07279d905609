namespace Orvel.Engine;

/// <summary>Where the originals of prefabs are kept: in no scene, switched off, as large as the screen.</summary>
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
