using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// Shows what skills and statuses do: light gathers, the effect takes hold, and the field grows bright again. Each effect plays
/// by itself, so that a skill may have several.
/// </summary>
public sealed class PlayerSkillEffectAnimManager : Component
{
    private readonly PlayerSkillEffect _effectPrefab = null!;
    private readonly Holds _dark = new();

    public OrvelBattleMain Battle { get; set; } = null!;

    private CameraEffectManager Camera => Battle.CameraMoveObj.m_EffectCameraMng;

    public void PlayRecoveryAnimation(Action show) => Play("Skill_PlayerRecovery", show);

    /// <summary>Healing over time shows itself without keeping the turn waiting.</summary>
    public void PlayRegenerateAnimation(Action show) => Make().Play("Skill_PlayerRegeneration_main", show, null);

    public void PlayCdtnReoveryAnimation(Action show) => Play("Skill_PlayerCdtn_Recovery", show);

    public void PlayPlayerBuffSingleAnimation(IReadOnlyList<int> members, Action show) => Play("Skill_PlayerBuff_Single", show, members);

    public void PlayPlayerBuffAllAnimation(Action show) => Play("Skill_PlayerBuff_All", show);

    public void PlayPlayerRegenerateBuffAllAnimation(Action show) => Play("Skill_PlayerRegeneration", show);

    public void PlayEnemyDebuffSingleAnimation(int enemy, Action show) => Play("Skill_EnemyDebuff_Single", show, enemy: enemy);

    public void PlayEnemyDebuffAllAnimation(Action show) => Play("Skill_EnemyDebuff_All", show);

    public void PlayBlockChangeCommon(Action change) => Play("Skill_BlockChange_common", change);

    /// <summary>An enemy heals the party's opponents, or gives the party skill charge; who has caused it is told when it is over.</summary>
    public void PlayRecoveryAnimationByEnemy(Action show, Action? whenOver) => Make().Play("Skill_PlayerRecovery", show, whenOver);

    public void PlaySkillGuageAddAnimationByEnemy(Action show, Action? whenOver) => Make().Play("Skill_PlayerSkillRecovery", show, whenOver);

    /// <summary>The next blocks take one attribute; with no turns left they are free again.</summary>
    public void PlayBlockAttributeLock(int attribute, int turns, FieldStatusManager.FieldStatus status)
    {
        if (!Battle.IsMatchOpponentOrvel)
            Play("Skill_BlockAttributeLock", () => LockAttribute(attribute, turns, status));
    }

    /// <summary>Keeps the field dark between a skill's attack and its effects.</summary>
    public void EnableDelayedBlackBG_End() => Camera.IsSkillEndDelayed = true;

    /// <summary>Lights the field again as soon as all effects have been shown.</summary>
    public IEnumerator WaitForBlackBG_End()
    {
        while (_dark.IsHeld)
            yield return null;
        Camera.IsSkillEndDelayed = false;
    }

    private void Play(string clip, Action show, IReadOnlyList<int>? members = null, int enemy = -1)
    {
        var effect = Make();
        var hold = _dark.Take(clip, effect);
        if (Battle.isMatchMode)
            show += hold.Dispose; // the field was never dark
        effect.Play(clip, show, hold.Dispose, members, enemy);
    }

    private PlayerSkillEffect Make()
    {
        var effect = _effectPrefab.Copy(Object);
        effect.Battle = Battle;
        return effect;
    }

    private void LockAttribute(int attribute, int turns, FieldStatusManager.FieldStatus status)
    {
        if (turns < 1)
        {
            Battle.NextBlockSpawnPointObj.HideBlockAttributeLock();
            Battle.blockController.ResetNextBlock();
            return;
        }
        Battle.NextBlockSpawnPointObj.ShowBlockAttributeLock(attribute, turns);
        Battle.blockController.SetNextBlockForBlockChangeAttribute(status);
    }
}
