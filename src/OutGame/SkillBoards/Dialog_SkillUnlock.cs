/*
 * Asks whether the tapped piece and the closed pieces leading to it should be opened, and tells
 * what is lacking if they can't be. SetData picks the layout for one piece or several, fills in
 * skills and costs from the TapResult, then lets the text from DescribeShortage rule both the
 * button and the message. The dialog only asks; the opening itself is left to the screen that
 * awaits its answer.
 */
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>Asks before a piece of the skill board is opened, with all that leads to it.</summary>
[Screen(DefineOutGameUI.DIALOG_SKILL_UNLOCK)]
public sealed class Dialog_SkillUnlock : Dialog_Question
{
    private SceneObject rootObjectSingle = null!;
    private SceneObject rootObjectMulti = null!;
    private SkillScrollListItem skillContentSingle = null!;
    private SkillScrollListItem skillContentMulti = null!;
    private SkillScrollListView skillListScrollViewMulti = null!;
    private SkillBoardRequirements _requirements = null!;
    private Label _releasableText = null!;
    private Button _unlockButton = null!;

    public void SetData(TapResult tap, BoardStatus board, CharacterCardData character)
    {
        // One piece to open means that nothing closed lies before it, so the list of further
        // skills is not needed.
        var isSingle = tap.TapRootPiece.Length == 1;
        (rootObjectSingle.IsOn, rootObjectMulti.IsOn) = (isSingle, !isSingle);
        var skills = tap.GetSkills(board);
        var tapped = tap.TapPiece.Skill;
        // A skill raise is worded by the level reached, not by the step of one piece. With 2
        // raises already open and 2 pieces of 1 on the way, the summed entry holds 4, while the
        // tapped piece alone would say 1. First throws if no such entry exists, so the tapped
        // piece must be among those of the tap.
        var shown = ViewPieceData.Of(Masters.skillboardmaster_powertype_DEF.SKILL_LVUP == tapped.PowerType ? skills.First(skill => skill.PowerType == tapped.PowerType) : tapped, character);
        (isSingle ? skillContentSingle : skillContentMulti).SetData(shown);
        if (!isSingle)
            skillListScrollViewMulti.SetData(ViewPieceData.GetViewPieces(skills, character)).Forget(this);
        _requirements.SetData(tap.SumMaterialsFolder, tap.MaxNecessaryAwake);

        var shortage = DescribeShortage(tap, character);
        // Both are needed: the shortage covers materials, coins and awakening, while CanOpen is
        // the verdict that came with the tap.
        _unlockButton.IsInteractable = shortage == "" && tap.CanOpen;
        _releasableText.Text = shortage != "" ? shortage
            : "素材を消費して、技能を開放しますか？" + (tap.IsBranchOpenFailed ? "\n素材不足で一部開放できない技能があります。" : "");
        _releasableText.Color = (shortage != "" ? DefineFontColor.ORVEL_RED : DefineFontColor.ORVEL_BLACK).Color;
    }

    /// <summary>
    /// Gives up to two lines, payment first and awakening second, or an empty string when nothing
    /// is lacking, which SetData takes as consent to go on.
    /// </summary>
    private static string DescribeShortage(TapResult tap, CharacterCardData character)
    {
        var missing = (tap.SumMaterialsFolder.HasMaterials, tap.SumMaterialsFolder.HasCoins) switch
        {
            (false, false) => "素材とマニーが不足しています。",
            (true, false) => "マニーが不足しています。",
            (false, true) => "素材が不足しています。",
            _ => "",
        };
        var awakening = character.rarity < tap.MaxNecessaryAwake ? "キャラの覚醒段階が不足しています。" : "";
        return string.Join('\n', new[] { missing, awakening }.Where(static x => x != ""));
    }
}
