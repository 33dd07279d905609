/*
 * Pins down the names of assets, the texts shown to players, the affinity of attributes and the
 * daily reset. Names and texts are tables whose rows hold the value computed by the game first and
 * the expected one second; two theories merely compare them. The reset test sets the server clock
 * instead and measures the time left.
 */
using Orvel.Masters;

namespace Orvel.Game.Tests.Core;

public sealed class DefineTests : GameTest
{
    /// <summary>
    /// xUnit reads this static property without an instance of the class, so the calls in it cannot
    /// rely on what a test's constructor sets up. Where the expected name is empty, a label such as
    /// "resistance: " stands before both sides. [^9..] compares just the last nine characters.
    /// Several rows mark a border: resistance 18 still has an icon, 19 has none, and a quest path
    /// exists for 5 but not for 7.
    /// </summary>
    public static TheoryData<string, string> Names => new()
    {
        { DefinePaths.MENU_BACKGROUND_PATH(0), "Assets/ToDoToAssetBandle/Image/Home_BG/001/home_bg_001" },
        { DefinePaths.OUTGAME_EPISODE_BACKGROUND_PATH(8)[^9..], "ADV_bg_01" },
        { DefinePaths.OUTGAME_EPISODE_BACKGROUND_PATH(9)[^9..], "ADV_bg_08" },
        { DefinePaths.INGAME_ENEMY_PREFABPATH(1), "Assets/ToDoToAssetBandle/InGameParts/Enemys/Enemy_000000001.prefab" },
        { "motion: " + DefinePaths.GetAnimationPrefabPath(""), "motion: " },
        { DefinePaths.RESIST_ICON_SpriteName(1, isRed: true), "cmn_skill_icon_0013" },
        { DefinePaths.RESIST_ICON_SpriteName(18, isRed: false), "cmn_skill_icon_0182" },
        { "resistance: " + DefinePaths.RESIST_ICON_SpriteName(19, isRed: true), "resistance: " },
        { DefinePaths.EQUIP_CATEGORY_ICON_SpriteName(1, 4, isRed: false), "cmn_skill_icon_0086" },
        { DefinePaths.Item_CUSTOMRANK_SPRITEATLAS_SpriteName(10), "buildup_icon_custom rank_cr1" },
        { DefinePaths.FormationEquip_RAREWAKU_SpriteName(5, 4), "form_bt_equip_fire_eff_r5" },
        { DefinePaths.FormationEquip_RAREWAKU_SpriteName(5, 0), "form_bt_equip_eff_r5" },
        { DefinePaths.FormationEquip_RAREWAKU_SpriteName(1, 4), "form_bt_equip" },
        { DefinePaths.GetRankIconName("rank_", 3, 2), "rank_s2" },
        { DefineTexture.GetQuestBanner_AtlasPath(4, 7, 0), "Assets/ToDoToAssetBandle/Atlas/SpriteAtlas_QuestBanner_CommonParts.spriteatlas" },
        { DefineTexture.GetQuest_S_Banner_SpriteName(3, 7, 0), "quest_banner_s_training_daily_00007" },
        { DefineTexture.GetQuest_M_Banner_SpriteName(3, 7, 1), "quest_banner_m_training_00007" },
        { DefineTexture.SKILL_BOARD_SPRITE_NAME(11, BoardUnlockState.Unlocked), "board_icon_ability2_on" },
        { DefineTexture.SKILL_BOARD_SPRITE_NAME(99, BoardUnlockState.Lock), "_off" },
        { DefineTexture.PLAYER_TITLE_SPRITE_NAME(0), "player_title_icon_0000001" },
        { DefineOutGameUI.GetQuestPath(5), "Coop/QuestListCoop" },
        { DefineOutGameUI.GetQuestPath(7), "" },
    };

