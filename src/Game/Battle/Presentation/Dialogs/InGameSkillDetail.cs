namespace Orvel.InGame;

/// <summary>All about a member: skill, abilities and resistances.</summary>
public sealed class InGameSkillDetail : InGameDialogBase
{
    public void SetDatas(PartyMemberCharaManager member)
    {
    }
}
