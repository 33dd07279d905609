using System.Collections;

namespace Orvel.Engine;

/// <summary>The children of an object, in the order in which they are drawn.</summary>
public readonly struct ChildList : IReadOnlyList<SceneObject>
{
    private readonly List<SceneObject> _list;

    internal ChildList(List<SceneObject> list) => _list = list;

    public int Count => _list.Count;

    public SceneObject this[int index] => _list[index];

    public List<SceneObject>.Enumerator GetEnumerator() => _list.GetEnumerator();

    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => _list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => _list.GetEnumerator();
}
