namespace Orvel.InGame.Common;

/// <summary>
/// Finds the rules that belong to a code of the master tables, so that nobody needs long switches over codes. Codes without
/// rules of their own share one object that does nothing.
/// </summary>
public abstract class BattleLogicTemplate<TEnum, TObject>
    where TEnum : notnull
    where TObject : BattleLogicObjectTemplate<TEnum>, new()
{
    private readonly Dictionary<TEnum, TObject> _logicMap = [];
    private readonly TObject _nullLogic = new();

    public OrvelBattleMain OrvelBattleMainObj { get; private set; } = null!;

    /// <summary>In the order of their registration.</summary>
    protected IEnumerable<TObject> All => _logicMap.Values;

    public void Init(OrvelBattleMain battleMain)
    {
        OrvelBattleMainObj = battleMain;
        SetupLogic();
    }

    public TObject GetLogic(TEnum code) => _logicMap.GetValueOrDefault(code, _nullLogic);

    protected abstract void SetupLogic();

    protected void AddLogic(TEnum code, TObject logic)
    {
        _logicMap.Add(code, logic);
        logic.Id = code;
        logic.OrvelBattleMainObj = OrvelBattleMainObj;
    }
}
