/*
 * Fetches the character and attribute sprites that a record lacks from their atlases. A mode picks
 * which; a sprite that is present is kept, and one that was not found stays null, so a later call
 * asks again.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class CharacterCard
{
    public sealed partial class CharacterCardData
    {
        [Flags]
        public enum ResorceLoadMode
        {
            NONE = 0,
            ICON = 1,
            ATTRIBUTE = 2,
            ALL = ICON | ATTRIBUTE,
        }

        /// <summary>Puts the sprites of a whole list into its records before it is shown.</summary>
        public static Task CharaAseetLoad(IEnumerable<CharacterCardData>? records, ResorceLoadMode mode) =>
            Task.WhenAll((records ?? []).Select(record => record.Load(mode)));

        /// <summary>Ends at once where the record has its sprites.</summary>
        internal async Task Load(ResorceLoadMode mode)
        {
            // Within a record the second sprite waits for the first; CharaAseetLoad runs the
            // records side by side.
            if (mode.HasFlag(ResorceLoadMode.ICON))
                characterTexture ??= await LoadSprite(DefinePaths.Item_CHARA_BIG_SPRITEATLAS_PATH, DefinePaths.Item_CHARA_BIG_SPRITEATLAS_SpriteName(graId));
            if (mode.HasFlag(ResorceLoadMode.ATTRIBUTE))
                attributeTexture ??= await LoadSprite(DefineTexture.ATTRIBUTE_SPRITEATLAS_PATH, DefineTexture.ATTRIBUTE_SPRITE_NAME((DefineEtc.CATEGORY_ATTRIBUTE)attribute));
        }

        private static async Task<Sprite?> LoadSprite(string atlas, string name)
        {
            var sprite = await Manager_SpriteAtlas.Instance.GetSpriteAsync(atlas, name);
            // Logged and not thrown, so a card still appears, only without this picture.
            if (sprite == null)
                Log.Error($"{name}がありません");
            return sprite;
        }
    }
}
