/*
 * Forms the sprite names and atlas paths of icons for equipment, characters, items, the home
 * screen, the shop and co-op play. Most methods add a number to a fixed beginning, and the count
 * of digits differs by kind: nine for characters, five for items and equipment, three or four for
 * several others. That count must match the content, or the name finds no sprite. Equipment needs
 * two calls with the same category, one for the atlas and one for the sprite.
 */
using static Orvel.Game.DefineEtc;

namespace Orvel.Game;

public static partial class DefineTexture
{
    /// <summary>Empty for what is no element.</summary>
    public static string ATTRIBUTE_SPRITE_NAME(CATEGORY_ATTRIBUTE attribute) => attribute switch
    {
        CATEGORY_ATTRIBUTE.WIND => "cmn_icon_wind",
        CATEGORY_ATTRIBUTE.THUNDER => "cmn_icon_thunder",
        CATEGORY_ATTRIBUTE.WATER => "cmn_icon_water",
        CATEGORY_ATTRIBUTE.FIRE => "cmn_icon_fire",
        CATEGORY_ATTRIBUTE.WOOD => "cmn_icon_wood",
        CATEGORY_ATTRIBUTE.SOIL => "cmn_icon_soil",
        _ => "",
    };

    /// <summary>
    /// The number in the name is the weapon's picture id from GetWeaponGraID, not the weapon type
    /// itself.
    /// </summary>
    public static string SkillWeapon_SpriteName(int weaponType) => $"{CS_SKILL_WEAPON}{GetWeaponGraID(weaponType):D4}";

    /// <summary>
    /// Goes with GetEquipment_SpriteName, which has the same three cases. A new category needs an
    /// arm in both, as either gives an empty string for one it does not know.
    /// </summary>
    public static string GetEquipment_AtlasPath(int category) => (EQUIP_CATEGORY)category switch
    {
        EQUIP_CATEGORY.WEAPONS => CA_EQUIPMENT_WEAPON,
        EQUIP_CATEGORY.ARMORS => CA_EQUIPMENT_ARMOR,
        EQUIP_CATEGORY.ACCESSORIES => CA_EQUIPMENT_ACCESSORY,
        _ => "",
    };

    public static string GetEquipment_SpriteName(int category, int id) => (EQUIP_CATEGORY)category switch
    {
        EQUIP_CATEGORY.WEAPONS => $"{CS_EQUIPMENT_WEAPON}{id:D5}",
        EQUIP_CATEGORY.ARMORS => $"{CS_EQUIPMENT_ARMOR}{id:D5}",
        EQUIP_CATEGORY.ACCESSORIES => $"{CS_EQUIPMENT_ACCESSORY}{id:D5}",
        _ => "",
    };

    public static string GetCharaSoul_SpriteName(int id) => $"{CS_CHARASOUL_ICON}{id:D9}";

    public static string GetMiniChara_SpriteName(int id) => $"{CS_MINICHARA_ICON}{id:D9}";

    public static string GetItemIcon_SpriteName(int id) => $"{CS_ITEM_ICON}{id:D5}";

    /// <summary>
    /// The title's item icon is the same for every title, so it takes no argument;
    /// PLAYER_TITLE_SPRITE_NAME gives the one that differs.
    /// </summary>
    public static string GetPlayerTitleIcon_SpriteName() => GetItemIcon_SpriteName(PLAYER_TITLE_ICON_ID);

    public static string GetItemIcon_Background_SpriteName(int rarity) => $"{CS_ITEM_BACKGROUND}{rarity:D3}";

    /// <summary>
    /// Story episodes have three digits, while the event episodes below have five.
    /// </summary>
    public static string GetScenarioRemember_SpriteName(int episode) => $"{CS_SCENARIO_REMEMBER_BANNER}{episode:D3}";

    public static string GetEventScenarioRemember_SpriteName(int episode) => $"{CS_EVENT_SCENARIO_REMEMBER_BANNER}{episode:D5}";

