using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Rarity = Orvel.Masters.event_box_gacha_prize_rarity_DEF;

namespace Orvel.OutGame;

/// <summary>The box of an event from which the player draws, as it is now. What is drawn doesn't come back; an empty box makes room for the next.</summary>
public sealed class PrizeBox(_SD_EventBoxGachaMaster gacha)
{
    public const int FirstBox = 1;

    public _SD_EventBoxGachaMaster Gacha => gacha;

    /// <summary>As the server counts; the last box comes again and again.</summary>
    public int Number => State?.current_box_num ?? FirstBox;

    public int ShownNumber => Math.Clamp(Number, FirstBox, gacha.total_box_num);

    public int Tickets => PlayerDataStore.DataStore.Items.Count(gacha.cost_item_id, 0);

    public int Left => PrizesOf(ShownNumber).Sum(LeftOf);

    public bool CanRoll => Tickets >= gacha.cost && Left > 0;

    /// <summary>What the player can draw at once.</summary>
    public int MostDraws => Math.Min(gacha.cost == 0 ? Left : Tickets / gacha.cost, Left);

    public _SD_EventBoxGachaLotteryMaster? Jackpot => JackpotOf(ShownNumber);

    public _SD_EventBoxGachaLotteryMaster? NextJackpot => JackpotOf(Math.Min(ShownNumber + 1, gacha.total_box_num));

    /// <summary>A main prize that nobody has drawn yet.</summary>
    public _SD_EventBoxGachaLotteryMaster? LeftJackpot => Array.Find(PrizesOf(ShownNumber), prize => prize.prize_rarity == Rarity.SPECIAL && LeftOf(prize) > 0);

    /// <summary>The rest may be given up as soon as a main prize has been drawn.</summary>
    public bool CanReset => PrizesOf(ShownNumber).Any(prize => prize.prize_rarity == Rarity.SPECIAL && LeftOf(prize) < prize.set_counts);

    private PlayerEventBoxGachaState? State => PlayerDataStore.DataStore.PlayerEventBoxGachaStates.GetValueOrDefault(gacha.ID);

    public string NameOf(int box) => $"{box}回目{(box == gacha.total_box_num ? "～" : "")}";

    public _SD_EventBoxGachaLotteryMaster[] PrizesOf(int box) =>
        [.. MasterDataStore.Instance.GetEventBoxGachaLotteries(gacha.ID, box).OrderBy(static prize => prize.display_order)];

    /// <summary>How many of a prize are still in the player's box.</summary>
    public int LeftOf(_SD_EventBoxGachaLotteryMaster prize) =>
        State == null ? prize.set_counts : State.remain_items.Find(line => line.box_gacha_lottery_id == prize.ID)?.set_count ?? 0;

    public int LeftOfRarity(int rarity) => PrizesOf(ShownNumber).Where(prize => prize.prize_rarity == rarity).Sum(LeftOf);

    private _SD_EventBoxGachaLotteryMaster? JackpotOf(int box) => Array.Find(PrizesOf(box), static prize => prize.prize_rarity == Rarity.SPECIAL);
}
