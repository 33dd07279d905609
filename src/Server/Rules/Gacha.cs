using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using CostType = Orvel.Masters.gachabuttonmaster_cost_type_DEF;

namespace Orvel.Server.Rules;

static class Gacha
{
    /// <summary>So many cards of a player bring somebody new wherever they can.</summary>
    public const int FirstCards = 10;

    public static RollGachaResult Roll(Account account, RollGachaRequest request)
    {
        var button = account.Masters.Require<_SD_GachaButtonMaster>(request.gacha_button_id);
        var gacha = account.Masters.Require<_SD_GachaCoreMaster>(button.gacha_master_id);
        if (request.play_count != 1)
            throw Refusal.Malformed("A button is pressed once at a time.");
        if (!account.Now.IsWithin(gacha.start_date, gacha.end_date))
            throw Refusal.NotOpen($"Gacha {gacha.ID} is closed.");
        GachaButtons.Press(account, button);
        Pay(account, gacha, button, request.is_ticket);

        var cards = Draw(account, button);
        var shown = cards.Select(card => account.Grant(RewardCategory.CHAR, card, 1)[0]).ToArray();
        Missions.Count(account, missionmaster_judge_type_DEF.GET_GACHA_NUM, cards.Length);
        return new RollGachaResult(
            0,
            [.. cards],
            [.. shown.Select(card => card.to_soul_count ?? 0)],
            [.. shown.Select(card => card.to_piece_count ?? 0)],
            GachaBonuses.Grant(account, gacha, button, cards));
    }

    private static void Pay(Account account, _SD_GachaCoreMaster gacha, _SD_GachaButtonMaster button, bool withTickets)
    {
        if (button.cost_type == CostType.TICKET_ONLY || (button.cost_type == CostType.NORMAL_GACHA && withTickets))
            PayTickets(account, gacha.ticket_id ?? [], button.roll_count);
        else if (button.cost_type == CostType.PAID_ORB_ONLY)
            account.Pay(KnownItem.PaidOrb, button.cost);
        else
            account.PayOrbs(button.cost);
    }

    /// <summary>One ticket a card.</summary>
    private static void PayTickets(Account account, int[] tickets, int cards)
    {
        var usable = tickets.Where(account.CanUse).ToArray();
        if (usable.Sum(ticket => (long)account.Held(ticket)) >= cards)
            account.PayFrom(usable, cards);
        else if (tickets.Sum(ticket => (long)account.Held(ticket)) >= cards)
            throw new Refusal(AppErrorCode_DEF.EXPIRE_ITEM, "The tickets have expired.");
        else
            throw Refusal.TooFew($"{cards} tickets are needed.");
    }

    /// <summary>Only the last card of a press can be promised to be good. It is drawn first, as the others may take turns with it.</summary>
    private static int[] Draw(Account account, _SD_GachaButtonMaster button)
    {
        var world = account.Transaction.World;
        var odds = GachaOdds.Of(world, button.gacha_master_id);
        List<int> cards = [Draw(account, GachaOdds.Of(world, button.gacha_master_id, button.awake_guaranteed_min), [])];
        while (cards.Count < button.roll_count)
            cards.Add(Draw(account, odds, cards));
        return [.. cards.Skip(1), cards[0]];
    }

    /// <summary>
    /// Some let others of the same rarity go first, as the page of the odds says: whom the story will still bring, and among a
    /// player's first cards whom he has already.
    /// </summary>
    /// <param name="cards">Those of the same press that are drawn already, the promised one first.</param>
    private static int Draw(Account account, List<GachaChance> odds, List<int> cards)
    {
        var drawn = Draw(account.Dice, odds);
        var welcome = Prefer(odds.FindAll(chance => chance.Rarity == drawn.Rarity), friend => !IsAwaited(account, friend));
        if (account.Gachas.player_gachas.Sum(gacha => gacha.total_roll_count) + cards.Count < FirstCards)
        {
            welcome = Prefer(welcome, friend => friend != cards.FirstOrDefault());
            welcome = Prefer(welcome, friend => !cards.Contains(friend));
            welcome = Prefer(welcome, friend => account.FindCharacter(friend) == null);
        }
        return welcome.Contains(drawn) ? drawn.CharacterId : Draw(account.Dice, welcome).CharacterId;
    }

    /// <summary>All of them, where nobody would be left.</summary>
    private static List<GachaChance> Prefer(List<GachaChance> chances, Predicate<int> isPreferred) =>
        chances.FindAll(chance => isPreferred(chance.CharacterId)) is { Count: > 0 } preferred ? preferred : chances;

    private static GachaChance Draw(Random dice, List<GachaChance> odds) => Lot.Draw(dice, odds, place => odds[place].Chance);

    private static bool IsAwaited(Account account, int character) =>
        account.FindCharacter(character) == null
        && account.Masters.Table<_SD_QuestMaster>().First(quest => quest.first_clear_item.Any(reward =>
            reward.item_category_id == RewardCategory.CHAR && reward.item_id == character)) != null;
}
