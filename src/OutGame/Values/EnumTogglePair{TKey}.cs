using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The toggle that chooses a key, or sets its bit in a filter.</summary>
[Serializable]
public class EnumTogglePair<TKey> : EnumPair<TKey, ExtendToggle>, ITogglePair where TKey : struct, Enum
{
    public virtual ExtendToggle TargetToggle => Obj;

    public virtual int TargetBitIndex => Convert.ToInt32(Enum);
}
