using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.InGame;

public sealed partial class GameResultManager
{
    /// <summary>What a won battle has brought, next to what was before.</summary>
    public sealed record CResultData
    {
        private const int HighestFriendship = 100;

        public required string QuestName { get; init; }

        /// <summary>In seconds.</summary>
        public required float ClearTime { get; init; }

        /// <summary>Before the battle.</summary>
        public required int PlayerExp { get; init; }

        public required int PlayerExpGet { get; init; }

        /// <summary>None without a new rank.</summary>
        public StaminaRefill? Refill { get; init; }

        public required int CharaExpGet { get; init; }

        /// <summary>The members who gain experience, in the party's order.</summary>
        public required IReadOnlyList<CharaLevelData> Characters { get; init; }

        /// <summary>Before the battle.</summary>
        public required long Coins { get; init; }

        public required long CoinGet { get; init; }

        /// <summary>Total damage, height, trick points, combo and blocks.</summary>
        public required IReadOnlyList<BattleRecord> Records { get; init; }

        public required IReadOnlyList<DropItemData> Items { get; init; }

        /// <param name="log">The quest's log after the clear.</param>
        /// <param name="before">The same, with the player's records and the party, from before the battle.</param>
        public static CResultData Of(OrvelBattleMain battle, PlayerQuestLog log, GetQuestLogResult before, int staminaBefore)
        {
            var quest = battle.modelData.QuestData!;
            var start = before.quest_log!;
            var (coins, coinGet) = CountCoins(start.current_coin - quest.RequiredCoins + log.FirstClearCoin(), log);
            var expGet = (int)(log.current_exp + log.ClearExp - start.current_exp);
            return new CResultData
            {
                QuestName = quest.name,
                ClearTime = battle.uimanager.TurnTimeElapseTotal,
                PlayerExp = (int)start.current_exp,
                PlayerExpGet = expGet,
                Refill = IsNewRank(start.current_exp, expGet) ? new StaminaRefill(staminaBefore, OutGameUserData.Instance.PlayerStamina, OutGameUserData.Instance.PlayerStamina_Max) : null,
                CharaExpGet = log.CharaExp,
                Characters = [.. ListCharacters(battle, log, before.formation)],
                Coins = coins,
                CoinGet = coinGet,
                Records = ListRecords(battle.uimanager.Deeds, before.quest_status),
                Items = [.. ListRewards(log)],
            };
        }

        /// <summary>The coins to count from, and those to count in. Whoever has spent some meanwhile sees no loss.</summary>
        public static (long Coins, long Get) CountCoins(long before, PlayerQuestLog log)
        {
            var after = log.current_coin + log.ClearGetCoin;
            var get = log.current_coin >= before ? after - before : Math.Max(0, after - before);
            return (after - get, get);
        }

        /// <summary>First those of a first clear, then what was found.</summary>
        public static IEnumerable<DropItemData> ListRewards(PlayerQuestLog log) =>
            Real(log.first_flg ? log.first_clear_rewards : null).Select(static x => new DropItemData(x, IsFirstReward: true, 0))
                .Concat(Real(log.clear_rewards).Select(static x => new DropItemData(x, IsFirstReward: false, x.affected_ratio ?? 0)));

        private static IEnumerable<Item> Real(IEnumerable<Item>? items) => (items ?? []).Where(static x => x is { master_id: not 0, count: not 0 });

        private static bool IsNewRank(long before, int get)
        {
            var masters = MasterDataStore.Instance;
            return masters.GetPlayerLevelFromExp((int)before) < masters.GetPlayerLevelFromExp((int)before + get);
        }

        private static IEnumerable<CharaLevelData> ListCharacters(OrvelBattleMain battle, PlayerQuestLog log, Formation? formation)
        {
            var cards = formation == null ? [] : FormationSet.FormationSlotData.GetCharacterCardDatas(formation);
            foreach (var member in battle.GetResultExpMembers())
                if (member != null && cards.ElementAtOrDefault(member.manageNum) is { } card)
                    yield return new CharaLevelData(
                        member.GetCharaSDData.gra_id, member.GetCharaSDData.attribute, card.exp, card.exp + log.CharaExp, card.MaxLevel,
                        IsFriendlier: Math.Clamp(card.favorability + log.AddFavorability, 0, HighestFriendship) != card.favorability);
        }

        private static BattleRecord[] ListRecords(InGameLog now, PlayerQuestStatus? best) =>
        [
            new(now.total_damage, best?.max_total_damage ?? 0),
            new(now.max_height, best?.max_height ?? 0),
            new(now.max_trick, best?.max_trick ?? 0),
            new(now.max_combo, best?.max_combo ?? 0),
            new(now.max_block, best?.max_block ?? 0),
        ];

        /// <param name="IsFriendlier">The battle has deepened the friendship.</param>
        public sealed record CharaLevelData(int GraphicId, int Attribute, int Exp, int ExpAfter, int HighestLevel, bool IsFriendlier);

        /// <param name="RateUp">By how many per cent bonuses have raised the find.</param>
        /// <param name="Tag">What it was given for, where that is said.</param>
        public sealed record DropItemData(Item Item, bool IsFirstReward, int RateUp, string Tag = "");

        /// <summary>A new rank fills the stamina up.</summary>
        public readonly record struct StaminaRefill(int Before, int After, int Most);

        public readonly record struct BattleRecord(int Now, int Best)
        {
            public bool IsNew => Now > Best;
        }
    }
}
