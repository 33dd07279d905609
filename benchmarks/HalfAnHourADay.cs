/*
 * Plays the part of one account by calling the server's rules directly, without requests over a
 * line. Play repeats a round of winning a quest, collecting rewards and spending, until the
 * battles are used up or no quest can be begun. Questions go through Read and deeds through Try,
 * and each of them opens the account in a transaction of its own. Try also books what a deed
 * consumed, from which Purse later works out what was earned; Describe sums up the progress.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server;
using Orvel.Server.Players;
using Orvel.Server.Rules;
using TrialRules = Orvel.Server.Rules.Trial;

namespace Orvel.Benchmarks;

/// <summary>A player who goes on with the first six characters. The server's own rules take and give.</summary>
internal sealed class HalfAnHourADay(PlayerStore players, long id)
{
    private const int SoulShop = 1001, MileageShop = 2001, Store = 3001;
    private const int Daily = 401, Trial = 800000000;
    private const int OneDraw = 101, TenDraws = 102, DailyDraw = 103, FirstTen = 203, SureDraw = 301, TenDrawsCost = 3000;

    /// <summary>A normal player wins with a party of this share of the recommended level.</summary>
    private const double Fit = 0.85;

    /// <summary>
    /// Purse reports only items of these types; what is spent of others is booked too but not
    /// shown.
    /// </summary>
    private static readonly int[] Means =
    [
        itemmaster_item_type_DEF.COIN, itemmaster_item_type_DEF.REAL_MONEY, itemmaster_item_type_DEF.TICKET, itemmaster_item_type_DEF.GMILEAGE_P, itemmaster_item_type_DEF.EXCHANGE,
        itemmaster_item_type_DEF.EXP, itemmaster_item_type_DEF.MATERIAL_C, itemmaster_item_type_DEF.MATERIAL_E, itemmaster_item_type_DEF.RUNE, itemmaster_item_type_DEF.TRIAL_TICKET,
    ];

    /// <summary>
    /// Learn uses them up in this order, going to the next only when the server refuses the one
    /// before.
    /// </summary>
    private static readonly int[] Bottles = [10050030, 10050020, 10050010];

    /// <summary>What an ordinary battle looks like.</summary>
    private static readonly InGameLog Battle = new(max_height: 60, max_trick: 250, max_combo: 3, max_block: 12, trick_count: 8, trick_balance_count: 2, trick_fit_count: 3, use_skills: []);

    /// <summary>
    /// By item, the net loss over all deeds that succeeded. Earned is this plus what is left: 300
    /// spent and 100 left make 400 earned, of which 25 % is left.
    /// </summary>
    private readonly Dictionary<int, long> _spent = [];
    /// <summary>
    /// Wins by quest area. Win uses them to spread repeated quests over the areas.
    /// </summary>
    private readonly Dictionary<int, int> _visits = [];
    private int _draws, _wins;

    /// <summary>
    /// The mean over the party, so one member who lags behind lowers which quests count as fit.
    /// </summary>
    public double Level => Read(static account => Party(account).Average(static x => x.level));

    /// <summary>
    /// Rewards are collected and spent after each win, so that the next battle is chosen with the
    /// stronger party.
    /// </summary>
    public void Play(int battles)
    {
        for (var battle = 0; battle < battles; battle++)
        {
            // Stamina has been tried by then, so further battles today would be refused as well.
            if (!Win())
                break;
            Collect();
            Spend();
        }
    }

    /// <summary>
    /// Everything is read in one transaction and so belongs to the same moment. The party must wear
    /// at least one piece, for the average grade of none throws.
    /// </summary>
    public string Describe() => Read(account =>
    {
        // A quest counts only with a clear flag that is true; a missing flag is no clear.
        var cleared = account.Quests.quest_statuses.Where(static x => x.clear_flg == true).Select(x => account.Masters.GetQuestData(x.quest_id)!).ToArray();
        var (pieces, boards) = (Worn(account).ToArray(), new OpenPieces(account));
        return $"rank {account.Player.rank,2}, {_wins,3} wins, story {cleared.Count(x => x.quest_area_id is > 100 and < 106 && x.quest_difficulty == 0),2}, hard {cleared.Count(static x => x.quest_difficulty == 1)}, "
            + $"floor {cleared.Count(static x => x.quest_area_id == Trial),2}, friends {account.Characters.Count,2}, draws {_draws,3}, "
            + $"gear {pieces.Length,2} of grade {pieces.Average(static x => x.custom_rank):0.0}, "
            + $"stars {string.Join(' ', Party(account).Select(static x => x.awaken_level))}, {boards.Count} on boards, {boards.CountOf(skillboardmaster_powertype_DEF.EVOLUTION)} evolved";
    });

    /// <summary>Of all that growth and draws are paid with how much there was, and what is left of it.</summary>
    public (string Name, long Earned, int Left)[] Purse() => Read(account => account.Items
        .Select(x => (Id: (int)x.item_master_id, Left: account.Held((int)x.item_master_id)))
        .Where(x => Means.Contains(account.Masters.GetItemData(x.Id)!.item_type))
        .Select(x => (account.Masters.GetItemData(x.Id)!.name, _spent.GetValueOrDefault(x.Id) + x.Left, x.Left))
        .Where(static x => x.Item2 > 0).OrderBy(static x => x.Item1).ToArray());

    /// <summary>The level that a quest is made for; enemies gain strength with its square.</summary>
    private static double Strength(Account account, _SD_QuestMaster quest) => quest.recommended_level
        * (quest.quest_area_id == Trial ? Math.Sqrt(account.Masters.GetTrialEnemyScaleRate(Trial, TrialRules.Status(account).loop_num)) : 1);

    /// <summary>
    /// The first six in the order of the account's characters. Dress and Wear go by the places of
    /// formation 1 instead.
    /// </summary>
    private static IEnumerable<PlayerCharacter> Party(Account account) => account.Characters.Take(6);

    private static IEnumerable<PlayerEquipment> Worn(Account account) =>
        Formations.Worn(account).Select(x => account.Equipments.Find(x)!);

    /// <summary>The best quest that the party is fit for: the day's own, the story, the trial, then where he has been least.</summary>
    private bool Win()
    {
        // Read once before the query, so that every quest is held against the same level.
        var level = Level;
        // At level 20 a quest passes when 0.85 of its strength is at most 21: strength 24 gives
        // 20.4 and passes, 25 gives 21.25 and does not. Daily quests come first, then undone ones
        // outside the trial, undone trial floors, and last those already done. Undone quests start
        // with the easiest; done ones with the least visited area and, within it, the hardest.
        var quests = Read(account => account.Masters.Table<_SD_QuestMaster>()
            .Where(x => x.multiplay_type == questmaster_play_type_DEF.SORO_ONLY && Strength(account, x) * Fit <= level + 1)
            .OrderBy(x => x.quest_area_id == Daily ? 0 : IsDone(account, x) ? 3 : x.quest_area_id == Trial ? 2 : 1)
            .ThenBy(x => IsDone(account, x) ? _visits.GetValueOrDefault(x.quest_area_id) : 0)
            .ThenBy(x => IsDone(account, x) ? -x.recommended_level : x.recommended_level).ToArray());
        // Any stops at the first quest that the server accepts, so one call wins at most one
        // battle. Only when all are refused is stamina recovered, and then the same list is tried
        // once more from the top.
        if (!quests.Any(Begin) && !(Try(static account => Stamina.Recover(account, new("daily", null, null))) && quests.Any(Begin)))
            return false;
        _wins++;
        return true;

        // Preparing and finishing share one transaction, so a refusal of either leaves no battle
        // half played.
        bool Begin(_SD_QuestMaster quest) => Try(account =>
        {
            // Finish needs the number of the log that Prepare has just opened.
            var log = Quests.Prepare(account, new(quest.ID, 1)).quest_log_id;
            // Reports the first two missions that the quest really has; ids of 0 or less are empty
            // places.
            Quests.Finish(account, new(log, 1_200_000, null, true, [.. quest.quest_mission_id.Where(static x => x > 0).Take(2)], Battle));
            // Comes after Finish, so that a refused battle adds no visit.
            _visits[quest.quest_area_id] = _visits.GetValueOrDefault(quest.quest_area_id) + 1;
        });
    }

    /// <summary>What the daily quests are is never done, a floor of the trial is until the next loop.</summary>
    private static bool IsDone(Account account, _SD_QuestMaster quest) => quest.quest_area_id switch
    {
        Daily => true,
        Trial => account.Quests.player_trial_quest_statuses.Contains((TrialRules.Status(account).loop_num, quest.ID)),
        _ => account.IsCleared(quest.ID),
    };

    /// <summary>
    /// All of this is one deed: a refusal anywhere in it takes back the rewards claimed before it.
    /// </summary>
    private void Collect() => Try(static account =>
    {
        // Names every mission there is, whether reached or not, and leaves it to the rules to pick
        // those that pay.
        Missions.GetReward(account, new([.. account.Masters.Table<_SD_MissionMaster>().ToArray().Select(static x => (long)x.ID)]));
        Presents.Accept(account, new([.. Presents.List(account, new()).present_list!.Select(static x => x.id)]));
        // The loop goes over a copy, because claiming a reward may change the collection it comes
        // from.
        foreach (var reward in account.Quests.player_trial_walk_reward_statuses.ToArray())
            TrialRules.GetReward(account, new(reward.trial_walk_reward_master_id));
        // Comes after the claims. Once the loop number has moved on, IsDone finds the floors
        // undone and Win offers them again.
        TrialRules.Reset(account, new(Trial));
    });

    /// <summary>
    /// The order matters: draws may bring characters and gear, and clothes are changed before
    /// pieces are powered up, so that material goes into what is worn now.
    /// </summary>
    private void Spend()
    {
        Draw();
        Learn();
        Dress();
        // The ids are taken beforehand because each power-up is a transaction of its own. The
        // lowest grade comes first and gets first call on the material; each piece is tried once a
        // round.
        foreach (var piece in Read(static account => Worn(account).OrderBy(static x => x.custom_rank).Select(static x => x.id).ToArray()))
            Try(account => EquipmentGrowth.PowerUp(account, new(piece)));
        Awaken();
        // Asks for at most 10 at a time and for no more than the cost item allows: 7 held asks for
        // 7, 25 held asks for 10.
        foreach (var crystal in Read(static account => account.Masters.GetAllCrystalMaster().ToArray()))
            Try(account => Crystals.PowerUp(account, new(crystal.ID, Math.Min(10, account.Held(crystal.cost_item_master_id)))));
    }

    /// <summary>
    /// Nothing here keeps track of which draws are still open. Each is simply tried, and the
    /// server's refusal says that it is not to be had.
    /// </summary>
    private void Draw()
    {
        if (Try(static account => Gacha.Roll(account, new(DailyDraw, 1, false, null))))
            _draws++;
        if (Try(static account => Gacha.Roll(account, new(FirstTen, 1, false, null))))
            _draws += 10;
        // Sums all kinds of orbs before each draw. A refusal ends the loop too, so it cannot spin
        // on a draw that never succeeds.
        while (Read(static account => KnownItem.Orbs.Sum(account.Held)) >= TenDrawsCost && Try(static account => Gacha.Roll(account, new(TenDraws, 1, false, null))))
            _draws += 10;
        // The second kind is tried only when the first is refused, and the loop ends when both
        // are.
        while (Try(static account => Gacha.Roll(account, new(OneDraw, 1, true, null))) || Try(static account => Gacha.Roll(account, new(SureDraw, 1, true, null))))
            _draws++;
        // The dearest come first, so that cheap lines do not eat up the mileage for a better one.
        // Each line is tried once.
        foreach (var friend in Lines(MileageShop).OrderByDescending(static x => x.pey_cost))
            Buy(friend);
    }

    /// <summary>
    /// Every success uses something up, and the loops rely on the server refusing when nothing is
    /// left.
    /// </summary>
    private void Learn()
    {
        // The member with the least experience is looked up anew for each bottle, which keeps the
        // party level: with 100 and 250, the next bottle goes to the one with 100.
        foreach (var bottle in Bottles)
            while (Try(account => CharacterGrowth.PowerUp(account, new("level-up", Party(account).MinBy(static x => x.exp)!.id, item_list: [new(bottle, 1)])))) ;
        // Every piece is a deed of its own, so one that cannot be opened yet does not undo the
        // others. They are tried in the order of the board.
        foreach (var (member, board) in Read(static account => Party(account).Select(x => (x.id, account.Masters.GetSkillBoardPieces(CharacterGrowth.Master(account, x).skill_board_id))).ToArray()))
            foreach (var piece in board)
                Try(account => SkillBoards.Open(account, new(member, [piece.piece_id])));
    }

    /// <summary>One after the other gets all souls.</summary>
    private void Awaken()
    {
        // The first member below awakening 5 stays the favourite until he reaches it; only then
        // does the next get souls. The shop must have a line for him, since First throws without
        // one.
        if (Read(static account => Party(account).FirstOrDefault(static x => x.awaken_level < 5)) is { } favourite)
            while (Buy(Lines(SoulShop).First(x => x.sale_item_id == favourite.character_master_id))) ;
        // The two steps are tried apart, so that a refused awakening does not keep the limit from
        // being opened.
        foreach (var member in Read(static account => Party(account).Select(static x => x.id).ToArray()))
        {
            Try(account => CharacterGrowth.PowerUp(account, new("awaking", member)));
            Try(account => CharacterGrowth.OpenLimit(account, new(member)));
        }
    }

    /// <summary>
    /// Gives the lines whether or not they can be afforded; Buy finds that out.
    /// </summary>
    private _SD_ExchangeShopMaster[] Lines(int shop) => Read(account => account.Masters.Table<_SD_ExchangeShopMaster>().Where(x => x.exchangeshop_id == shop));

    /// <summary>
    /// Buys one of one line. The result lets Any stop at the first purchase and while loops buy
    /// until refused.
    /// </summary>
    private bool Buy(_SD_ExchangeShopMaster line) => Try(account => Exchange.Trade(account, new ExchangeItemsRequest([line.ID], [1])));

    /// <summary>Everybody wears the best that the bag has for them, and buys what he can afford when it is better.</summary>
    private void Dress()
    {
        for (var place = 0; place < 6; place++)
            for (var category = 1; category <= 3; category++)
            {
                // The bag comes first, so that the shop is compared with the best he already owns.
                Wear(place, category);
                // The test keeps the rarity worn at this moment. It is used after the transaction
                // has ended, but then looks only into the master tables.
                var isBetter = Read(account => IsBetter(account, place, category));
                // Tries the dearest fitting piece first and stops at the first one bought. That
                // piece lies in the bag, so Wear has to run again to put it on.
                if (Lines(Store).Where(x => x.sale_item_type == RewardCategory.EQUIPMENT && isBetter(x.sale_item_id)).OrderByDescending(static x => x.pey_cost).Any(Buy))
                    Wear(place, category);
            }
    }

    /// <summary>
    /// Having nothing better is no refusal: the deed returns early and changes nothing.
    /// </summary>
    private void Wear(int place, int category) => Try(account =>
    {
        // Pieces already worn are left out, so that dressing one member does not undress another.
        var (isBetter, taken) = (IsBetter(account, place, category), Formations.Worn(account));
        if (account.Equipments.Where(x => !taken.Contains(x.id) && isBetter(x.equipment_master_id)).MaxBy(x => account.Masters.GetEquipmentData(x.equipment_master_id)!.rarity) is not { } best)
            return;
        var party = account.Formations.First(static x => x.formation_number == 1);
        var member = party.characters[place]!;
        // The records are copied with one change, so nothing is worn until Set stores the new
        // formation. An accessory replaces the whole list of them.
        member = category switch
        {
            1 => member with { player_weapon_id = best.id },
            2 => member with { player_armor_id = best.id },
            _ => member with { player_accessory_id = [best.id] },
        };
        account.Formations.Set(party with { characters = [.. party.characters.Select((x, i) => i == place ? member : x)] });
    });

    /// <summary>Whether a kind of equipment suits a member, and is rarer than what he wears.</summary>
    private static Func<int, bool> IsBetter(Account account, int place, int category)
    {
        var member = account.Formations.First(static x => x.formation_number == 1).characters[place]!;
        // The types that his character may wear: the first entry is for category 1, the second for
        // category 2.
        var types = CharacterGrowth.Master(account, account.Characters.Find(member.player_chara_id!.Value)!).equip_category;
        var worn = category switch { 1 => member.player_weapon_id, 2 => member.player_armor_id, _ => member.player_accessory_id.FirstOrDefault() };
        // With an empty place, or a piece no longer found, the rarity is 0, and anything above
        // that is better.
        var rarity = worn is { } id && account.Equipments.Find(id) is { } now ? account.Masters.GetEquipmentData(now.equipment_master_id)!.rarity : 0;
        // Equal rarity is not better, which keeps pieces from being swapped or bought without
        // gain. Category 3 suits everybody, and an unknown piece nobody.
        return piece => account.Masters.GetEquipmentData(piece) is { } kind && kind.equipment_category == category && kind.rarity > rarity
            && (category == 3 || kind.equipment_type == types[category - 1]);
    }

    /// <summary>
    /// Queries should be turned into arrays inside the look, or they would run only after the
    /// transaction is over.
    /// </summary>
    private T Read<T>(Func<Account, T> look) => players.Transact(transaction => look(transaction.Open(id)));

    /// <summary>False when the server refuses, and nothing has changed.</summary>
    private bool Try(Action<Account> deed)
    {
        try
        {
            // Only a Refusal means no; any other exception ends the benchmark.
            players.Transact(transaction =>
            {
                var account = transaction.Open(id);
                // Taken before the deed, so an item that first appears during it has no entry and
                // cannot count as spent.
                var before = account.Items.ToDictionary(static x => x.item_master_id, static x => x.count);
                deed(account);
                // Missions are settled in the same transaction and before the count, so whatever
                // this changes in the bag is part of the balance.
                Missions.Settle(account);
                // Only the net loss counts: 500 before and 380 after books 120, even if 300 were
                // paid and 180 came back.
                foreach (var (item, count) in before)
                    if (count - account.Held((int)item) is > 0 and var less)
                        _spent[(int)item] = _spent.GetValueOrDefault((int)item) + less;
            });
            return true;
        }
        catch (Refusal) { return false; }
    }
}