    public static string GetRankingInfoSeason_SpriteName(int id) => $"{CS_RANKINGINFO_SEASON_RANK_BANNER}{id:D5}";

    public static string GetHome_InfoBanner_SpriteName(int id) => $"{CS_HOME_INFO_BANNER}{id:D5}";

    public static string GetHome_ButtonText_SpriteName(int id) => $"{CS_HOME_BUTTON_TEXT}{id:D5}";

    public static string GetHome_ButtonImage_SpriteName(int id) => $"{CS_HOME_BUTTON_IMAGE}{id:D5}";

    public static string FactionImageChoice_SpriteName(int id) => $"{CP_FACTION_IMAGE_CHOICE}{id:D3}";

    public static string FactionHomeImageLogo_SpriteName(int id) => $"{CS_FACTION_HOME_IMAGE_LOGO}{id:D3}";

    public static string FactionHomeImageLogoBg_SpriteName(int id) => $"{CS_FACTION_HOME_IMAGE_LOGO_BG}{id:D3}";

    /// <summary>
    /// Numbers below 1 show the first title: 0 gives "player_title_icon_0000001".
    /// </summary>
    public static string PLAYER_TITLE_SPRITE_NAME(int icon) => $"player_title_icon_{Math.Max(icon, 1):D7}";

    /// <summary>
    /// A full path to a single picture, with the number unpadded and unlimited: 5 ends in
    /// "player_title_icon_5.png", not in seven digits as above.
    /// </summary>
    public static string RANKMATCH_TITLE_PATH(int title) =>
        $"Assets/Graphics/ToAtlasImage/player_title_icon/player_title_icon_{title}{DefinePaths.PNG_EXTENSION}";

    public static string SHOP_CHARASOUL_SPRITE_NAME(int id) => GetCharaSoul_SpriteName(id);

    /// <summary>
    /// Each group has an atlas of its own, so the number goes into the atlas path as well as into
    /// the sprite name. Group 12 asks for "SpriteAtlas_shop_banner_00012" and in it
    /// "shop_banner_m_00012".
    /// </summary>
    public static string SHOP_EXCHANGE_BANNER_NORMAL_PATH(int group) => $"{TO_ATLAS_PATH}SpriteAtlas_shop_banner_{group:D5}{ATLAS_EXTENSION}";

    public static string SHOP_EXCHANGE_BANNER_EVENT_PATH(int eventId) => $"{TO_ATLAS_PATH}SpriteAtlas_shop_banner_event_{eventId:D5}{ATLAS_EXTENSION}";

    public static string SHOP_EXCHANGE_BANNER_NORMAL_NAME(int group) => $"shop_banner_m_{group:D5}";

    public static string SHOP_EXCHANGE_BANNER_EVENT_NAME(int eventId) => $"shop_banner_m_event_{eventId:D5}";

    /// <summary>
    /// Returns only the sprite name; it belongs to the big character icons of DefinePaths, so the
    /// atlas has to come from there too.
    /// </summary>
    public static string MILE_EXCHANGE_CHARA_ICON(int id) => DefinePaths.Item_CHARA_BIG_SPRITEATLAS_SpriteName(id);

    /// <summary>
    /// The P is a capital here and small on the name board below: player 2 gives "2P" and "2p".
    /// </summary>
    public static string COOP_INGAME_PLAYER_NUMBER_FOR_DAMAGE_TEXT(int player) => $"ob_UI_Coop_{player}P";

    public static string COOP_AWARD_PLAYER_NAME_BOARD(int player) => $"ob_UI_Award_PlayerNameBoard_{player}p";

    /// <summary>
    /// Takes the rank of a prize, while the sentence below takes its type; both are plain numbers,
    /// so the compiler does not notice a mix-up.
    /// </summary>
    public static string COOP_AWARD_ICON_SPRITE_NAME(int prizeRank) => $"ob_UI_icon_Award_{prizeRank:D3}";

    public static string COOP_AWARD_SENTENCE_SPRITE_NAME(int prizeType) => $"ob_UI_Sentence_Award_{prizeType:D3}";
}
