using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

public static partial class DefineNetwork
{
    private const string Nothing = "\nピースとソウルの値を0で返します";

    /// <summary>The kinds of orb that <see cref="GetHaveOrb"/> counts.</summary>
    public enum GetOrbMode
    {
        PAID = DefineMasterID.ITEM_ORB_PAID,
        FREE = DefineMasterID.ITEM_ORB_FREE,
        PAID_BONUS = DefineMasterID.ITEM_ORB_PAID_BONUS,
        ALL = 0x0FFFFFFF,
    }

    /// <summary>Has the server change items whose time is over into what they turn into.</summary>
    public static async Task<ValueList<Item>> ConvertLimitedItemAsync(IEnumerable<long> itemMasterIds) =>
        (await Send(Endpoints.ConvertLimitedItemApi, new ConvertLimitedItemRequest([.. itemMasterIds]))).items ?? [];

    public static int GetHaveOrb(GetOrbMode getMode) => getMode switch
    {
        GetOrbMode.PAID => PlayerDataStore.DataStore.ChargedOrb,
        GetOrbMode.FREE => PlayerDataStore.DataStore.FreeOrb,
        GetOrbMode.ALL => PlayerDataStore.DataStore.AllOrbCount,
        _ => 0,
    };

    /// <summary>What the server made of a received item; false, and nothing, for an item that is none.</summary>
    public static bool TryConversion_ForItem(Item? response, out Conversion_ForItem result)
    {
        if (response is null or { master_id: 0 })
            return Fail("値が不正な可能性があります。", out result);
        result = new Conversion_ForItem(
            response.category_id, response.master_id, response.count, response.to_piece_count ?? 0, response.to_soul_count ?? 0);
        return true;
    }

    /// <summary>The same for an item that has to be a certain one.</summary>
    public static bool TryConversion_ForItem(int masterID, Item? response, out Conversion_ForItem result)
    {
        if (masterID == 0)
            return Fail("マスターデータIDが不正な可能性があります。", out result);
        return masterID == response?.master_id
            ? TryConversion_ForItem(response, out result)
            : Fail("サーバー側のレスポンスとクライアント側のデータが一致していません。", out result);
    }

    /// <summary>The same for the first of several.</summary>
    public static bool TryConversion_ForItems_First(int masterID, IReadOnlyList<Item>? response, out Conversion_ForItem result) =>
        response is [not null, ..]
            ? TryConversion_ForItem(masterID, response[0], out result)
            : Fail("値が正常ではありません。", out result);

    /// <summary>What became of received items, each kind once, with its amounts added up.</summary>
    public static Conversion_ForItem[] CompileItems(IEnumerable<Item> items) =>
        items.Select(item => TryConversion_ForItem(item, out var conversion) ? conversion : default).DistinctItem();

    /// <summary>The same for what a quest brings only once, as far as the player is told of it by itself.</summary>
    public static Conversion_ForItem[] CompileOnceRewards(PlayerQuestLog log) =>
        [.. CompileItems([.. log.first_flg ? log.first_clear_rewards?.Take(1) ?? [] : [], .. log.mission_clear_rewards ?? []]).Where(static x => x.IsAnnounced)];

    private static bool Fail(string reason, out Conversion_ForItem result)
    {
        Log.Error(PREFIX + reason + Nothing);
        result = default;
        return false;
    }
}