    /// <summary>
    /// Points are filled up to four digits with grey zeros, so 7 shows three of them and 1000 none.
    /// 3725 seconds are 1 hour, 2 minutes and 5 seconds, and times stop at 99:00:00. User IDs have
    /// nine digits: 42 is filled up from the left, and of ten digits the last is cut. 51 hours
    /// become 2 days and 3 hours, while an even 2 days drop the hours. A limit already past reads
    /// as less than a minute, but the short form shows 59 seconds as one minute.
    /// </summary>
    public static TheoryData<string, string> Texts => new()
    {
        { DefineTexts.TrickPointText(7), "<color=#808080FF>000</color>7" },
        { DefineTexts.TrickPointText(1000), "1000" },
        { DefineTexts.TrickPointText(-1), "<color=#808080FF>" },
        { DefineTexts.INGAMEMENU_STATUS_TIME_TEXT(3725), "01:02:05" },
        { DefineTexts.INGAMEMENU_STATUS_TIME_TEXT(400 * 3600), "99:00:00" },
        { DefineTexts.GetParamText(0), "+0" },
        { DefineTexts.OUTGAME_USER_ID(42, " "), "000 000 042" },
        { DefineTexts.OUTGAME_USER_ID(1234567890, ""), "123456789" },
        { DefineTexts.BadStatusResistExplan("毒"), "<color=#DD2F2F>【毒】で無効化可能</color>" },
        { DefineTexts.GetQuestRecommendedLeveltext(0), "推奨：Lv.1 以上" },
        { QuestMission(90), "1分30秒以内にクリア" },
        { QuestMission(120), "2分以内にクリア" },
        { QuestMission(45), "45秒以内にクリア" },
        { DefineDateTime.GetLimitTime(TimeSpan.FromHours(51)), "2 日と3 時間" },
        { DefineDateTime.GetLimitTime(TimeSpan.FromDays(2)), "2 日" },
        { DefineDateTime.GetLimitTime(TimeSpan.FromSeconds(-5)), "1分未満" },
        { DefineDateTime.GetLimitTime_Short(TimeSpan.FromSeconds(59)), "1分" },
        { DefineDateTime.GetLastPlayTime(DefineDateTime.UNIXEPOCH.AddDays(366), DefineDateTime.UNIXEPOCH), "最終プレイ 1年以上前" },
        { DefineDateTime.GetPlayTime(DefineDateTime.UNIXEPOCH, DefineDateTime.UNIXEPOCH.AddHours(25)), "1日1時間" },
    };

    [Theory]
    [MemberData(nameof(Names))]
    public void Assets_are_called_by_their_names(string name, string expected) => Assert.Equal(expected, name);

    [Theory]
    [MemberData(nameof(Texts))]
    public void Values_read_as_players_expect(string text, string expected) => Assert.Equal(expected, text);

    /// <summary>
    /// The attributes 1 to 6 form a ring: 1 beats 2, and 6 beats 1 again. The loser of a pair gets
    /// -1, attributes that are not neighbours get 0, and so does attacker 0, which has no attribute
    /// to beat with.
    /// </summary>
    [Theory]
    [InlineData(6, 1, 1)]
    [InlineData(1, 6, -1)]
    [InlineData(1, 2, 1)]
    [InlineData(1, 4, 0)]
    [InlineData(0, 1, 0)]
    public void Each_attribute_beats_the_next(int attacker, int defender, int affinity) =>
        Assert.Equal(affinity, DefineEtc.CheckAtributeCompati(attacker, defender));

    /// <summary>
    /// One minute before four the time left is that minute; at four sharp a whole new day of 1440
    /// minutes begins. The hours are those of the +09:00 offset, whatever zone the machine is in.
    /// </summary>
    [Theory]
    [InlineData("2026-03-02T03:59:00+09:00", 1)]
    [InlineData("2026-03-02T04:00:00+09:00", 24 * 60)]
    public void The_day_resets_at_four(string now, int minutesLeft)
    {
        // The clock takes seconds since the Unix epoch, so the offset is already worked in.
        ServerClock.Instance.SetTime(DateTimeOffset.Parse(now).ToUnixTimeSeconds(), ServerClockKind.NORMAL);

        Assert.Equal(minutesLeft, DefineDateTime.GetResetPeriodTimeSpan().TotalMinutes, 0.1);
    }

    /// <summary>
    /// Type 5 is the mission with a time limit, and its target value is in seconds: 90 reads as 1
    /// minute 30 seconds, 120 as 2 minutes without seconds.
    /// </summary>
    private static string QuestMission(int seconds) => DefineTexts.GetQuestMissinExplainText(
        new _SD_QuestMissionMaster { quest_mission_type = 5, quest_mission_target_value = seconds });
}
