/*
 * Runs the box draws of an event. Roll checks the box, takes payment, removes units one by one,
 * stores what is left and then grants the prizes; Reset skips to the next box. Both go through
 * Require, which refuses closed events, and Current, which refuses a request for another box than
 * the player's. The state of the box lies in the account's event section, and a player without one
 * starts with a full box 1.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Draws units out of the boxes of an event without putting them back.</summary>
static class BoxGacha
{
    public static RollEventBoxGachaResult Roll(Account account, RollEventBoxGachaRequest request)
    {
        var gacha = Require(account, request.box_gacha_id);
        var box = Current(account, gacha, request.box_num);
        // The sum covers all units left, so the loop below cannot run out of lines. A request for
        // 11 units from a box with 10 is refused before anything is paid.
        if (request.play_count < 1 || request.play_count > box.remain_items.Sum(line => line.set_count))
            throw Refusal.LimitReached($"{request.play_count} units cannot be drawn.");
        // Widened to long before multiplying, so that a high cost times many draws does not
        // overflow an int.
        account.Pay(gacha.cost_item_id, (long)gacha.cost * request.play_count);

        var drawn = new ValueList<int>();
        for (var i = 0; i < request.play_count; i++)
            drawn.Add(TakeUnit(account.Dice, box.remain_items));
        // An emptied box is replaced at once by the next full one, so a stored box holds something
        // as long as the tables give it prizes.
        account.Events.player_event_box_gacha_states.Set(box.remain_items.Count > 0 ? box : Full(account, gacha, box.current_box_num + 1));
        Missions.Count(
            account, missionmaster_judge_type_DEF.ROLL_EVENT_BOX_GACHA, drawn.Count, Missions.OfEvent(gacha.event_master_id));
        return new RollEventBoxGachaResult(drawn, [.. drawn.Select(id => GrantPrize(account, id))]);
    }

    /// <summary>Gives up the rest of a box once its special prize is out.</summary>
    public static ResetEventBoxGachaResult Reset(Account account, ResetEventBoxGachaRequest request)
    {
        var gacha = Require(account, request.box_gacha_id);
        var box = Current(account, gacha, request.box_num);
        // One drawn unit is enough: a special prize that started with 2 units and has 1 left
        // allows the reset. A prize whose line is gone counts as 0 left.
        if (!Prizes(account, gacha, box.current_box_num).Any(prize =>
            prize.prize_rarity == event_box_gacha_prize_rarity_DEF.SPECIAL && Left(box, prize.ID) < prize.set_counts))
            throw Refusal.Malformed("The special prize is still in the box.");
        var next = Full(account, gacha, box.current_box_num + 1);
        account.Events.player_event_box_gacha_states.Set(next);
        return new ResetEventBoxGachaResult(next.current_box_num);
    }

    private static _SD_EventBoxGachaMaster Require(Account account, int id)
    {
        var gacha = account.Masters.Require<_SD_EventBoxGachaMaster>(id);
        var held = account.Masters.Require<_SD_EventMaster>(gacha.event_master_id);
        return MasterTables.IsEventNotClosed(held, account.Now) ? gacha : throw Refusal.NotOpen($"Event {held.ID} is closed.");
    }

    /// <summary>Prizes that the tables do not know any more are not in it either.</summary>
    private static PlayerEventBoxGachaState Current(Account account, _SD_EventBoxGachaMaster gacha, int boxNumber)
    {
        // The number sent by the client must match the stored one, so a request repeated after the
        // box has changed does not draw from the new box.
        var box = account.Events.player_event_box_gacha_states.Find(gacha.ID) ?? Full(account, gacha, 1);
        // The new list is a copy. Roll takes units out of it without touching the stored state
        // until it sets the box.
        return box.current_box_num == boxNumber
            ? box with { remain_items = [.. box.remain_items.Where(line => account.Masters.GetEventBoxGachaLottery(line.box_gacha_lottery_id) != null)] }
            : throw Refusal.Malformed($"The player draws from box {box.current_box_num}.");
    }

    /// <summary>
    /// The box keeps its true number even past the last one; only the choice of its prizes is
    /// capped. With 3 boxes in the tables, box 4 is stored as 4 and filled like box 3.
    /// </summary>
    private static PlayerEventBoxGachaState Full(Account account, _SD_EventBoxGachaMaster gacha, int boxNumber) => new(
        gacha.ID,
        boxNumber,
        [.. Prizes(account, gacha, boxNumber).Select(prize => new BoxGachaRemainItem(prize.ID, prize.set_counts))]);

    /// <summary>The last box comes again and again.</summary>
    private static _SD_EventBoxGachaLotteryMaster[] Prizes(Account account, _SD_EventBoxGachaMaster gacha, int boxNumber) =>
        account.Masters.GetEventBoxGachaLotteries(gacha.ID, Math.Min(boxNumber, gacha.total_box_num));

    private static int Left(PlayerEventBoxGachaState box, int prizeId) =>
        box.remain_items.Find(line => line.box_gacha_lottery_id == prizeId)?.set_count ?? 0;

    /// <summary>All units are equally likely. A prize without units leaves the box.</summary>
    private static int TakeUnit(Random dice, ValueList<BoxGachaRemainItem> lines)
    {
        // Each line weighs as much as its units: with lines of 1, 3 and 6, the last is drawn six
        // times out of ten.
        var drawn = Lot.Draw(dice, lines, place => lines[place].set_count);
        var place = lines.IndexOf(drawn);
        // A line with 3 units is replaced by one with 2, a line with 1 is removed. The weights of
        // the next draw follow from that.
        if (drawn.set_count > 1)
            lines[place] = drawn with { set_count = drawn.set_count - 1 };
        else
            lines.RemoveAt(place);
        return drawn.box_gacha_lottery_id;
    }

    private static Item GrantPrize(Account account, int id)
    {
        // The tables know this prize, because Current has dropped the lines they do not know and
        // Full builds lines from the tables.
        var prize = account.Masters.GetEventBoxGachaLottery(id)!;
        return account.Grant(prize.category_id, prize.master_id, prize.count)[0];
    }
}
