namespace Orvel.InGame;

/// <summary>Heals the party before the enemies act, turn after turn.</summary>
public sealed class BattleLogicFieldStatusHPRegenerate() : BattleLogicFieldStatusHPRecover(isForAll: true, BuffIconViewManager.BUFFICON_NUM_HP_REGENERATE)
{
    public override RecoverKind RecoverKind => RecoverKind.Regenerate;

    protected override void Play(PlayerSkillEffectAnimManager effects, Action show) => effects.PlayRegenerateAnimation(show);
}
