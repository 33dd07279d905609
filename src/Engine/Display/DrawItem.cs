using System.Numerics;

namespace Orvel.Engine;

/// <param name="Space">From the object's own space to the world, or to the picture that its canvas fills.</param>
/// <param name="Mask">Index of the innermost mask around it; negative for none.</param>
internal readonly record struct DrawItem(Drawable Drawable, Matrix3x2 Space, float Alpha, int Mask);

/// <param name="Outer">Index of the next mask around this one; negative for none.</param>
/// <param name="Sprite">The shape that shows; none for the whole rectangle.</param>
internal readonly record struct DrawMask(int Outer, Matrix3x2 Space, Area Area, Sprite? Sprite);
