using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>
/// What the game knows of the player since the server last told it. Only the merge changes it, and it replaces whole
/// records and dictionaries: whoever keeps one across a refresh still sees the old state. All dictionaries keep the
/// order in which the server named their entries.
/// </summary>
public sealed partial class PlayerData
{
    /// <summary>The player always has so many formations.</summary>
    public const int MAX_FORMATION_LENGTH = Limits.Formations;

    /// <summary>Seconds in which a point of stamina comes back.</summary>
    public const int STAMINA_RECOVER_TIME = StaminaRecovery.SecondsPerPoint;

    private PlayerData(PlayerDataStore root) => Root = root;

    public PlayerDataStore Root { get; }

    public Player Player { get; private set; } = new(0, "", "", "", 0, 0, 0, null, 0, null);

    public PlayerStamina Stamina { get; private set; } = new(0, 0, 0, 0);

    public PlayerClub Club { get; private set; } = new(0);

    public PlayerStatistics Statistics { get; private set; } = new();

    public PlayerRankMatch RankMatch { get; private set; } = new(0);

    public PlayerInvite Invite { get; private set; } = new("", 0, false);

    /// <summary>By item.</summary>
    public IReadOnlyDictionary<int, PlayerItem> Items { get; private set; } = Empty<int, PlayerItem>();

    public IReadOnlyDictionary<long, PlayerCharacter> Charas { get; private set; } = Empty<long, PlayerCharacter>();

    public IReadOnlyDictionary<long, PlayerEquipment> Equipments { get; private set; } = Empty<long, PlayerEquipment>();

    /// <summary>By id; one that stands in for a missing formation has an id below 0.</summary>
    public IReadOnlyDictionary<long, PlayerFormation> Formations { get; private set; } = Empty<long, PlayerFormation>();

    /// <summary>Whether the player has received a reward, for every reward there is.</summary>
    public IReadOnlyDictionary<int, bool> EventCumulativeRewardStatus { get; private set; } = Empty<int, bool>();

    public IReadOnlyDictionary<long, PlayerGachaState> GachaStatus { get; private set; } = Empty<long, PlayerGachaState>();

    public IReadOnlyDictionary<long, PlayerGachaButtonState> GachaButtonStatus { get; private set; } = Empty<long, PlayerGachaButtonState>();

    public IReadOnlyDictionary<long, PlayerGachaRollRewardStatus> GachaRollRewardStatus { get; private set; } = Empty<long, PlayerGachaRollRewardStatus>();

    public IReadOnlyDictionary<long, PlayerGachaPickupRewardStatus> GachaPickupRewardStatus { get; private set; } = Empty<long, PlayerGachaPickupRewardStatus>();

    public IReadOnlyDictionary<long, PlayerQuestAreaStatus> QuestAreaStatus { get; private set; } = Empty<long, PlayerQuestAreaStatus>();

    public IReadOnlyDictionary<long, PlayerQuestStatus> QuestStatus { get; private set; } = Empty<long, PlayerQuestStatus>();

    public IReadOnlyDictionary<long, PlayerQuestMissionStatus> QuestMissionStatues { get; private set; } = Empty<long, PlayerQuestMissionStatus>();

    public IReadOnlyDictionary<long, PlayerTrialStatus> TrialStatus { get; private set; } = Empty<long, PlayerTrialStatus>();

    public IReadOnlyDictionary<int, PlayerTrialWalkRewardStatus> TrialWalkRewardStatus { get; private set; } = Empty<int, PlayerTrialWalkRewardStatus>();

    /// <summary>The trial quests cleared in each loop.</summary>
    public IReadOnlyDictionary<int, IReadOnlyList<PlayerTrialQuestStatuses>> TrialQuestStatus { get; private set; } = Empty<int, IReadOnlyList<PlayerTrialQuestStatuses>>();

    public IReadOnlyDictionary<long, PlayerShopStatus> ShopStatuseses { get; private set; } = Empty<long, PlayerShopStatus>();

    public IReadOnlyDictionary<long, PlayerExchangeStatus> ExchangeItemStatuses { get; private set; } = Empty<long, PlayerExchangeStatus>();

    public IReadOnlyDictionary<long, PlayerEventExchangeStatus> EventExchangeStatuses { get; private set; } = Empty<long, PlayerEventExchangeStatus>();

    public IReadOnlyDictionary<int, PlayerTitle> Titles { get; private set; } = Empty<int, PlayerTitle>();

    public IReadOnlyDictionary<int, PlayerMissionStatus> Missions { get; private set; } = Empty<int, PlayerMissionStatus>();

    public IReadOnlyDictionary<int, PlayerEventBoxGachaState> PlayerEventBoxGachaStates { get; private set; } = Empty<int, PlayerEventBoxGachaState>();

    public IReadOnlyDictionary<int, PlayerCrystal> PlayerCrystals { get; private set; } = Empty<int, PlayerCrystal>();

    public int ChargedOrb => Items.Count(DefineMasterID.ITEM_ORB_PAID, 0);

    public int FreeOrb => Sum(BonusOrb, Items.Count(DefineMasterID.ITEM_ORB_FREE, 0));

    public int BonusOrb => Items.Count(DefineMasterID.ITEM_ORB_PAID_BONUS, 0);

    public int AllOrbCount => Sum(ChargedOrb, FreeOrb);

    /// <summary>How many of an item the player has; all kinds of orbs count as one.</summary>
    public int CountOf(int itemMasterId) => itemMasterId is DefineMasterID.ITEM_ORB_PAID or DefineMasterID.ITEM_ORB_FREE or DefineMasterID.ITEM_ORB_PAID_BONUS
        ? AllOrbCount
        : Items.Count(itemMasterId, 0);

    public int Money => Items.Count(DefineMasterID.ITEM_COIN, 0);

    /// <summary>The mileage of the gacha.</summary>
    public int Mirage => Items.Count(DefineMasterID.ITEM_MILE, 0);

    /// <summary>The stamina with what has come back since the server told it.</summary>
    public int CurrentStamina => StaminaRecovery.Recover(
        Stamina.stamina, Stamina.max_stamina, Stamina.last_stamina_updated_at, ServerClock.Instance.GetNowUnixSeconds()).Stamina;

    public static PlayerData Create(PlayerDataStore root) => new(root);

    private static int Sum(int one, int other) => (int)Math.Min((long)one + other, int.MaxValue);

    private static OrderedDictionary<TKey, TValue> Empty<TKey, TValue>() where TKey : notnull => [];
}
