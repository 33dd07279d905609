using System.Runtime.CompilerServices;
using Orvel.Engine;

namespace Orvel.Game;

public static class ImageExtensions
{
    /// <summary>What each image was told last; a picture that comes too late is not shown.</summary>
    private static readonly ConditionalWeakTable<Image, string> Wanted = [];

    /// <summary>Shows a sprite of an atlas; at once when somebody has shown it before.</summary>
    public static Task ShowSprite(this Image image, string atlas, string name) =>
        ShowSprite(image, name, static (atlas, name) => Manager_SpriteAtlas.Instance.GetSpriteAsync(atlas, name), atlas);

    /// <summary>Shows a picture that lies in no atlas.</summary>
    public static Task ShowPicture(this Image image, string path) =>
        ShowSprite(image, path, static (_, path) => Manager_LoadSprite.Instance.GetSpriteAsync(path), "");

    /// <summary>Shows the banner of a title; nothing for one that there is not.</summary>
    public static Task ShowTitle(this Image image, int titleID) => MasterDataStore.Instance.GetPlayerBadgeMaster(titleID) is { } title
        ? image.ShowSprite(DefineTexture.PLAYER_TITLE_SPRITEATLAS_PATH, DefineTexture.PLAYER_TITLE_SPRITE_NAME(title.player_title_icon))
        : Task.CompletedTask;

    private static async Task ShowSprite(Image image, string name, Func<string, string, Task<Sprite?>> load, string atlas)
    {
        Wanted.AddOrUpdate(image, name);
        var sprite = await load(atlas, name);
        if (sprite == null)
            Log.Error($"There is no picture '{name}'.");
        if (image.IsAlive() && Wanted.TryGetValue(image, out var wanted) && wanted == name)
            image.Sprite = sprite;
    }
}
