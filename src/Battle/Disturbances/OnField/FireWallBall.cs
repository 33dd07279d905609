/*
 * Shows one firework of a row, and sets back the skills of the whole party when a block sets it
 * off. Appear or Restore makes the effect, which Look offers to HitObject. HitFunc adds a sound
 * and a delayed penalty to what the base class does.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>One of a row of fireworks. The party's skills come later when it goes off.</summary>
public sealed class FireWallBall : HitObject
{
    private const float APPEAR_DELAY = 0.2f, BOMBAFTER_SKILLGAUGEDOWNWAIT = 0.5f;

    private DisturbFireWallBallEffectController? _look;

    public override int StatusType => FieldStatusManager.FieldStatus.FIELDSTATUS_FIREWALLBALL;

    protected override DisturbEffectControllerBase? Look => _look;

    protected override void Appear(Action? whenThere)
    {
        _look = Effects.Play<DisturbFireWallBallEffectController>(EnemyDisturbEffectManager.EnemyDisturb.FireWallBall, isOneShot: false, () =>
        {
            // Set by the effect's callback, so the firework does not count as there while it is
            // still coming.
            isAppeared = true;
            whenThere?.Invoke();
        });
        _look.isHiddenWhilePlayerAttack = true;
        // Only the first of the row plays the sound, or it would be heard once for each.
        if (Manage_fieldStatus.PlaceInRow == 0)
            battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_GIMMICK_FIREWORK);
        // Staggers the row: place 0 gets 0, place 2 gets 0.4.
        _look.Init(basePos, Manage_fieldStatus.PlaceInRow * APPEAR_DELAY);
    }

    protected override void Restore()
    {
        _look = Effects.Play<DisturbFireWallBallEffectController>(EnemyDisturbEffectManager.EnemyDisturb.FireWallBall, isOneShot: false, null, withSound: false);
        _look.Object.Position = basePos;
    }

    protected override void HitFunc(OrvelObject block)
    {
        battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_GIMMICK_FIREWORK_EXPLODE);
        base.HitFunc(block);
        Start(RunDamageSkillGauge(Manage_fieldStatus.SkillDelay));
    }

    private IEnumerator RunDamageSkillGauge(int turns)
    {
        yield return Wait.Seconds(BOMBAFTER_SKILLGAUGEDOWNWAIT);
        // A status without a delay costs nothing and shows no debuff.
        if (turns < 1)
            yield break;
        foreach (var member in battlemainobj.PartyMembersManagerObj.partyCharas)
            member.AddSkillTurn(turns);
        battlemainobj.PartyMembersManagerObj.ShowEffectAll(CharacterEffect.Debuff);
    }
}
