using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What the player would open at once, and what it takes.</summary>
/// <param name="IsBranchOpenFailed">Of two ways to a piece on the way the player can pay for only one.</param>
public sealed record TapResult(SkillPieceData TapPiece, SkillPieceData[] Pieces, bool CanOpen, bool IsBranchOpenFailed)
{
    /// <summary>In the order in which they open.</summary>
    public SkillPieceData[] TapRootPiece { get; } = [.. Pieces.OrderBy(static piece => SkillPieceData.OrderOf(piece.Position))];

    public MaterialFolder SumMaterialsFolder { get; } = new(Pieces.Select(static piece => piece.Master).OfType<_SD_SkillBoardMaster>());

    public int MaxNecessaryAwake => Pieces.Select(static piece => piece.NecessaryAwake).DefaultIfEmpty().Max();

    public bool ContainEvaluate => Array.Exists(Pieces, static piece => piece.Skill.PowerType == skillboardmaster_powertype_DEF.EVOLUTION);

    public bool ContainSkillOrAbility => Array.Exists(Pieces, static piece => piece.Skill.IsSkillOrAbility);

    /// <summary>What all of it grants. The skill shows how far it is then raised.</summary>
    public PieceSkill[] GetSkills(BoardStatus board) =>
    [
        .. PieceSkill.CreateSumData(TapRootPiece).Select(skill => skill.PowerType == skillboardmaster_powertype_DEF.SKILL_LVUP
            ? skill with { PowerValue = skill.PowerValue + board.OpenedSkillUpCount }
            : skill),
    ];
}
