using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame.Common;

/// <summary>The rules of one code of the master tables. It keeps no state: everything it works on belongs to the battle.</summary>
public abstract class BattleLogicObjectTemplate<TEnum>
{
    /// <summary>The code that it stands for.</summary>
    public TEnum Id { get; internal set; } = default!;

    /// <summary>The battle it belongs to; the object that answers for all codes without rules has none.</summary>
    public OrvelBattleMain OrvelBattleMainObj { get; internal set; } = null!;

    protected Routine Start(IEnumerator steps) => OrvelBattleMainObj.Start(steps);
}
