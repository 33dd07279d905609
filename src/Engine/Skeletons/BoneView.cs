using System.Numerics;

namespace Orvel.Engine;

/// <summary>A bone as it is drawn.</summary>
/// <param name="Space">Leads from the drawing of what hangs on the bone to the figure.</param>
internal readonly record struct BoneView(Matrix3x2 Space, float Alpha, bool IsInFront)
{
    public BoneView On(in BoneView parent) => new(Space * parent.Space, Alpha * parent.Alpha, IsInFront || parent.IsInFront);
}
