/*
 * Draws one gain from the board as icon, title, added number and explanation. It also works out
 * how high such a row must be, which SkillScrollListView asks of its prefab before it sizes the
 * real rows.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What a character gains from the skill board.</summary>
public sealed class SkillScrollListItem : Row<ViewPieceData>
{
    private const float Edge = 28;

    private Image skillIconImage = null!;
    private Label skillTitle = null!;
    private Label skillAddNum = null!;
    private Label? skillTitleExplain;

    /// <summary>Only a long explanation needs more than the row has.</summary>
    internal float HeightOf(ViewPieceData skill)
    {
        // The row's own height is the minimum. With a title of 40, an explanation of 120 and the
        // edge of 28 the need is 188, so a row of 150 grows to 188 and one of 200 stays.
        var height = Object.Rectangle!.Size.Y;
        return skillTitleExplain == null ? height : Math.Max(height, skillTitle.Object.Rectangle!.Size.Y + skillTitleExplain.HeightOf(skill.SkillExplain) + Edge);
    }

    protected override void Show(ViewPieceData skill)
    {
        (skillTitle.Text, skillAddNum.Text) = (skill.SkillName, skill.AddText);
        // Layouts without an explanation label skip both lines.
        skillTitleExplain?.Text = skill.SkillExplain;
        skillTitleExplain?.Object.IsOn = skill.SkillExplain != "";
        skillIconImage.ShowSprite(DefineTexture.SKILL_SPRITEATLAS_PATH, DefineTexture.SKILL_SPRITE_NAME(skill.SkillType)).Forget(this);
    }
}
