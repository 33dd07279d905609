namespace Orvel.Messages;

/// <summary>One play of one quest.</summary>
/// <param name="first_flg">Whether this play was the first clear.</param>
public sealed record PlayerQuestLog(
    long quest_log_id,
    int quest_master_id,
    int status,
    bool first_flg,
    long current_exp,
    long current_coin,
    int? clear_exp,
    int? chara_exp,
    int? clear_get_coin,
    int? add_favorability,
    ValueList<Item>? clear_rewards,
    ValueList<Item>? first_clear_rewards,
    ValueList<Item>? mission_clear_rewards,
    ValueList<bool?>? mission_comp_flg) : Message
{
    private const int CoinItem = 1000;
    private const int ItemCategory = 1;

    public int ClearExp => clear_exp ?? 0;
    public int CharaExp => chara_exp ?? 0;
    public int ClearGetCoin => clear_get_coin ?? 0;
    public int AddFavorability => add_favorability ?? 0;

    /// <summary>The coins among the rewards of the first clear.</summary>
    public long FirstClearCoin() => first_flg && first_clear_rewards is not null
        ? first_clear_rewards
            .Where(reward => reward is { master_id: CoinItem, category_id: ItemCategory })
            .Sum(reward => (long)reward.count)
        : 0;
}
