using System.Numerics;

namespace Orvel.InGame;

/// <summary>A move of the effect camera, which the clips of a strike start by its number.</summary>
[Serializable]
public sealed class CameraMovePatternData
{
    public CameraMoveFocus CameraFocusType;
    public float CameraFocusSize = 5;

    /// <summary>In degrees, at the end of the move.</summary>
    public float CameraRotation;

    /// <summary>What moves along a curve and not straight.</summary>
    public bool UseBezier_Pos_Flag, UseBezier_Size_Flag, UseBezier_Rot_Flag;

    /// <summary>What draws the curve aside: a point, and a way from it in halves of the whole move.</summary>
    public CameraMoveFocus BezierFactor_FocusType_ForPos;
    public Vector2 BezierFactor_ForPos;
    public float BezierFactor_ForSize;
    public float BezierFactor_ForRot;
}
