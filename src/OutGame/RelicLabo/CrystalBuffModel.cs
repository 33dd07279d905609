/*
 * Works out the status that crystals add to characters. A model joins a crystal's master with the
 * player's level and looks up the status for that level in the experience table. CreateModels
 * makes one for each crystal in the masters, raised or not, and GetCrystalsBuffs sums those whose
 * condition fits a character's attribute or weapon. The model is a struct, so a default value
 * without a master can exist; its members then give 0, an empty text or no match.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>A crystal at a level, and how it strengthens the characters that meet its condition.</summary>
public readonly struct CrystalBuffModel : IBaseStatus
{
    /// <summary>Of a crystal that the player has never raised.</summary>
    public const int MinLevel = 1;

    /// <summary>
    /// Weapon conditions count up from here, while weapon types count from 1.
    /// </summary>
    private const int FirstWeaponCondition = crystal_master_target_condition_DEF.SWORD;

    /// <summary>
    /// The index is the target condition, so the order has to follow the numbers of the conditions.
    /// </summary>
    private static readonly string[] TargetNames =
        ["ALL", "WIND", "THUNDER", "WATER", "FIRE", "TREE", "SOIL", "SWORD", "AXE", "SPEAR", "BOW", "CLAW", "WAND"];

    private readonly int m_currentLevel;
    private readonly Status m_buffStatus;
    private readonly _SD_CrystalMaster? m_master;

    /// <exception cref="InvalidOperationException">The masters do not know the crystal.</exception>
    public CrystalBuffModel(PlayerCrystal crystal)
        : this(FindMaster(crystal), crystal)
    {
    }

    /// <param name="crystal">None for one that the player has never raised.</param>
    public CrystalBuffModel(_SD_CrystalMaster master, PlayerCrystal? crystal)
    {
        ArgumentNullException.ThrowIfNull(master);
        // A crystal paired with another's master would give the wrong status without notice.
        if (crystal != null && crystal.crystal_master_id != master.ID)
            throw new ArgumentException($"データとマスタのIDが一致していません。Master:{master.ID},Data:{crystal.crystal_master_id}");
        m_master = master;
        m_currentLevel = crystal?.level ?? MinLevel;
        // Without a row for this level the status keeps its default value.
        if (MasterDataStore.Instance.GetCrystalExpData(master.exp_table_id, m_currentLevel) is { } row)
            m_buffStatus = new(row.hp, row.atk, row.ta);
    }

    public int ID => m_master?.ID ?? 0;

    public int GraID => m_master?.image_id ?? 0;

    public string Name => m_master?.name ?? "";

    public int Level => m_currentLevel;

    public Status BuffStatus => m_buffStatus;

    Status IBaseStatus.Status => m_buffStatus;

    /// <summary>Every crystal there is, at the level that its player has reached.</summary>
    public static CrystalBuffModel[] CreateModels(IEnumerable<PlayerCrystal?>? crystals)
    {
        // Copied into an array once, as it is searched for each master; null counts as no
        // crystals.
        PlayerCrystal?[] raised = [.. crystals ?? []];
        // Where the player has no such crystal, Array.Find gives null and the model takes
        // MinLevel. If an ID occurs twice, the first one counts.
        return [.. MasterDataStore.Instance.GetAllCrystalMaster().Select(master =>
            new CrystalBuffModel(master, Array.Find(raised, crystal => crystal?.crystal_master_id == master.ID)))];
    }

    /// <summary>What the crystals add to a character.</summary>
    public static Status GetCrystalsBuffs(CharacterCard.CharacterCardData? character, CrystalBuffModel[]? models) =>
        character == null ? Status.Zero : GetCrystalsBuffs(character.attribute, character.weaponType, models);

    /// <inheritdoc cref="GetCrystalsBuffs(CharacterCard.CharacterCardData?, CrystalBuffModel[])"/>
    public static Status GetCrystalsBuffs(int attribute, int weaponType, CrystalBuffModel[]? models) =>
        models?.Where(model => model.IsBuffTarget(attribute, weaponType)).GetSum() ?? Status.Zero;

    public static string ToTargetDebugString(int target) =>
        MathfOrvel.IsBetweenArrayLength(TargetNames, target) ? TargetNames[target] : "設定不可な値";

    public bool IsBuffTarget(CharacterCard.CharacterCardData? character) =>
        character != null && IsBuffTarget(character.attribute, character.weaponType);

    /// <summary>
    /// An attribute is compared with the condition directly, but a weapon type has to be shifted:
    /// type 1 meets FirstWeaponCondition itself, type 3 the condition two above it. Without a
    /// master nothing matches.
    /// </summary>
    public bool IsBuffTarget(int attribute, int weaponType) =>
        m_master?.target_condition is { } target
        && (target == crystal_master_target_condition_DEF.ALL || target == attribute || target == weaponType + FirstWeaponCondition - 1);

    public override string ToString() => m_master == null
        ? ""
        : $"{ID}:{Name},level:{Level},target:{m_master.target_condition}({ToTargetDebugString(m_master.target_condition)}),status:{{{BuffStatus}}}";

    /// <summary>
    /// Runs in the constructor's call to the other one, so a null or unknown crystal is refused
    /// before any field is set.
    /// </summary>
    private static _SD_CrystalMaster FindMaster(PlayerCrystal crystal)
    {
        ArgumentNullException.ThrowIfNull(crystal);
        return MasterDataStore.Instance.GetCrystalData(crystal.crystal_master_id)
            ?? throw new InvalidOperationException("マスタに無いクリスタルデータが来ました");
    }
}
