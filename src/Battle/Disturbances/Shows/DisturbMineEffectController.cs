using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A mine leaves its enemy, looks round, and flies to its place.</summary>
public sealed class DisturbMineEffectController : FlyingEffectController
{
    private const float LookingRound = 2, Tilt = 30, TiltForSpeed = -20;

    /// <summary>Blows while it moves.</summary>
    private readonly SceneObject? _jet;
    private readonly Image? _body;
    private readonly Sprite? _mobileBody;
    private bool _isMobile;

    public void Init(Vector2 from, Vector2 place, bool isMobile)
    {
        _isMobile = isMobile;
        if (isMobile && _body != null)
            _body.Sprite = _mobileBody;
        Object.Position = from;
        _jet?.IsOn = true;
        Fly(place, LookingRound, Tilt);
    }

    /// <summary>Leans into the way, the more the faster it moves.</summary>
    public void MoveTo(Vector2 place)
    {
        if (Clock.FrameTime > 0)
            Object.Angle = (Object.Angle + (place.X - Object.Position.X) / Clock.FrameTime * TiltForSpeed) / 2;
        Object.Position = place;
    }

    private protected override void Arrive()
    {
        _jet?.IsOn = _isMobile;
        base.Arrive();
    }
}
