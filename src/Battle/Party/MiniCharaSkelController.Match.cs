using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// A strike in a match. The other side plays on, so no camera follows it: who strikes fades out of the footer and is beside the
/// opponent's window a moment later.
/// </summary>
public sealed partial class MiniCharaSkelController
{
    private const float FadeTime = 0.7f, SkillFadeTime = 0.1f, EffectSizeInWindow = 0.42f;

    /// <param name="delay">Seconds until it stands there.</param>
    public void MatchWarpAttackMotionStart(DamageData record, int variant, bool isLastAttacker, float delay)
    {
        _move?.Stop();
        (_record, _isLeader, isAttackMove) = (record, isLastAttacker, true);
        isSkillAttackMotionPlaying = record.isSPAttack;
        _move = Start(StrikeAtWindow(record, variant, delay));
    }

    private IEnumerator StrikeAtWindow(DamageData record, int variant, float delay)
    {
        try
        {
            if (_body == null || record.target.EnemyForEffectObj is not { } window)
                yield break;
            _member.ShowEffect(CharacterEffect.Teleportation);
            SetMotion_SkillUse();
            TweenAlpha(1, 0, record.isSPAttack ? SkillFadeTime : FadeTime);
            var place = Battle.EnemysManagerObj.CameraOf(window).ToScreen(window.Object.WorldPosition);
            if (record.isSPAttack)
                ShowSkillEffect(Battle.effect3DCamera.FromScreen(place), EffectSizeInWindow);
            yield return Start(_body.Fly(PlaceInFooter(Battle.uiCamera), BesideWindow(Battle.uiCamera.FromScreen(place), record.attackcount + variant), delay));
            yield return Start(Strike(_body, record.isSPAttack ? MiniCharaSkelForEffect.MatchSkillMove : MiniCharaSkelForEffect.NormalMove));
            (isAttackMove, isLastAttackerDamageStart, isSkillAttackMotionPlaying) = (false, _isLeader, false);
            while (_body.IsStriking)
                yield return null;
        }
        finally
        {
            Land();
            (isAttackMove, isLastAttackerDamageStart, isSkillAttackMotionPlaying) = (false, _isLeader, false);
            ReturnToFooter();
            TweenAlpha(1, 1, 0);
        }
    }

    /// <summary>The window stands at the edge of the picture: whoever strikes stays on its near side.</summary>
    private static Vector2 BesideWindow(Vector2 window, int place)
    {
        var direction = Direction(LandingAngles[place % LandingAngles.Length]);
        return window + LandingDistance * new Vector2(-MathF.Abs(direction.X), direction.Y) - new Vector2(0, FeetBelowMiddle);
    }
}
