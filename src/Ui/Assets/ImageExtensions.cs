using System.Runtime.CompilerServices;
using Orvel.Engine;

namespace Orvel.Game;

public static class ImageExtensions
{
    /// <summary>What each image was told last; a picture that comes too late is not shown.</summary>
    private static readonly ConditionalWeakTable<Image, Wish> Wishes = [];

    /// <summary>The picture that it was told to show is still on its way.</summary>
    public static bool IsAwaitingSprite(this Image image) => Wishes.TryGetValue(image, out var wish) && !wish.IsMet;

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

    /// <summary>What the image showed before goes at once: rows are used again, and it would be taken for theirs.</summary>
    private static async Task ShowSprite(Image image, string name, Func<string, string, Task<Sprite?>> load, string atlas)
    {
        var wish = new Wish();
        Wishes.AddOrUpdate(image, wish);
        image.Sprite = Resources.Sprites.Find(name) ?? Resources.Sprites.FindPicture(name);
        var sprite = await load(atlas, name);
        if (sprite == null)
            Log.Error($"There is no picture '{name}'.");
        wish.IsMet = true;
        if (image.IsAlive() && Wishes.TryGetValue(image, out var last) && last == wish)
            image.Sprite = sprite;
    }

    private sealed class Wish
    {
        public bool IsMet { get; set; }
    }
}
