/*
 * Plays one skill effect and turns the moments of its clip into calls on the battle's display.
 * PlayerSkillEffectAnimManager copies the prefab, sets Battle and calls Play, which stores the
 * callbacks and targets. The clip then calls the public methods: those named Start mostly place
 * light over the party, its members or enemies, others run the effect itself through TakeHold, and
 * SPBlackBG_End reports that the field may be bright. The object destroys itself when the clip is
 * over.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>One effect of a skill. Its clip tells when light gathers, when it takes hold, and when the field may be bright again.</summary>
public sealed class PlayerSkillEffect : Component
{
    private readonly ClipPlayer _clips = null!;
    private Action? _show, _whenBright;
    private IReadOnlyList<int>? _members;
    private int _enemy;

    /// <summary>
    /// Has to be set before the clip plays, as the clip's calls reach the party, the enemies and
    /// the display through it.
    /// </summary>
    public OrvelBattleMain Battle { get; set; } = null!;

    private GameUIManager Display => Battle.uimanager;

    /// <param name="members">Whom it is for; everybody, where nobody is named.</param>
    internal void Play(string clip, Action show, Action? whenBright, IReadOnlyList<int>? members = null, int enemy = -1)
    {
        (_show, _whenBright, _members, _enemy) = (show, whenBright, members, enemy);
        // Comes after the fields are stored, because the clip's calls read them.
        _clips.Play(clip);
    }

    public void RecoveryActiveEffectStart() => AtParty(SkillEffectToPlayerPositionManager.SkillType.recovery_all);

    public void RecoveryEffectStart() => AtMembers(CharacterEffect.Recovery);

    public void SkillRecoveryActiveEffectStart() => AtParty(SkillEffectToPlayerPositionManager.SkillType.skillrecovery_all);

    public void SkillRecoveryEffectStart() => AtMembers(CharacterEffect.SkillRecovery);

    public void CdtnRecoveryActiveEffectStart() => AtParty(SkillEffectToPlayerPositionManager.SkillType.cdtn_recovery_all);

    public void CdtnRecoveryEffectStart() => AtMembers(CharacterEffect.CdtnRecovery);

    public void BuffSingleActiveEffectStart() => AtMembers(CharacterEffect.BuffActive);

    public void BuffSingleEffectStart() => AtMembers(CharacterEffect.Buff);

    public void BuffAllActiveEffectStart() => AtParty(SkillEffectToPlayerPositionManager.SkillType.buff_all);

    public void BuffAllEffectStart() => AtMembers(CharacterEffect.Buff);

    /// <summary>
    /// The enemy is looked up when the clip gets here, not when Play is called; if there is none by
    /// then, the light is left out.
    /// </summary>
    public void DebuffSingleActiveEffectStart() => Battle.EnemysManagerObj.GetEnemyByManageNum(_enemy)?.EnemyForEffectObj?.PlayEffect(EnemyEffect.debuffActive);

    public void DebuffSingleEffectStart() => Battle.EnemysManagerObj.GetEnemyByManageNum(_enemy)?.EnemyForEffectObj?.PlayEffect(EnemyEffect.debuffEffect);

    public void DebuffAllActiveEffectStart() => Display.SkillEffectToEnemyPositionManager.PlaySkillEffect(SkillEffectToEnemyPositionManager.SkillType.debuff_all_active);

    public void DebuffAllEffectStart() => Battle.EnemysManagerObj.PlayEffectAll(EnemyEffect.debuffEffect);

    /// <summary>The moments at which an effect takes hold; each clip has one of them.</summary>
    public void HPGaugeRecoveryStart() => TakeHold();

    public void SkillGaugeRecoveryStart() => TakeHold();

    public void CdtnRecoveryIconHide() => TakeHold();

    public void BuffIconActive_Player() => TakeHold();

    public void BuffIconActive_Enemy() => TakeHold();

    public void BlockAttributeLock_AnimationStart() => TakeHold();

    public void BlockChange_AnimationStart() => TakeHold();

    /// <summary>
    /// For effects that darken the field, this releases the hold that WaitForBlackBG_End waits on.
    /// </summary>
    public void SPBlackBG_End() => _whenBright?.Invoke();

    protected override void OnLateFrame()
    {
        if (!_clips.IsPlaying)
            Object.Destroy();
    }

    private void TakeHold() => _show?.Invoke();

    private void AtParty(SkillEffectToPlayerPositionManager.SkillType type) => Display.SkillEffectToPlayerPositionManager.PlaySkillEffect(type);

    private void AtMembers(CharacterEffect effect)
    {
        // Without a list the comparison is null != false, which is true, so everybody is lit. An
        // empty list lights nobody.
        foreach (var member in Battle.PartyMembersManagerObj.partyCharas)
            if (_members?.Contains(member.manageNum) != false)
                member.ShowEffect(effect);
    }
}
