namespace Orvel.InGame;

/// <summary>Frees the whole party of one kind of bad status, or of all.</summary>
public sealed class BattleLogicFieldStatusObjectBadStatusRecovery(bool isFull) : BattleLogicFieldStatusCondition(ConditionType.Buff)
{
    public override RecoverKind RecoverKind => RecoverKind.Status;

    public override void RunFieldStatus_Recover(FieldStatusManager manager, FieldStatusManager.FieldStatus status) =>
        OrvelBattleMainObj.uimanager.PlayerSkillEffectAnimManager.PlayCdtnReoveryAnimation(() => Recover((int)status.SettedEffectPower));

    private void Recover(int badStatus)
    {
        var party = OrvelBattleMainObj.PartyMembersManagerObj;
        foreach (var member in party.partyCharas)
        {
            if (isFull)
                member.badStatusEffectManagerObj.RemoveEffectAll();
            else
                member.badStatusEffectManagerObj.RemoveEffectByType(badStatus);
        }
        party.ReloadMaxHPWhenNeeded();
    }
}
