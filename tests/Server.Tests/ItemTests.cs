/*
 * Compares what recovery and experience items do with the numbers in their own descriptions. The
 * whole test runs inside one Arrange call and uses the rules on the account directly, without
 * requests; its local function Check tries every usable item of a type. Afterwards it makes sure
 * that things of the wrong type or out of season are refused even when the player holds them.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Orvel.Masters;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

/// <summary>Things do what their texts promise.</summary>
public sealed class ItemTests
{
    [Fact]
    public async Task Who_rests_eats_or_learns_gets_what_he_reads()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            var (hero, rules) = (account.Characters.First(), account.Content.Stamina);
            account.Stamina = account.Stamina with { stamina = 1000 };
            Stamina.Recover(account, new("daily"));
            // Each kind of orb is stored in the full amount of the cost. The sum over all kinds is
            // compared, so it does not matter which kind pays.
            Array.ForEach(KnownItem.Orbs, x => account.Store(x, rules.OrbRecoveryCost));
            var orbs = KnownItem.Orbs.Sum(account.Held);
            Stamina.Recover(account, new("charge"));
            Assert.Equal(rules.OrbRecoveryCost, orbs - KnownItem.Orbs.Sum(account.Held));
            Assert.Equal(1000 + rules.FreeRecovery + rules.OrbRecovery, Stamina.Held(account));
            Check(itemmaster_item_type_DEF.STAMINA_R, @"スタミナを(\d+)回復", item => Stamina.Recover(account, new("item", item, 2)), () => Stamina.Held(account));
            Check(itemmaster_item_type_DEF.EXP, @"経験値\+([\d,]+)", item => CharacterGrowth.PowerUp(account, new("level-up", hero.id, null, [new(item, 2)])), () => account.Characters[hero.id].exp);

            account.Store(KnownItem.SoulPiece, 1);
            Assert.Throws<Refusal>(() => CharacterGrowth.PowerUp(account, new("level-up", hero.id, null, [new(KnownItem.SoulPiece, 1)])));
            Assert.Throws<Refusal>(() => Stamina.Recover(account, new("item", KnownItem.SoulPiece, 1)));
            var outOfSeason = account.Masters.Table<_SD_ItemMaster>().First(x => x.item_type == itemmaster_item_type_DEF.STAMINA_R && !account.CanUse(x.ID))!.ID;
            // It is stored first, so the refusal cannot come from having none.
            account.Store(outOfSeason, 1);
            Assert.Throws<Refusal>(() => Stamina.Recover(account, new("item", outOfSeason, 1)));

            void Check(int type, string promise, Action<int> use, Func<long> read)
            {
                var things = account.Masters.Table<_SD_ItemMaster>().Where(x => x.item_type == type && account.CanUse(x.ID));
                Assert.NotEmpty(things);
                // Two of each are stored and used at once, so the gain must be twice the number in
                // the text: "+1,000" has to give 2,000. AllowThousands reads the comma, and a text
                // without the promise fails as well, because there is no number to parse.
                Assert.All(things, thing =>
                {
                    account.Store(thing.ID, 2);
                    var before = read();
                    use(thing.ID);
                    Assert.Equal(2 * long.Parse(Regex.Match(thing.exp_text, promise).Groups[1].Value, NumberStyles.AllowThousands, CultureInfo.InvariantCulture), read() - before);
                });
            }
        });
    }
}
