namespace Orvel.Engine;

/// <summary>
/// A component that hears what pointers do. They find it from the topmost touchable element upwards: all such components
/// of the nearest object that has any, disabled controls included.
/// </summary>
public interface IPointerTarget
{
    /// <summary>The pointer came over the object.</summary>
    void PointerEntered(Pointer pointer) { }

    /// <summary>The pointer left the object, or was lifted from it.</summary>
    void PointerLeft(Pointer pointer) { }

    void PointerPressed(Pointer pointer) { }

    /// <summary>The press has ended, wherever the pointer is by now, or a drag has taken it over.</summary>
    void PointerReleased(Pointer pointer) { }

    /// <summary>Pressed and released over the same object, without a drag.</summary>
    void PointerClicked(Pointer pointer) { }
}
