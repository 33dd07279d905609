namespace Orvel.Messages;

/// <summary>Opens pieces of a character's skill board.</summary>
/// <param name="piece_ids">Positions on the board.</param>
public sealed record OpenSkillBoardRequest(long character_id, ValueList<int> piece_ids) : Message;
