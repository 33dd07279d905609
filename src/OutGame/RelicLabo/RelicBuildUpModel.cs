using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>A relic that is being raised: each item is a point of experience. The server hears of it only at the end.</summary>
public sealed class RelicBuildUpModel
{
    private readonly int _originalExp, _held;
    private float _totalExp;

    public RelicBuildUpModel(int crystal)
    {
        CrystalMaster = Masters.GetCrystalData(crystal) ?? throw new InvalidOperationException($"There is no relic {crystal}.");
        var player = PlayerDataStore.DataStore;
        _originalExp = player.PlayerCrystals.GetValueOrDefault(crystal)?.exp ?? 0;
        _totalExp = _originalExp;
        _held = player.CountOf(CrystalMaster.cost_item_master_id);
    }

    public _SD_CrystalMaster CrystalMaster { get; }

    public int TotalUseAmount => (int)_totalExp - _originalExp;

    /// <summary>Items that are left.</summary>
    public int ItemAmount => _held - TotalUseAmount;

    public int Level => Masters.GetCrystalLevelFromExp(Table, (int)_totalExp);

    public int MaxLevel => Masters.GetCrystalMaxLevel(Table);

    public bool IsLevelMax => Level >= MaxLevel;

    public bool CanCharge => ItemAmount > 0 && !IsLevelMax;

    /// <summary>Points up to the next level.</summary>
    public int NeedExp => IsLevelMax ? 0 : Masters.GetCrystalNextLevelCost(Table, Level) - (int)_totalExp;

    public float GaugeRatio => IsLevelMax ? 1 : (_totalExp - Masters.GetCrystalLevelCost(Table, Level)) / Masters.GetCrystalExpToNextLevel(Table, Level);

    private static MasterDataStore Masters => MasterDataStore.Instance;

    private int Table => CrystalMaster.exp_table_id;

    /// <summary>What the relic brings at a level.</summary>
    public Status StatusAt(int level) => new CrystalBuffModel(CrystalMaster, new PlayerCrystal(CrystalMaster.ID, level, 0)).BuffStatus;

    /// <param name="share">Of what the present level needs. No more goes in than there is, and than the relic can take.</param>
    public void AddExp(float share)
    {
        var most = Math.Min(_originalExp + _held, Masters.GetCrystalLevelCost(Table, MaxLevel));
        _totalExp = MathF.Min(_totalExp + share * Masters.GetCrystalExpToNextLevel(Table, Level), most);
    }
}
