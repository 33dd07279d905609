using System.Numerics;

namespace Orvel.Engine;

/// <summary>How a motion changes one property of a bone.</summary>
/// <param name="Lag">The track runs so many seconds later.</param>
/// <param name="Share">How much of it the bone follows.</param>
internal sealed record BoneTrack(int Bone, BoneProperty Property, Curve X, Curve Y, float Lag, float Share)
{
    /// <summary>Tracks that meet on a bone add up.</summary>
    public void AddTo(ref BonePose pose, float time)
    {
        switch (Property)
        {
            case BoneProperty.Move: pose.Move += new Vector2(X.At(time), -Y.At(time)) * Share; break;
            case BoneProperty.Turn: pose.Angle -= X.At(time) * Share; break;
            case BoneProperty.Scale: pose.Scale *= new Vector2(X.At(time), Y.At(time)); break;
            case BoneProperty.Alpha: pose.Alpha *= X.At(time); break;
            case BoneProperty.Front: pose.IsInFront |= X.At(time) > 0.5f; break;
        }
    }

    /// <summary>Takes back what motions on lower tracks have done to the property.</summary>
    public void Clear(ref BonePose pose)
    {
        switch (Property)
        {
            case BoneProperty.Move: pose.Move = BonePose.Rest.Move; break;
            case BoneProperty.Turn: pose.Angle = BonePose.Rest.Angle; break;
            case BoneProperty.Scale: pose.Scale = BonePose.Rest.Scale; break;
            case BoneProperty.Alpha: pose.Alpha = BonePose.Rest.Alpha; break;
            case BoneProperty.Front: pose.IsInFront = BonePose.Rest.IsInFront; break;
        }
    }
}
