using Orvel.Engine;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>What the screens show of the player, with the most that each figure may show.</summary>
public sealed class OutGameUserData
{
    private const int MostMoney = 999_999_999;
    private const int MostOrbs = 9_999_999;
    private const int MostOfOthers = 999_999;
    private const int MostStamina = 9_999;

    private event Action? updatePlayer;

    private OutGameUserData()
    {
    }

    public static OutGameUserData Instance { get; } = new();

    public string PlayerName => Record.name.AsPlain();

    public int PlayerRank => Record.rank;

    public string PlayerKey => Record.player_key;

    public long PlayerID => Record.id;

    public int PlayerTitleID => Record.player_badge_master_id;

    public int PlayerMoney => Player.Money;

    public int PlayerMoney_Disp => Math.Min(PlayerMoney, MostMoney);

    public int PlayerOrb => Player.AllOrbCount;

    public int PlayerOrb_Disp => Math.Min(PlayerOrb, MostOrbs);

    /// <summary>May be more than the maximum, after a meal.</summary>
    public int PlayerStamina => Math.Min(Player.CurrentStamina, MostStamina);

    public int PlayerStamina_Max => Player.Stamina.max_stamina;

    private static PlayerData Player => PlayerDataStore.DataStore;

    private static Player Record => Player.Player;

    /// <summary>
    /// Calls a listener now, and whenever the player's data has changed. Whoever shows some of it listens from the time it is
    /// enabled until it is disabled.
    /// </summary>
    public void Init(Action listener)
    {
        updatePlayer += listener;
        listener();
    }

    /// <summary>Calls a listener no longer.</summary>
    public void Leave(Action listener) => updatePlayer -= listener;

    /// <summary>The player's data has changed. Only those who change it say so.</summary>
    internal void UpDateData() => updatePlayer?.Invoke();

    /// <summary>Whether the free recovery of this half of the day is still to be had.</summary>
    public bool IsDailyRecovery() =>
        new Moment(Player.Stamina.last_free_recovered_at).HalfDay < new Moment(ServerClock.Instance.GetNowUnixSeconds()).HalfDay;

    /// <summary>How many of any item the player can hold.</summary>
    public int GetMaxNum() => int.MaxValue;

    /// <summary>The most that the count of an item shows.</summary>
    public int GetMaxDispNum(int masterID) => GetMaxDispNumFromItemType(MasterDataStore.Instance.GetItemData(masterID)?.item_type ?? 0);

    /// <inheritdoc cref="GetMaxDispNum"/>
    public int GetMaxDispNumFromItemType(int itemType) => itemType switch
    {
        itemmaster_item_type_DEF.COIN => MostMoney,
        itemmaster_item_type_DEF.REAL_MONEY => MostOrbs,
        _ => MostOfOthers,
    };
}
