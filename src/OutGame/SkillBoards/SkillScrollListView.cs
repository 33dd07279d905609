using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Everything that a character gains from the skill board, or would gain.</summary>
public sealed class SkillScrollListView : RowList<SkillScrollListItem, ViewPieceData>;
