using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>One thing for each figure of a <see cref="Status"/>: the figure itself, its label, its animation.</summary>
public interface IStatus<T> : IEnumerable<T>
{
    T HP { get; set; }

    T ATK { get; set; }

    T TA { get; set; }

    void Foreach(Action<T, DefineEtc.BATTLE_STATUS>? action);
}
