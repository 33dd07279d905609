/*
 * Asks for consent to the opening that the board has put together by itself. SetData passes the
 * summed cost to the requirements panel and the granted skills to the list; the screen that shows
 * the dialog reads the answer from its result.
 */
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>Asks before as many pieces as possible are opened at once.</summary>
[Screen(DefineOutGameUI.DIALOG_SKILL_AUTO_UNLOCK)]
public sealed class Dialog_AskAutoSkillUnlock : Dialog_Question
{
    private SkillBoardRequirements requirementsSingle = null!;
    private SkillScrollListView skillListScrollViewMulti = null!;
    private Button _unlockButton = null!;

    public void SetData(TapResult tap, BoardStatus board, CharacterCardData character)
    {
        // CanOpen alone decides here, and no text gives a reason for a disabled button.
        _unlockButton.IsInteractable = tap.CanOpen;
        requirementsSingle.SetData(tap.SumMaterialsFolder, tap.MaxNecessaryAwake);
        skillListScrollViewMulti.SetData(ViewPieceData.GetViewPieces(tap.GetSkills(board), character)).Forget(this);
    }
}
