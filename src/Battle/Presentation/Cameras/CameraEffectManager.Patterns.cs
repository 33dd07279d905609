/*
 * Leads the effect camera from where it is towards a fighter, a point between both or the main
 * camera's view, while a strike's clip plays. An event of the clip calls a SetCameraMoveStart
 * method, and StartMove puts the slot, the pattern and both ends of the way into shared fields. A
 * single Move routine reads them each frame, takes the three rates of the slot, lets Follow renew
 * an end that moves, and has Show set place, size and angle. SetFighters must come first, for
 * without two living fighters no move starts.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// Moves of the effect camera towards somebody. The clip of a strike starts a pattern in one of five slots, and leads it by
/// the rates of that slot: how far place, angle and size have come.
/// </summary>
public sealed partial class CameraEffectManager
{
    private const float OverHead = 1.25f;

    private readonly List<CameraMovePatternData> _patterns = [];

    /// <summary>
    /// From 1 to 5 it picks the rates that lead the move; at 0 Move keeps the last rates it read,
    /// so the camera holds its share of the way.
    /// </summary>
    private int _slot;
    private bool _isMoving;
    private CameraMovePatternData _pattern = new();
    private Vector2 _startPlace, _endPlace, _curvePlace;
    private float _startSize, _endSize, _startAngle;

    /// <summary>The clips lead these.</summary>
    private float cam1_pos_rate { get; set; }
    private float cam1_rotation { get; set; }
    private float cam1_ortho_size { get; set; }
    private float cam2_pos_rate { get; set; }
    private float cam2_rotation { get; set; }
    private float cam2_ortho_size { get; set; }
    private float cam3_pos_rate { get; set; }
    private float cam3_rotation { get; set; }
    private float cam3_ortho_size { get; set; }
    private float cam4_pos_rate { get; set; }
    private float cam4_rotation { get; set; }
    private float cam4_ortho_size { get; set; }
    private float cam5_pos_rate { get; set; }
    private float cam5_rotation { get; set; }
    private float cam5_ortho_size { get; set; }

    /// <summary>
    /// Reads a field that may be null, so callers first make sure that both fighters are alive.
    /// </summary>
    private Vector2 Attacker => _attacker!.Object.WorldPosition;

    private Vector2 Target => _target!.Object.WorldPosition;

    /// <summary>Told by the clips.</summary>
    public void SetCameraMoveStart1(int pattern) => StartMove(1, pattern);

    public void SetCameraMoveStart2(int pattern) => StartMove(2, pattern);

    public void SetCameraMoveStart3(int pattern) => StartMove(3, pattern);

    public void SetCameraMoveStart4(int pattern) => StartMove(4, pattern);

    public void SetCameraMoveStart5(int pattern) => StartMove(5, pattern);

    public void SetCameraMoveNoUse() => _slot = 0;

    private void StartMove(int slot, int pattern)
    {
        // An unknown number or a missing fighter changes nothing: a move under way keeps its slot
        // and its ends.
        if (pattern < 0 || pattern >= _patterns.Count || !_attacker.IsAlive() || !_target.IsAlive())
            return;
        (_slot, _pattern) = (slot, _patterns[pattern]);
        (_startPlace, _startSize, _startAngle) = (Object.WorldPosition, _camera.Size, _camera.Object.Angle);
        // The end must be set before CurvePoint runs, which measures the way to it.
        _endPlace = PlaceOf(_pattern.CameraFocusType);
        _endSize = _pattern.CameraFocusType == CameraMoveFocus.NORMAL ? _battle.mainCamera.Size : _pattern.CameraFocusSize;
        _curvePlace = CurvePoint();
        // A routine that still runs picks up the new fields by itself; a second one would only set
        // the camera twice a frame.
        if (!_isMoving)
            Start(Move());
    }

    private IEnumerator Move()
    {
        _isMoving = true;
        (float Place, float Angle, float Size) rates = default;
        while (_clips.IsPlaying)
        {
            rates = _slot switch
            {
                1 => (cam1_pos_rate, cam1_rotation, cam1_ortho_size),
                2 => (cam2_pos_rate, cam2_rotation, cam2_ortho_size),
                3 => (cam3_pos_rate, cam3_rotation, cam3_ortho_size),
                4 => (cam4_pos_rate, cam4_rotation, cam4_ortho_size),
                5 => (cam5_pos_rate, cam5_rotation, cam5_ortho_size),
                _ => rates,
            };
            Follow();
            Show(Math.Clamp(rates.Place, 0, 1), Math.Clamp(rates.Angle, 0, 1), Math.Clamp(rates.Size, 0, 1));
            yield return null;
        }
        _isMoving = false;
    }

    private void Follow()
    {
        // Once a fighter is gone the last known ends stay, and the camera finishes its way to
        // them.
        if (!_attacker.IsAlive() || !_target.IsAlive())
            return;
        // Only these kinds of end are looked up again each frame; the others keep the place they
        // had at the start.
        if (_pattern.CameraFocusType is CameraMoveFocus.ENEMY_ALWAYS or CameraMoveFocus.CHARA_ALWAYS or CameraMoveFocus.BETWEEN_ALWAYS)
            _endPlace = PlaceOf(_pattern.CameraFocusType);
        if (_pattern.BezierFactor_FocusType_ForPos is CameraMoveFocus.CHARA_ALWAYS or CameraMoveFocus.BETWEEN_ALWAYS)
            _curvePlace = PlaceOf(_pattern.BezierFactor_FocusType_ForPos);
    }

    private void Show(float place, float angle, float size)
    {
        Object.WorldPosition = _pattern.UseBezier_Pos_Flag
            ? new Vector2(Curve(place, _startPlace.X, _curvePlace.X, _endPlace.X), Curve(place, _startPlace.Y, _curvePlace.Y, _endPlace.Y))
            : Vector2.Lerp(_startPlace, _endPlace, place);
        // The curve comes back to the size it began with, drawn aside by the factor on the way;
        // _endSize counts only for the straight change.
        _camera.Size = _pattern.UseBezier_Size_Flag
            ? Curve(size, _startSize, _pattern.BezierFactor_ForSize, _startSize)
            : float.Lerp(_startSize, _endSize, size);
        _camera.Object.Angle = _pattern.UseBezier_Rot_Flag
            ? Curve(angle, _startAngle, _pattern.BezierFactor_ForRot, _pattern.CameraRotation)
            : float.Lerp(_startAngle, _pattern.CameraRotation, angle);
    }

    private static float Curve(float share, float start, float middle, float end) => BezierCalc.Evaluate_Float(share, [start, middle, end]);

    private Vector2 PlaceOf(CameraMoveFocus focus) => focus switch
    {
        CameraMoveFocus.NORMAL => _battle.mainCameraPositionBase,
        CameraMoveFocus.ENEMY or CameraMoveFocus.ENEMY_ALWAYS => Target,
        CameraMoveFocus.CHARA or CameraMoveFocus.CHARA_ALWAYS => Attacker,
        CameraMoveFocus.BETWEEN or CameraMoveFocus.BETWEEN_ALWAYS => (Attacker + Target) / 2,
        CameraMoveFocus.CHARA_UP => Attacker + new Vector2(0, OverHead),
        _ => Object.WorldPosition,
    };

    private Vector2 CurvePoint()
    {
        // NORMAL stands for the middle of the way here, not for the main camera's place as in
        // PlaceOf.
        var around = _pattern.BezierFactor_FocusType_ForPos == CameraMoveFocus.NORMAL
            ? (_startPlace + _endPlace) / 2
            : PlaceOf(_pattern.BezierFactor_FocusType_ForPos);
        // The factor counts in halves of the way: from (0, 0) to (4, 0) under NORMAL, a factor of
        // (0, 1) gives (2, 0) + (0, 1) * 2 = (2, 2).
        return around + _pattern.BezierFactor_ForPos * (Vector2.Distance(_startPlace, _endPlace) / 2);
    }
}
