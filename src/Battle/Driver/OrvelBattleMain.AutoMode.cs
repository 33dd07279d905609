namespace Orvel.InGame;

/// <summary>Auto mode plays for the player: first every skill that is ready, then the block where it hangs.</summary>
public abstract partial class OrvelBattleMain
{
    public virtual void ToggleAutoMode() { }

    public void PlayAutoMode()
    {
        if (!isAutoMode && !isTutorialAutoMode())
            return;
        if (!CanUseSkillorSupport() || uimanager.isTouchDisplayIgnoreStatus() || OrvelBattleTouchManagerObj.IsInGameMenuOpen())
            return;
        if (isAutoMode && UseReadySkill())
            return;
        if (blockController.GeneOrvelObject is { } held)
            OrvelBattleTouchManagerObj.Drop(held);
    }

    /// <summary>A party member's skill button.</summary>
    public void OnActiveSkillUse(int num)
    {
        if (!isAutoMode && CanUseSkillorSupport() && !uimanager.isTouchDisplayIgnoreStatus())
            playerActionController.ActiveSkillUse(num);
    }

    /// <summary>Skills and support belong to the time in which the player holds a block and nothing else is going on.</summary>
    public virtual bool CanUseSkillorSupport() =>
        !isPausedByConnection
        && !isGameOverHPCheckSequence
        && blockController is { isFall: false, IsGene: true, GeneOrvelObject: not null, IsBlockStableProcessing: false }
        && !uiController.isDaialogOpen
        && !EnemysManagerObj.isTargetButtonDown()
        && !playerActionController.isSkillPlaying
        && !isSettled
        && !BeginnerSupportManagerObj.isCutinEffectPlaying()
        && !PartyMembersManagerObj.isSPGaugeMove();

    private bool UseReadySkill()
    {
        foreach (var member in PartyMembersManagerObj.partyCharas)
        {
            if (!member.isUseActiveSkill() || member.badStatusEffectManagerObj.CheckStop_Skill())
                continue;
            playerActionController.ActiveSkillUse(member.manageNum);
            return true;
        }
        return false;
    }
}
