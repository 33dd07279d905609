/*
 * Brings the striking body to the enemy in one of three ways: Lead climbs and jumps, Follow
 * appears beside the enemy after a wait, and UseSkill appears once the camera has focused. Begin
 * wraps the chosen way in Move, which shows the body beforehand and cleans up in its finally
 * block, so a way can break off anywhere. All three end in Strike, which plays a clip and sees to
 * it that the blow lands. They share _record with the clip events: Land clears it, and that tells
 * Strike to stop waiting.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The ways to the enemy: over the tower, out of nowhere, or by a skill.</summary>
public sealed partial class MiniCharaSkelController
{
    /// <summary>
    /// Stagger is multiplied by attackcount, so that the members strike one after another.
    /// LandingDistance runs from the enemy's middle to the body's middle, and FeetBelowMiddle then
    /// lowers the point to the feet, where a body is placed.
    /// </summary>
    private const float Stagger = 0.26f, LandingDistance = 1.7f, FeetBelowMiddle = 1;
    private const float LastJumpTime = 11 / 30f, BeforeLastJump = 0.4f, AfterLastJump = 0.08f;
    private const float BeforeCall = 0.7033333f, BeforeCutin = 0.13f, AfterCutin = 0.8f;
    private const float FocusTime = 0.3f, SkillFocusTime = 0.01f;
    private const int RushVoice = DefineAudio.VOICE_ID_QUESTBATTLE_100MLINEATTACK;

    /// <summary>
    /// Degrees, with 0 to the right of the enemy and 90 above it. Neighbouring entries lie on
    /// opposite sides, so members with successive attackcounts land left and right in turn:
    /// attackcount 2 with variant 5 gives 7 % 6 = 1, which is 150, the upper left.
    /// </summary>
    private static readonly float[] LandingAngles = [-30, 150, 0, 210, 30, 180];
    /// <summary>
    /// Climb reads both arrays with one index that it limits by the length of JumpTimes, so
    /// JumpPauses must not be shorter.
    /// </summary>
    private static readonly float[] JumpTimes = [4 / 15f, 3 / 15f, 4 / 15f, 0.25f], JumpPauses = [1 / 15f, 1 / 15f, 1 / 15f, 0.1915f];

    private IEnumerator Lead(MiniCharaSkelForEffect body, DamageData record, int variant, List<Vector2> jumpPoints)
    {
        var cameras = Battle.CameraMoveObj;
        var target = record.target.EnemyForEffectObj!;
        yield return Start(Climb(body, jumpPoints));
        var top = body.Object.WorldPosition;
        cameras.CameraAnimeSetting(body, target);
        cameras.NormalAttackCameraAnimeStart();
        cameras.FocusCenter(top, record.target, FocusTime);
        body.Play(Fight);
        yield return Start(WaitForSignal(body, record));
        var angle = ChooseLanding(record, variant);
        // For an enemy without HP the flight angle replaces the landing angle, so the body lands
        // on the side to which the enemy will fly. With the enemy at x = 0.5 and a landing angle
        // of 150, the result is 180 or 135.
        if (record.target.isHP0())
            angle = ChooseFlight(target.Object.WorldPosition.X, angle);
        var landing = PlaceBeside(target, angle);
        body.Face(landing.X > top.X);
        yield return Start(body.Spin(landing, LastJumpTime));
        // Set before the clip starts, because Land can call SetStatusDefeat while the clip is
        // still running.
        record.target.m_FliedAngle = angle;
        body.Face(target.Object.WorldPosition.X > landing.X);
        if (!Battle.isGoalTurnForAttack)
            yield return Wait.Seconds(AfterLastJump);
        yield return Start(Strike(body, MiniCharaSkelForEffect.FinishMove));
    }

    private IEnumerator Follow(MiniCharaSkelForEffect body, DamageData record, int variant)
    {
        // Move has just shown the body in the footer; it stays hidden until its turn comes.
        body.Object.IsOn = false;
        while (Battle.CameraMoveObj.IsPlayingCameraEffect || !Battle.playerActionController.AllAttack_CutIn_Character_AnimationPlayCharaMoveOK())
            yield return null;
        // With three members before it, this one waits 0.3 + 3 * 0.26 = 1.08 seconds.
        yield return Wait.Seconds(FocusTime + Stagger * record.attackcount);
        var target = record.target.EnemyForEffectObj!;
        var place = PlaceBeside(target, ChooseLanding(record, variant));
        body.Appear(place, isLookingRight: target.Object.WorldPosition.X > place.X);
        yield return Start(Strike(body, MiniCharaSkelForEffect.NormalMove));
    }

    private IEnumerator UseSkill(MiniCharaSkelForEffect body, DamageData record)
    {
        var cameras = Battle.CameraMoveObj;
        var target = record.target.EnemyForEffectObj!;
        // An x of 0 counts as the middle, and a blow from 0 does not come from the left, so the
        // enemy flies to the right, at 0 or 45 degrees. That leads away from the body, which
        // appears at 180.
        record.target.m_FliedAngle = ChooseFlight(0, 0);
        body.Object.IsOn = false;
        // ReleaseField takes this back once the leader's blow is over and the camera has finished
        // its focus.
        Battle.ChangeLayerBlocksToEffect(true);
        cameras.m_EffectCameraMng.AttackAnimation_UI_OUT();
        cameras.m_EffectCameraMng.SPBlackBG_Start();
        cameras.CameraAnimeSetting(body, target);
        cameras.FocusCenter(new Vector2(0, target.Object.WorldPosition.Y - CameraMoveManager.GetFocusHeight(record.target)), record.target, SkillFocusTime);
        // The place beside the enemy is only worked out after the focus has ended.
        while (cameras.IsFocusCenterProcess)
            yield return null;
        body.Appear(PlaceBeside(target, 180), isLookingRight: true);
        cameras.StartSPAttackCameraShakeAnime(body.UseSPCameraWiggleAnimationName);
        cameras.StartSPAttackCameraAnime2();
        ShowSkillEffect(target.Object.WorldPosition);
        yield return Start(Strike(body, MiniCharaSkelForEffect.SkillMove));
    }

    /// <summary>It ends by itself, and its blow comes with the figure's.</summary>
    private void ShowSkillEffect(Vector2 place, float size = 1)
    {
        // Load makes the effect last, so it can still be missing when a strike begins.
        if (_skillEffect == null)
            return;
        // Switched off first, so that switching it on is a change even if it is still on from the
        // skill before.
        _skillEffect.IsOn = false;
        _skillEffect.WorldPosition = place;
        _skillEffect.Scale = new Vector2(size);
        _skillEffect.IsOn = true;
    }

    /// <summary>From place to place up the structure, as the main camera shows it.</summary>
    private IEnumerator Climb(MiniCharaSkelForEffect body, List<Vector2> points)
    {
        for (var i = 0; i < points.Count; i++)
        {
            // Jumps beyond the fourth reuse the last time and pause: six points give the phases 0,
            // 1, 2, 3, 3, 3. An empty list leaves the body where it is.
            var phase = Math.Min(i, JumpTimes.Length - 1);
            body.Play(Jump);
            body.Face(OnField(points[i]).X >= body.Object.WorldPosition.X);
            Battle.PlaySEMain(DefineAudio.ASSETNAME_SE_CHARA_JUMPUP);
            // The goal is worked out anew in each frame, so the body keeps to its point while the
            // cameras move. The index does not advance before the glide has ended, so the lambda
            // reads the right point throughout.
            yield return Start(body.Glide(() => OnField(points[i]), JumpTimes[phase]));
            if (i + 1 < points.Count)
                yield return Wait.Seconds(JumpPauses[phase]);
        }
    }

    /// <summary>
    /// A breath before the last jump; before the strike of all members a call and its cut-in. While the others strike, the leader is
    /// out of the picture: it would stand before the enemy.
    /// </summary>
    private IEnumerator WaitForSignal(MiniCharaSkelForEffect body, DamageData record)
    {
        if (!Battle.isGoalTurnForAttack)
        {
            yield return Wait.Seconds(BeforeLastJump);
            yield break;
        }
        yield return Wait.Seconds(BeforeCall);
        Battle.PlayVoiceMain(_member.GetCharaSDData.gra_id, RushVoice);
        yield return Wait.Seconds(BeforeCutin);
        Battle.playerActionController.AllAttack_CutIn_Character_AnimationStart();
        while (!Battle.playerActionController.AllAttack_CutIn_Character_AnimationPlayCharaMoveOK())
            yield return null;
        // Hidden for 0.8 seconds plus one Stagger for each member before the leader; with four of
        // them that is 0.8 + 4 * 0.26 = 1.84 seconds.
        body.Object.IsOn = false;
        yield return Wait.Seconds(AfterCutin + Stagger * record.attackcount);
        body.Appear(body.Object.WorldPosition, isLookingRight: true);
    }

    /// <summary>
    /// Waits until a clip event has landed the blow or the clip has ended. The closing Land does
    /// nothing in the first case and lands the blow in the second, so a clip without such an event
    /// still does its damage. The clip may still be running on return; the callers wait for
    /// IsStriking where that matters.
    /// </summary>
    private IEnumerator Strike(MiniCharaSkelForEffect body, string move)
    {
        body.Strike(move);
        while (_record != null && body.IsStriking)
            yield return null;
        Land();
    }

    /// <summary>
    /// The points belong to the main camera's view while the body is drawn by the effect camera, so
    /// the way leads through screen coordinates.
    /// </summary>
    private Vector2 OnField(Vector2 place) => Battle.effect3DCamera.FromScreen(Battle.mainCamera.ToScreen(place));

    /// <summary>An enemy that falls flies up and away, or straight to the side: where it has stood, from the middle to where the blow comes from.</summary>
    private float ChooseFlight(float x, float blowFrom)
    {
        // Beyond 1 to either side the enemy's own place decides; between -1 and 1 it is the angle
        // of the blow, where 150, 180 and 210 count as left.
        var isToTheLeft = x < -1 || (x <= 1 && blowFrom > 90);
        return Battle.RandamRangeForMultiInt(0, 100, 0) < 50 ? isToTheLeft ? 180 : 0 : isToTheLeft ? 135 : 45;
    }

    /// <summary>Beside an enemy, now here, now there.</summary>
    private static float ChooseLanding(DamageData record, int variant) => LandingAngles[(record.attackcount + variant) % LandingAngles.Length];

    /// <summary>Where the feet of a figure are whose middle is beside the enemy's.</summary>
    private static Vector2 PlaceBeside(EnemyForEffect target, float angle) =>
        target.Object.WorldPosition + LandingDistance * Direction(angle) - new Vector2(0, FeetBelowMiddle);

    /// <summary>
    /// Takes degrees: 150 gives about (-0.87, 0.5). For an enemy at (0, 3), PlaceBeside makes of it
    /// (-1.47, 3.85) for the middle and (-1.47, 2.85) for the feet.
    /// </summary>
    private static Vector2 Direction(float angle) => new(MathF.Cos(float.DegreesToRadians(angle)), MathF.Sin(float.DegreesToRadians(angle)));
}
