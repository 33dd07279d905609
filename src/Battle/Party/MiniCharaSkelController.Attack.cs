using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A strike from its beginning to the figure's return, whatever happens on the way.</summary>
public sealed partial class MiniCharaSkelController
{
    private const float AfterBlow = 0.25f;

    private Routine? _move;
    private DamageData? _record;
    private bool _isLeader;

    /// <summary>The strike has begun, and its blow not yet been seen.</summary>
    public bool isAttackMove { get; private set; }

    /// <summary>The leader's blow has been seen: the strike counts as over.</summary>
    public bool isLastAttackerDamageStart { get; private set; }

    public bool isSkillAttackMotionPlaying { get; private set; }

    public void ResetAttackMotionSetting()
    {
        _move?.Stop();
        isLastAttackerDamageStart = false;
    }

    public void JumpUpAttackMotionStart(DamageData record, int variant, List<Vector2> jumpPoints) =>
        Begin(record, isLeader: true, body => Lead(body, record, variant, jumpPoints));

    /// <summary>Outside of the strike of all members only the leader is seen.</summary>
    public void WarpAttackMotionStart(DamageData record, int variant)
    {
        if (Battle.isGoalTurnForAttack)
            Begin(record, isLeader: false, body => Follow(body, record, variant));
    }

    public void SkillAttackMotionStart(DamageData record)
    {
        isSkillAttackMotionPlaying = true;
        Begin(record, isLeader: true, body => UseSkill(body, record));
    }

    private void Begin(DamageData record, bool isLeader, Func<MiniCharaSkelForEffect, IEnumerator> way)
    {
        _move?.Stop();
        (_record, _isLeader, isAttackMove) = (record, isLeader, true);
        _move = Start(Move(record, way));
    }

    /// <summary>Whatever becomes of the move, its blow lands and the figure comes back.</summary>
    private IEnumerator Move(DamageData record, Func<MiniCharaSkelForEffect, IEnumerator> way)
    {
        try
        {
            if (_body == null)
                yield break;
            LeaveFooter(_body);
            yield return Start(way(_body));
            if (_isLeader)
                yield return Wait.Seconds(AfterBlow);
            EndStrike(record);
            yield return Start(ReleaseField());
            while (_body.IsStriking)
                yield return null;
        }
        finally
        {
            Land();
            EndStrike(record);
            ReturnToFooter();
            isSkillAttackMotionPlaying = false;
        }
    }

    /// <summary>With the leader's blow the cameras go back.</summary>
    private void EndStrike(DamageData record)
    {
        if (!isAttackMove)
            return;
        isAttackMove = false;
        isLastAttackerDamageStart = _isLeader;
        if (!_isLeader || record.isSPAttack)
            return;
        Battle.CameraMoveObj.m_EffectCameraMng.StartAnimation_Red_BGImage_AllAttackEnd();
        Battle.CameraMoveObj.EndAttackCameraAnime();
    }

    /// <summary>The leader gives the field back when the enemy has returned to its place.</summary>
    private IEnumerator ReleaseField()
    {
        if (!isLastAttackerDamageStart)
            yield break;
        do
            yield return null;
        while (Battle.CameraMoveObj.IsFocusCenterProcess);
        Battle.ChangeLayerBlocksToEffect(false);
    }

    private void LeaveFooter(MiniCharaSkelForEffect body)
    {
        _figure.Object.IsOn = false;
        body.Appear(PlaceInFooter(Battle.effect3DCamera), isLookingRight: true);
    }

    private Vector2 PlaceInFooter(Camera camera) => camera.FromScreen(this.Above<Canvas>()!.Root.ToScreen(Object.WorldPosition));

    private void ReturnToFooter()
    {
        _body?.Object.IsOn = false;
        _figure.Object.IsOn = true;
        _member.ShowSkillCharge();
    }
}
