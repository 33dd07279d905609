using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Reads the value lists of a master, which run by rarity or rank.</summary>
internal static class MasterValues
{
    /// <summary>A list that is too short gives its last value; a missing or empty one gives 0. Both are reported.</summary>
    /// <param name="name">Of the master, for the report.</param>
    public static Status StatusAt(int index, int[]? hp, int[]? atk, int[]? ta, string name)
    {
        return new(At(hp, DefineEtc.BATTLE_STATUS.HP), At(atk, DefineEtc.BATTLE_STATUS.ATK), At(ta, DefineEtc.BATTLE_STATUS.TA));

        int At(int[]? values, DefineEtc.BATTLE_STATUS key)
        {
            if (MathfOrvel.TryClampIndex_GetValue(values, index, out var value))
                Log.Error($"{name} master {key}Array[{index}] is missing");
            return value;
        }
    }
}
