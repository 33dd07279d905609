namespace Orvel.Engine;

/// <summary>A component that takes drags: those that begin on it or on anything below it that takes none itself.</summary>
public interface IDragTarget
{
    /// <summary>A press that strays less than this is still a click on what lies here. Where several take a drag, the least counts.</summary>
    float Slack => 16;

    /// <summary>A press that may become a drag.</summary>
    void DragAwaited(Pointer pointer) { }

    void DragBegan(Pointer pointer) { }

    void Dragged(Pointer pointer) { }

    void DragEnded(Pointer pointer) { }
}
