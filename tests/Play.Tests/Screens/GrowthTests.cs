/*
 * Raises and sells through the menus behind OutGame_BuildUpUI, and checks what the account holds
 * afterwards. Several tests start from Arrange, which stocks an account with what growth costs;
 * two others arrange a narrower case of their own. Where levels, grades or holdings matter,
 * ScreenHere.Account reads them from the account and not from the screen. The tests about finding
 * the way back look at the steps, the music or the top screen instead.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class GrowthTests
{
    private const int Friend = 10300100, Bottle = 10050030, Sword = 21150, Vest = 22110;

    /// <summary>To the highest level and a step beyond, a star more; a sword rises, and what nobody needs is sold.</summary>
    [Fact]
    public void Friends_and_equipment_grow_in_one_evening() => ScreenHere.Play(Arrange, static async screens =>
    {
        screens.CreateMenu<OutGame_BuildUpUI>();
        // The order of the rows counts. Levels and stars are raised in one visit to Button_level,
        // the limit on page2 only after the level has been raised; Button_back then leads to the
        // hub, where Button_grade and later Button_sell are tapped.
        await GameHere.Run(
            "tap Button_level", "sleep 1", "tap card4/touch", "sleep 1", "tap おまかせ", "tap Button_apply", "sleep 0.5", "shot artifacts/screens/level_up.png", "tap 540 600", "sleep 3",
            "tap page2", "tap Button_apply", "sleep 0.5", "shot artifacts/screens/limit.png", "sleep 3", "tap やめる", "sleep 1",
            "tap awakening", "sleep 1", "tap card1/touch", "sleep 1", "tap 覚醒する", "sleep 1", "tap 540 600", "tap OK", "sleep 1", "tap やめる", "sleep 1", "tap Button_back", "sleep 1",
            "tap Button_grade", "sleep 1", "tap EquipRow/icon1", "sleep 1", "tap Button_exec", "sleep 3", "tap とじる", "sleep 1", "tap Button_back", "sleep 1",
            "tap Button_sell", "sleep 1", "tap SellRow/icon1", "tap Button_sell", "sleep 1", "tap buttons/Button_sell", "tap OK");
        ScreenHere.Account(static account =>
        {
            var friend = account.FindCharacter(Friend)!;
            // The one limit step matches the single crystal from Arrange, and the sword stands at
            // 2 after one tap on Button_exec.
            Assert.Equal((100, 1, 3), (friend.level, friend.limit_level_step, friend.awaken_level));
            Assert.Equal(2, GradeOfSword(account));
        });
    });

    [Fact]
    public void Whoever_taps_a_grade_to_its_end_pays_for_no_other() => ScreenHere.Play(Arrange, static async screens =>
    {
        screens.CreateMenu<OutGame_BuildUpUI>();
        await GameHere.Run("tap Button_grade", "sleep 1", "tap EquipRow/icon1", "sleep 1");
        // However many taps fall into these four seconds, the grade may rise by one only, from 1
        // to 2. The single tap that follows must bring 3, which shows that the button still works
        // and that the materials had not simply run out.
        await GameHere.TapOn("Button_exec", seconds: 4);
        ScreenHere.Account(static account => Assert.Equal(2, GradeOfSword(account)));
        await GameHere.Run("tap Button_exec", "sleep 3");
        ScreenHere.Account(static account => Assert.Equal(3, GradeOfSword(account)));
    });

    /// <summary>Who can rise no further is asked at once for a crystal, and the button lies where his card was.</summary>
    [Fact]
    public void Whoever_taps_on_at_a_card_pays_no_crystal() => ScreenHere.Play(static account =>
    {
        Hoarder.Arrange(account);
        // ToArray takes a copy first, because Set changes the collection that is being walked. The
        // experience is set along with the level, so that the two agree at 100.
        foreach (var friend in account.Characters.ToArray())
            account.Characters.Set(friend with { level = 100, exp = account.Masters.GetThisLvUpExp_ByLv_ForChara(100) });
    }, static async screens =>
    {
        screens.CreateMenu<OutGame_BuildUpUI>();
        await GameHere.Run("tap Button_level", "sleep 1");
        // The point is fixed on the screen, not on a card: the taps go on at the same place after
        // the menu has changed under them.
        await GameHere.TapOnAt(new(746, 331), seconds: 3);
        await GameHere.Run("wait buttons/Button_apply");
        // The sum runs over all characters, so it does not matter whose card lay under the taps.
        ScreenHere.Account(static account => Assert.Equal(0, account.Characters.Sum(static x => x.limit_level_step)));
    });

    /// <summary>
    /// With grade 1 the vest is sold at once: the result is on top and the vest is gone. With grade
    /// 2 the confirmation is on top and the vest is still owned, as nobody has agreed yet.
    /// </summary>
    [Theory]
    [InlineData(1, typeof(Dialog_EquipmentSellResult))]
    [InlineData(2, typeof(Dialog_EquipmentSellConfirm))]
    public void All_of_a_rarity_are_sold_at_once_unless_one_has_been_raised(int grade, Type next) => ScreenHere.Play(account =>
    {
        account.Grant(RewardCategory.EQUIPMENT, Vest, 1);
        // Relies on the vest just granted being the last of the equipment; otherwise something
        // else would get the grade.
        account.Equipments.Set(account.Equipments[^1] with { custom_rank = grade });
    }, async screens =>
    {
        screens.CreateMenu<OutGame_EquipmentSell>();
        await GameHere.Run("tap Button_batch", "sleep 1", "tap rarity1", "tap buttons/Button_sell", "sleep 1.5", "shot artifacts/screens/sell_batch.png");
        Assert.IsType(next, MenuController.Instance.TopScreen);
        ScreenHere.Account(account => Assert.Equal(grade > 1, account.Equipments.Any(static x => x.equipment_master_id == Vest)));
    });

    /// <summary>From wherever the hub has led to.</summary>
    [Theory]
    [InlineData("tap Button_level", "sleep 1")]
    [InlineData("tap Button_grade", "sleep 1")]
    [InlineData("tap Button_sell", "sleep 1", "tap SellRow/icon1")]
    public void The_tab_of_growth_leads_back_to_all_its_ways(params string[] way) => ScreenHere.Play(Arrange, async screens =>
    {
        screens.CreateMenu<OutGame_BuildUpUI>();
        // The steps of the case come first, then the shared ending. In the third case a piece is
        // already chosen for sale when the tab is tapped.
        await GameHere.Run([.. way, "tap Footer/Button_buildup", "wait Button_relic", "sleep 1", "key Back", "wait Button_quest"]);
    });

    /// <summary>A party for duels shows everybody at level 100; who grows from there does so from his own level.</summary>
    [Fact]
    public void A_friend_shown_at_the_level_of_duels_grows_from_his_own() => ScreenHere.Play(Arrange, static async screens =>
    {
        // First throws if the friend is not owned, so Arrange has to provide her id. The menu is
        // handed the data for duels on purpose, while the account keeps its own level.
        screens.CreateMenu<OutGame_CharacterDetailUI>(static menu =>
            menu.SetData(CharacterDataCalculator.GetCurrentHaveCharacterLevelMaxData().Values.First(static x => x.masterID == Friend)));
        await GameHere.Run("tap levelUp", "sleep 1", "tap おまかせ", "shot artifacts/screens/duel_level_up.png", "tap Button_apply", "sleep 0.5", "tap 540 600", "sleep 3");
        ScreenHere.Account(static account => Assert.Equal(100, account.FindCharacter(Friend)!.level));
    });

    [Fact]
    public void The_music_of_a_skill_board_stays_there() => ScreenHere.Play(Arrange, static async screens =>
    {
        screens.CreateMenu<OutGame_BuildUpCharacterSelect>(static menu => menu.SetData(CharacterSelectListScrollView.MenuType.SkillBoard));
        await GameHere.Run("tap card1/touch", "wait Button_list", "sleep 1");
        // Has to be read before Button_back is tapped, because home's music is expected after
        // that.
        var onBoard = AudioManager.Instance.GetBGMName();
        await GameHere.Run("tap Button_back", "gone Button_list", "sleep 1");
        Assert.Equal((DefineAudio.BGM_NAME[(int)DefineAudio.BGM_ID.OUT_SKILLBOARD], DefineAudio.BGM_NAME[(int)DefineAudio.BGM_ID.OUT_HOME]), (onBoard, AudioManager.Instance.GetBGMName()));
    });

    /// <summary>The player's profile lies where the way back from a board was.</summary>
    [Fact]
    public void Going_back_by_two_taps_opens_nothing_else() => ScreenHere.Play(Arrange, static async screens =>
    {
        screens.CreateMenu<OutGame_BuildUpCharacterSelect>(static menu => menu.SetData(CharacterSelectListScrollView.MenuType.SkillBoard));
        // Both taps hit the same point a tenth of a second apart, so the second falls while the
        // board is being left. The long sleep lets a wrongly opened screen appear before the
        // check.
        await GameHere.Run("tap card1/touch", "wait Button_list", "sleep 1", "tap 110 66", "sleep 0.1", "tap 110 66", "sleep 1.5");
        Assert.IsType<OutGame_BuildUpCharacterSelect>(MenuController.Instance.TopScreen);
    });

    /// <summary>
    /// Other equipment counts as 0, so the result is the highest grade among the swords, or 0 if
    /// there is none among the pieces owned.
    /// </summary>
    private static long GradeOfSword(Account account) => account.Equipments.Max(static x => x.equipment_master_id == Sword ? x.custom_rank : 0);

    /// <summary>
    /// Adds to the account of Veteran. The item for awakening is looked up in the masters of
    /// Friend, so it follows her if that constant changes; sword and vest are there for the grade
    /// and the sale.
    /// </summary>
    private static void Arrange(Account account)
    {
        Veteran.Arrange(account);
        account.Store(Bottle, 300);
        account.Store(DefineMasterID.ITEM_SKY_CRYSTAL, 1);
        account.Store(DefineMasterID.ITEM_MATERIAL, 100);
        account.Store(account.Masters.GetCharaData(Friend)!.awaken_item_id, 60);
        account.Grant(RewardCategory.EQUIPMENT, Sword, 1);
        account.Grant(RewardCategory.EQUIPMENT, Vest, 1);
    }
}
