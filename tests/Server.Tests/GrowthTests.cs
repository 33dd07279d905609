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
            account.Store(BigBottle, 200);
            account.Store(LimitCrystal, 11);
        });

        await Teach(100);
        Assert.Equal(100, await Level());
        Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(() => Teach(1))).Code);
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
    public async Task A_skill_board_opens_piece_by_piece_and_all_or_nothing()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var hero = (await player.State()).characters![0];
        server.Arrange(player, account =>
        {
            foreach (var item in account.Masters.Table<_SD_ItemMaster>().ToArray())
                account.Store(item.ID, 100_000);
        });
        var before = await player.State();

        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => Open(111, 131))).Code);
        Assert.Equal(before.items, (await player.State()).items);
        await Open(111, 112);

        Assert.Equal("6", (await player.State()).characters![0].skill_board_status);
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => Open(111))).Code);

        Task Open(params int[] positions) => player.Send(Endpoints.OpenSkillBoardApi, new(hero.id, [.. positions]));
    }

    [Fact]
    public async Task Equipment_opens_its_slots_on_the_way_to_the_highest_rank_and_cannot_be_sold_while_worn()
    {
        const int withSlots = 21140;
        int[] own = [];
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account =>
        {
            account.Store(KnownItem.Coin, 10_000_000);
            account.Store(KnownItem.EquipmentMaterial, 10_000);
            account.Grant(RewardCategory.EQUIPMENT, withSlots, 1);
            own = account.Masters.Table<_SD_EquipmentMaster>().Find(withSlots)!.subslot_ability_id!;
        });
        var sword = (await player.State()).equipments!.Find(equipment => equipment.equipment_master_id == withSlots)!;

        for (var rank = 1; rank < 10; rank++)
            await player.Send(Endpoints.PowerUpEquipmentApi, new(sword.id));
        Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.PowerUpEquipmentApi, new(sword.id)))).Code);

        var state = await player.State();
        var grown = state.equipments!.Find(equipment => equipment.id == sword.id)!;
        Assert.Equal(10, grown.custom_rank);
        Assert.NotEmpty(grown.slots);
        Assert.All(grown.slots.Zip(own), slot => Assert.True(slot.Second > 0 ? slot.First.sub_slot_ability_id == slot.Second : slot.First.sub_slot_ability_id is >= 1011 and <= 1055));

        await player.Send(Endpoints.SaveFormationApi, new([Wearing(state.formations![0], sword.id)]));
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => player.Send(Endpoints.SellEquipmentApi, new([sword.id])))).Code);
        await player.Send(Endpoints.SaveFormationApi, new([state.formations[0]]));
        await player.Send(Endpoints.SellEquipmentApi, new([sword.id]));
        Assert.DoesNotContain((await player.State()).equipments!, equipment => equipment.id == sword.id);
    }

    [Fact]
    public async Task A_relic_takes_no_more_than_it_can_use()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => account.Store(CrystalStone, 100_000));

        await player.Send(Endpoints.PowerUpCrystalApi, new(1, 100_000));

        var state = await player.State();
        Assert.Equal(60, state.player_crystals![0].level);
        Assert.Equal(100_000 - state.player_crystals[0].exp, state.CountOf(CrystalStone));
    }

    [Fact]
    public async Task A_party_keeps_only_what_can_stand_where_it_was_put()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var state = await player.State();
        var (hero, sword) = (state.characters![0].id, state.equipments![0].id);
        var sent = state.formations![2] with
        {
            party_name = "とてもながいパーティのなまえ",
            characters = [new(hero, sword, sword, [sword]), new(hero, sword, null, [null]), new(999, 999, null, [])],
        };

        await player.Send(Endpoints.SaveFormationApi, new([sent, sent with { id = 77 }]));

        var saved = (await player.State()).formations!;
        PlayerFormationCharacters empty = new(null, null, null, [null]);
        Assert.Equal(10, saved.Count);
        Assert.Equal("とてもながいパーティのな", saved[2].party_name);
        Assert.Equal([new(hero, sword, null, [null]), empty, empty, empty, empty, empty], saved[2].characters);
    }

    private static PlayerFormation Wearing(PlayerFormation party, long weapon) => party with
    {
        characters = [party.characters[0]! with { player_weapon_id = weapon }, .. party.characters.Skip(1)],
    };
}
