/*
 * Moves and shows the body that strikes, and passes the events of its clips on to the controller.
 * Init must run before any clip, since it sets the controller and the kind of attack, and it
 * leaves the body hidden until Appear. The controller's routines then bring it to the enemy with
 * Glide, Spin or Fly and start the strike clip with Strike. While that clip runs, its events call
 * back into the controller, which plays motions and sounds, shakes the cameras and lands the blow.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>The body that leaves the footer and strikes. Its clips move it and tell when the blow lands.</summary>
public sealed class MiniCharaSkelForEffect : Component
{
    public const string NormalMove = "MiniChara_move", FinishMove = "MiniChara_move_JumpAttack", SkillMove = "SP_Attack_Test", MatchSkillMove = "SP_Attack_Match";

    private const float LightOut = 0.2f;

    /// <summary>Clips with which the cameras follow the strike.</summary>
    public readonly string UseNormalAttackStartAnimationName = "AttackCameraMotion_Start_025";
    public readonly string UseNormalAttackEndAnimationName = "AttackCameraMotion_End_025";
    public readonly string UseSPAttackStartAnimationName = "SPCameraMotion_0001";
    public readonly string UseSPCameraWiggleAnimationName = "SPCameraWiggle_0001";

    private readonly Figure _figure = null!;
    private readonly ClipPlayer _moves = null!;
    private readonly SceneObject _light = null!;
    private readonly Particles _trail = null!;
    private MiniCharaSkelController _controller = null!;

    /// <summary>
    /// The controller polls this in each frame to learn when the strike clip has ended.
    /// </summary>
    public bool IsStriking => _moves.IsPlaying;

    /// <summary>An <see cref="AttackType"/>.</summary>
    internal int AttackKind { get; private set; }

    /// <summary>The light of the land.</summary>
    internal Color Light
    {
        get => _figure.Color;
        set => _figure.Color = value;
    }

    /// <summary>Told by the clips.</summary>
    public void AttackMotionStart() => _controller.AttackMotionStart();

    /// <summary>
    /// Does the same as DamageProcess. Land clears the record at the first call, so a clip that
    /// sends both events still lands one blow.
    /// </summary>
    public void DamageActive() => _controller.Land();

    public void DamageProcess() => _controller.Land();

    public void AtkSEPlay() => _controller.AtkSEPlay();

    public void HitSEPlay() => _controller.HitSEPlay();

    public void CameraHitShakeOnly() => _controller.CameraHitShakeOnly("Attack_Hit_wiggle_Normal");

    public void CameraHitShakeStrongOnly() => _controller.CameraHitShakeOnly("Attack_Hit_wiggle_Strong");

    public void CameraMoveEvent(int move) => _controller.CameraMoveEvent(move);

    public void EnemyMotionStop() => _controller.EnemyMotionStop();

    public void SlowMotionStart(int frames) => _controller.SlowMotionStart(frames);

    /// <summary>
    /// The kind of attack comes from the first equip category and the attribute, so equip_category
    /// must have at least one entry.
    /// </summary>
    internal void Init(MiniCharaSkelController controller, _SD_CharaMaster chara, Skeleton skeleton)
    {
        (_controller, AttackKind) = (controller, AttackType.OfWeapon(chara.equip_category[0], chara.attribute));
        _figure.Skeleton = skeleton;
        Object.IsOn = false;
    }

    internal void Appear(Vector2 place, bool isLookingRight)
    {
        Object.WorldPosition = place;
        Object.Angle = 0;
        // The figure is switched on as well as the body, because Fly hides it on its own and may
        // be stopped before showing it again.
        Object.IsOn = _figure.Object.IsOn = true;
        Object.Jump();
        Face(isLookingRight);
    }

    internal void Face(bool right) => _figure.IsMirrored = !right;

    internal void Play(string motion) => _figure.Play(motion);

    internal void Strike(string move) => _moves.Play(move);

    /// <summary>Flies as a light; where it ends one sees who it is.</summary>
    internal IEnumerator Fly(Vector2 from, Vector2 to, float seconds)
    {
        Appear(from, isLookingRight: true);
        // Appear has just shown the figure; only the light and its trail are to be seen on the
        // way.
        _figure.Object.IsOn = false;
        (_light.IsOn, _light.Scale) = (true, Vector2.One);
        _trail.Play();
        yield return Glide(() => to, seconds);
        _figure.Object.IsOn = true;
        _trail.Stop();
        Tween.Scale(_light, Vector2.Zero, LightOut);
    }

    /// <summary>Moves evenly to a place that may move itself.</summary>
    internal IEnumerator Glide(Func<Vector2> to, float seconds)
    {
        // The start is fixed here, while the goal is asked for anew in each frame. That lets the
        // body reach a goal that moves.
        var from = Object.WorldPosition;
        // Starts with one frame's time, so the first step already moves. With frames of 0.1 and a
        // length of 0.25 seconds the body stands at 40 and 80 percent, then at the goal. A length
        // of 0 skips the loop, and with it the division, and goes straight to the goal.
        for (var time = Clock.FrameTime; time < seconds; time += Clock.FrameTime)
        {
            Object.WorldPosition = Vector2.Lerp(from, to(), time / seconds);
            yield return null;
        }
        Object.WorldPosition = to();
    }

    /// <summary>Glides and turns head over heels.</summary>
    internal IEnumerator Spin(Vector2 to, float seconds)
    {
        // One full turn in the direction of travel: clockwise to the right, the other way to the
        // left.
        var turn = to.X > Object.WorldPosition.X ? -360 : 360;
        // Turns the figure and not the body, and sets the angle back to 0 at the end. As this
        // method is no iterator, the turn begins with the call itself, so the returned glide must
        // be started at once to keep in step.
        Tween.Number(Object, 0, turn, seconds, x => _figure.Object.Angle = x).With(Ease.InSine).Then(() => _figure.Object.Angle = 0);
        return Glide(() => to, seconds);
    }
}
