using System.Numerics;

namespace Orvel.InGame;

/// <summary>One finger on the field, in places of the world and of the screen.</summary>
public sealed class OrvelTapInfo
{
    public enum Status
    {
        None,
        Down,

        /// <summary>Lifted; one frame sees it.</summary>
        Up,
    }

    public Status TapStatus { get; set; }

    /// <summary>Seconds since it went down.</summary>
    public float longTapCounter { get; set; }

    /// <summary>The game has fallen far behind meanwhile: nobody knows how long the finger was down.</summary>
    public bool IsTimeUnknown { get; set; }

    public Vector2 TapStartPos { get; set; }
    public Vector2 TapPos { get; set; }
    public Vector2 TapPosOld { get; set; }

    public Vector2 ScreenStart { get; set; }

    /// <summary>It has been at the upper edge, where a downward flick belongs to the system.</summary>
    public bool isTopMerginTouch { get; set; }
}
