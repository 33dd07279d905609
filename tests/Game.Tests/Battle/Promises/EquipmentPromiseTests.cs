/*
 * Builds the same member with and without a piece of equipment and compares the two. The first
 * test covers the figures and abilities of each piece at each rank without a battle; the second
 * takes one piece into battle and sees whether its ability changes a strike.
 */
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game.Tests.Battle;

/// <summary>Whoever wears a piece is as much stronger as its figures say, and has its abilities. AbilityPromiseTests know what those give.</summary>
public sealed class EquipmentPromiseTests : FightersTest
{
    private const int Hero = 10100100, Strong = 60;

    [Fact]
    public void Pieces_give_their_figures_and_abilities()
    {
        var bare = Wear(null);
        Assert.All(MasterDataStore.Instance.Table<_SD_EquipmentMaster>().Where(static _ => true), piece =>
        {
            // Slots without an ability hold no positive id and are not handed on.
            int[] own = [.. piece.subslot_ability_id.Where(static x => x > 0)];
            for (var rank = 1; rank <= piece.hp_value.Length; rank++)
            {
                var worn = Wear(new FormEquipment(piece.ID, rank, [.. own]));
                // Ranks count from 1 and the arrays from 0, so rank 1 reads the first entry.
                Assert.Equal((piece.hp_value[rank - 1], piece.attack_power_value[rank - 1], piece.trick_attack_value[rank - 1]), (worn.hp - bare.hp, worn.attack_Power - bare.attack_Power, worn.trick_attack - bare.trick_attack));
                Assert.Equal([.. bare.abilitylist, .. own], worn.abilitylist);
            }
        });
    }

    /// <summary>His own ability adds 8%, that of his hammer 20%.</summary>
    [Fact]
    public void Members_bring_them_into_battle()
    {
        const int Hammer = 21230, StrongerAtFirst = 5021;
        Renew();
        Begin(With(new FormEquipment(Hammer, 1, [StrongerAtFirst])));
        // Two strikes are compared, so chance must not move them.
        Battle.isDamageCalcRandom = false;
        Battle.AbilityActivateCheck_BlockSet();
        var strike = StrikeNow();
        // Takes the effects of abilities away, so that the second strike is the bare one.
        Leader.abilityEffectManagerObj.SetContinueReset();
        // Shares add up: 1 + 0.08 + 0.20 = 1.28. Multiplied they would give 1.296, which the
        // tolerance of 0.01 does not let through.
        Assert.Equal(1.28f, strike / StrikeNow(), 0.01f);
    }

    private static CharaDataPool Wear(FormEquipment? piece) => CharaDataUtil.Find(With(piece), 0, null, "")!;

    private static Formation With(FormEquipment? piece)
    {
        var party = BattleParty.AtLevel(Strong, [Hero]);
        return party with { characters = [party.characters[0]! with { equipments = [piece, null, null] }] };
    }
}
