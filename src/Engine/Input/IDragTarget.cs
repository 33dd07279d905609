namespace Orvel.Engine;

/// <summary>A component that takes drags: those that begin on it or on anything below it that takes none itself.</summary>
public interface IDragTarget
{
    /// <summary>A press that may become a drag.</summary>
    void DragAwaited(Pointer pointer) { }

    void DragBegan(Pointer pointer) { }

    void Dragged(Pointer pointer) { }

    void DragEnded(Pointer pointer) { }
}
