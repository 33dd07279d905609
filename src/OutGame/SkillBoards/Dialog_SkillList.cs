using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Everything that a character has gained from the skill board.</summary>
[Screen(DefineOutGameUI.DIALOG_SKILL_LIST)]
public sealed class Dialog_SkillList : Dialog_OneButton
{
    private SkillScrollListView skillListScrollView = null!;

    public void SetData(ViewPieceData[] skills) => skillListScrollView.SetData(skills).Forget(this);
}
