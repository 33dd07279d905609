/*
 * Tests what makes characters, equipment and relics stronger, and what a saved party may hold.
 * Each test joins a test server, stores the material it needs through Arrange, sends requests and
 * reads the state again, since only a new read shows what the server has kept. Most of them go up
 * to a limit and then one step beyond, with enough material in hand that the refusal comes from
 * the limit, and some also check that a refusal or a surplus costs nothing.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

public class GrowthTests
{
    private const int BigBottle = 10050030;
    private const int LimitCrystal = 10040210;
    private const int CrystalStone = 10040310;

    [Fact]
    public async Task A_character_grows_to_its_cap_and_the_cap_can_be_raised()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var hero = (await player.State()).characters![0];
        server.Arrange(player, account =>
        {
            // Half of the bottles are for the way to level 100, the other half for the way from
            // there to 120.
            account.Store(BigBottle, 200);
            account.Store(LimitCrystal, 11);
        });

        await Teach(100);
        Assert.Equal(100, await Level());
        // At the cap even one bottle is refused, and it is not used up: the second hundred below
        // is still complete.
        Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(() => Teach(1))).Code);
        // Four raises lift the cap from 100 to 120 and use up all eleven crystals, as the last
        // check shows. A fifth is refused.
        for (var step = 0; step < 4; step++)
            await player.Send(Endpoints.OpenLimitLevelCharacterApi, new(hero.id));
        Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(() =>
            player.Send(Endpoints.OpenLimitLevelCharacterApi, new(hero.id)))).Code);
        await Teach(100);

        Assert.Equal(120, await Level());
        Assert.Equal((0, 0), ((await player.State()).CountOf(BigBottle), (await player.State()).CountOf(LimitCrystal)));

        Task Teach(int bottles) => player.Send(
            Endpoints.PowerUpCharacterApi, new("level-up", hero.id, null, [new PowerUpCharacterItem(BigBottle, bottles)]));

        async Task<int> Level() => (await player.State()).characters![0].level;
    }

    [Fact]
    public async Task Nobody_has_more_than_five_stars()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var hero = (await player.State()).characters![0];
        // Far more than the stars need, so that the last refusal comes from the limit of five and
        // not from missing items.
        server.Arrange(player, account => account.Store(account.Masters.GetCharaData(hero.character_master_id)!.awaken_item_id, 1000));

        // Starts from the stars the hero already has, so the test holds for whichever character
        // comes first.
        for (var stars = hero.awaken_level; stars < 5; stars++)
            await Awaken();

        Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(Awaken)).Code);

        Task Awaken() => player.Send(Endpoints.PowerUpCharacterApi, new("awaking", hero.id));
    }

    [Fact]
    public async Task A_skill_board_opens_piece_by_piece_and_all_or_nothing()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var hero = (await player.State()).characters![0];
        server.Arrange(player, StateExtensions.StoreEverything);
        var before = await player.State();

        // Piece 111 can be opened, as the next request shows, but 131 cannot yet. The whole
        // request must fail, and the items must be the same as before.
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => Open(111, 131))).Code);
        Assert.Equal(before.items, (await player.State()).items);
        await Open(111, 112);

        Assert.Equal("6", (await player.State()).characters![0].skill_board_status);
        // A piece that is open already cannot be opened again.
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => Open(111))).Code);
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => Open(214))).Code);
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => Open(114, 121))).Code);
        // Nothing but the stars changes between the refused request for 114 and 121 and the same
        // request below, so the stars must have been the reason.
        server.Arrange(player, account => account.Characters.Set(account.Characters.First() with { awaken_level = 3 }));
        await Open(114, 121); // which asks for three stars

        Task Open(params int[] positions) => player.Send(Endpoints.OpenSkillBoardApi, new(hero.id, [.. positions]));
    }

    /// <summary>Each opens at the grade that is written on it, with the ability that is, or with one of those that chance can bring there.</summary>
    [Fact]
    public async Task Equipment_opens_its_slots_on_the_way_to_the_highest_grade()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            account.StoreEverything();
            foreach (var master in account.Masters.Table<_SD_EquipmentMaster>().Rows)
            {
                account.Grant(RewardCategory.EQUIPMENT, master.ID, 1);
                // A granted piece is added at the end, so the last one is that of this round.
                var piece = account.Equipments[^1].id;
                // A new piece has grade 1 and each call adds one grade, so the loop ends at the
                // highest.
                for (var grade = 2; grade <= Limits.EquipmentRank; grade++)
                {
                    EquipmentGrowth.PowerUp(account, new(piece));
                    // A slot is there as soon as the grade reaches its open rank. With slots that
                    // open at 3 and 7, grade 2 has none, grade 3 has one and grade 7 has both.
                    Assert.Equal(Enumerable.Range(0, master.subslot_num).Count(x => master.SubSlotOpenRank(x) <= grade), account.Equipments[piece].slots.Count);
                }
                Assert.All(account.Equipments[piece].slots, (slot, place) => Assert.Contains(slot.sub_slot_ability_id, AbilitiesAt(place)));
                Assert.Equal(AppErrorCode_DEF.LIMIT_OVER, Assert.Throws<Refusal>(() => EquipmentGrowth.PowerUp(account, new(piece))).Code);

                // A positive ability written on the equipment is the only one allowed in that
                // slot. Where it is zero or the list is missing, any ability of the slot's lottery
                // will do.
                int[] AbilitiesAt(int slot) => master.subslot_ability_id?[slot] is > 0 and var own
                    ? [own]
                    : account.Content.SubSlotLotteries.First(x => x.ID == master.subslot_lottery_id[slot]).subslot_ability_id;
            }
        });
    }

    [Fact]
    public async Task Equipment_is_sold_for_its_grade_unless_it_is_worn()
    {
        const int Grade = 7;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var (sword, price) = (0L, 0);
        server.Arrange(player, account =>
        {
            var piece = account.Equipments.First();
            // The price depends on the grade, so the piece is raised first and the expected price
            // is worked out for the same grade.
            account.Equipments.Set(piece with { custom_rank = Grade });
            (sword, price) = (piece.id, MasterTables.GetEquipmentSalePrice(account.MasterOf(piece)!, Grade));
        });
        // Read before the refused sale, so that a refusal which paid or took something would upset
        // the difference at the end.
        var before = await player.State();

        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(Sell)).Code);
        // Takes the weapon out of every place in every party, since being worn in any of them
        // could block the sale.
        await player.Send(Endpoints.SaveFormationApi, new([.. before.formations!.Select(static x => x with { characters = [.. x.characters.Select(static place => place! with { player_weapon_id = null })] })]));
        await Sell();

        var after = await player.State();
        Assert.DoesNotContain(after.equipments!, x => x.id == sword);
        Assert.Equal(price, after.CountOf(KnownItem.EquipmentMaterial) - before.CountOf(KnownItem.EquipmentMaterial));

        Task Sell() => player.Send(Endpoints.SellEquipmentApi, new([sword]));
    }

    [Fact]
    public async Task A_relic_takes_no_more_than_it_can_use()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => account.Store(CrystalStone, 100_000));

        await player.Send(Endpoints.PowerUpCrystalApi, new(1, 1_000));
        // The second gift starts from a relic that already has 1,000, so what it takes must be
        // worked out from what is still missing and not from the full cost.
        await player.Send(Endpoints.PowerUpCrystalApi, new(1, 99_000));

        var state = await player.State();
        Assert.Equal(60, state.player_crystals![0].level);
        server.Arrange(player, account => Assert.Equal(account.Masters.GetCrystalLevelCost(account.Masters.GetCrystalData(1)!.exp_table_id, 60), state.player_crystals[0].exp));
        // One stone gives one point of experience. Whatever lies beyond the cost of level 60 stays
        // with the player.
        Assert.Equal(100_000 - state.player_crystals[0].exp, state.CountOf(CrystalStone));
    }

    [Fact]
    public async Task A_party_keeps_only_what_can_stand_where_it_was_put()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var state = await player.State();
        var (hero, sword, staff) = (state.characters![0].id, state.equipments![0].id, state.equipments[1].id);
        var sent = state.formations![2] with
        {
            party_name = "とてもながいパーティのなまえ",
            characters = [new(hero, sword, staff, [staff]), new(hero, sword, null, [null]), new(999, 999, null, [])],
        };

        // The party with id 77 does not exist. It is passed over without a refusal, and there are
        // still ten parties afterwards.
        await player.Send(Endpoints.SaveFormationApi, new([sent, sent with { id = 77 }]));

        var saved = (await player.State()).formations!;
        PlayerFormationCharacters empty = new(null, null, null, [null]);
        Assert.Equal(10, saved.Count);
        // The name of 14 characters is cut to its first 12.
        Assert.Equal("とてもながいパーティのな", saved[2].party_name);
        // What cannot stand is dropped one by one: the first place keeps hero and sword and loses
        // only the staff. The repeated hero and the unknown one leave empty places, and the party
        // is filled up to six.
        Assert.Equal([new(hero, sword, null, [null]), empty, empty, empty, empty, empty], saved[2].characters);
    }
}
