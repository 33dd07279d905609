/*
 * Works out the name of each picture that a record needs and adds a fault to the content when the
 * sprite store has none by that name. The list All pairs a table with a function from record to
 * picture name; Of builds each entry and reads from the function's own source text which column to
 * blame. Check then walks the entries and their records.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>The pictures that the game asks for by a number of a master table.</summary>
internal static partial class MasterPictures
{
    /// <summary>
    /// The format pads the number with zeros to a fixed width: gra_id 10100100 with D9 gives
    /// cmn_icon_cha_010100100. A table with several entries has each of its pictures checked
    /// separately. A function returns null where a record needs no picture, as with a bannar_id of
    /// 0. Each function must call its parameter row and write the number with a format, because
    /// NumberedField searches the text for exactly that.
    /// </summary>
    private static readonly Picture[] All =
    [
        Of<_SD_CharaMaster>(row => $"cmn_icon_cha_{row.gra_id:D9}"),
        Of<_SD_CharaMaster>(row => $"form_icon_cha_mini_{row.gra_id:D9}"),
        Of<_SD_CharaMaster>(row => $"cha_big_{row.gra_id:D9}"),
        Of<_SD_CharaSkillMaster>(row => $"cmn_skill_icon_{row.skill_icon_id:D4}"),
        Of<_SD_CharaSkillMaster>(row => $"sp_skill_icon_{row.skill_icon_id:D4}"),
        Of<_SD_CharaAbilityMaster>(row => $"cmn_skill_icon_{row.gra_panel_id:D4}"),
        Of<_SD_CountryMaster>(row => $"buildup_emblem{row.icon_id:D2}"),
        Of<_SD_CrystalMaster>(row => $"labo_icon_{row.image_id:D4}"),
        Of<_SD_PlayerBadgeMaster>(row => $"player_title_icon_{row.player_title_icon:D7}"),
        Of<_SD_EnemyMaster>(row => $"cmn_icon_enm_{row.gra_id:D9}"),
        Of<_SD_EnemySkillMaster>(row => $"cmn_skill_icon_{row.icon_id:D4}"),
        Of<_SD_ItemMaster>(row => row.item_type switch
        {
            itemmaster_item_type_DEF.CHARASOUL => $"icon_soul_{row.image_id:D9}",
            itemmaster_item_type_DEF.STAMP => $"icon_stamp_{row.image_id:D3}",
            _ => $"icon_item_{row.image_id:D5}",
        }),
        Of<_SD_EquipmentMaster>(row => row.equipment_category switch
        {
            equipment_category_DEF.WEAPON => $"icon_wep_s_{row.icon_id:D5}",
            equipment_category_DEF.ARMOR => $"icon_arm_s_{row.icon_id:D5}",
            _ => $"icon_ace_s_{row.icon_id:D5}",
        }),
        Of<_SD_ExchangeShopGroupMaster>(row => $"shop_banner_m_{row.banner_id:D5}"),
        Of<_SD_QuestAreaMaster>(row => row.quest_category_id switch
        {
            QuestCategory_DEF.EVENT => $"quest_banner_s_event_{row.banner_filename:D5}",
            QuestCategory_DEF.COOP => $"quest_banner_s_event_coop_{row.banner_filename:D5}",
            QuestCategory_DEF.TRAINING => $"quest_banner_s_training_{row.banner_filename:D5}",
            _ => $"quest_banner_s_story_{row.banner_filename:D5}",
        }),
        Of<_SD_QuestAdviceLotteryMaster>(row => $"quest_advice_image_{row.defeat_tips_id:D3}"),
        Of<_SD_CoopBattlePrizeMaster>(row => $"ob_UI_icon_Award_{row.prize_rank:D3}"),
        Of<_SD_CoopBattlePrizeMaster>(row => $"ob_UI_Sentence_Award_{row.prize_type:D3}"),
        Of<_SD_GachaCoreMaster>(row => $"home_banner_{row.bg_id:D5}"),
        Of<_SD_GachaCoreMaster>(row => $"gacha_bg_{row.bg_id:D5}_01"),
        Of<_SD_BannerMaster>(row => $"home_banner_{row.asset_id:D5}"),
        Of<_SD_HomeBgMaster>(row => $"home_bg_{row.bg_id:D3}_01"),
        Of<_SD_LoginBonusMaster>(row => $"login_bonus_bg_{row.bg_id:D5}_01"),
        Of<_SD_EventMaster>(row => row.bannar_id > 0 ? $"shop_banner_m_event_{row.bannar_id:D5}" : null),
        Of<_SD_EventMaster>(row => row.guide_display_banner > 0 ? $"boxgacha_banner_{row.guide_display_banner:D5}" : null),
        Of<_SD_EventShopGroupMaster>(row => $"shop_banner_m_event_{row.banner_id:D5}"),
        Of<_SD_EventBoxGachaMaster>(row => $"boxgacha_bg_{row.bg_id:D5}_01"),
        Of<_SD_EventBannerMaster>(row => $"home_logo_{row.asset_id:D5}"),
        Of<_SD_EventButtonPromotionMaster>(row => $"home_bt_event_txt_{row.text_id:D5}"),
        Of<_SD_EventButtonPromotionMaster>(row => $"home_bt_event_{row.image_id:D5}"),
        Of<_SD_MatchButtonPromotionMaster>(row => $"home_bt_event_txt_{row.text_id:D5}"),
        Of<_SD_MatchButtonPromotionMaster>(row => $"icon_item_{row.image_id:D5}"),
        Of<_SD_MatchBannerMaster>(row => $"fight_banner_ranking_{row.asset_id:D5}"),
        Of<_SD_ClubMaster>(row => $"faction_img_choice_{row.image_id:D3}"),
        Of<_SD_ClubMaster>(row => $"home_icon_faction_{row.image_id:D3}"),
    ];

    /// <summary>
    /// Only looks and reports: a missing picture does not stop the walk, and a record that lacks
    /// two pictures gets two faults.
    /// </summary>
    public static void Check(MasterContent content, SpriteStore sprites)
    {
        foreach (var (table, field, name) in All)
        {
            foreach (var record in content.Records(table))
            {
                // The null test comes first, so the store is asked only for pictures that a record
                // really needs.
                if (name(record.Value) is { } picture && sprites.Find(picture) is null)
                    content.Faults.Add(record.Fault(field, $"there is no picture {picture}").Message);
            }
        }
    }

    /// <param name="text">The function as it stands above: it tells by which field the picture is found.</param>
    private static Picture Of<T>(Func<T, string?> name, [CallerArgumentExpression(nameof(name))] string text = "") where T : class =>
        new(MasterTableList.All.First(table => table.RecordType == typeof(T)), NumberedField().Match(text).Groups[1].Value, record => name((T)record));

    /// <summary>
    /// Takes the first field followed directly by a colon, which is the one being formatted. In the
    /// function for items, row.item_type is followed by a space and skipped, and row.image_id:D9
    /// gives image_id. Only that first match is used, so the branches of a switch should format the
    /// same field. With a differently named parameter nothing matches and the fault would name no
    /// column.
    /// </summary>
    [GeneratedRegex(@"row\.(\w+):")]
    private static partial Regex NumberedField();

    /// <summary>
    /// Name takes an object so that entries for different record types fit in one array. Of picks
    /// the table by the same type that it casts to, which keeps the cast valid.
    /// </summary>
    private sealed record Picture(MasterTableInfo Table, string Field, Func<object, string?> Name);
}
