using System.Collections;

namespace Orvel.OutGame;

/// <summary>One value for each of a quest's three missions.</summary>
public readonly record struct QuestMissionModel<T>(T First, T Second, T Third) : IEnumerable<T>
{
    public QuestMissionModel(T all) : this(all, all, all)
    {
    }

    public IEnumerator<T> GetEnumerator()
    {
        yield return First;
        yield return Second;
        yield return Third;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
