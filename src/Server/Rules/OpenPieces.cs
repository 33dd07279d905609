using Orvel.Masters;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The pieces that a player has opened on the skill boards of all characters, apart from the first of each board.</summary>
sealed class OpenPieces
{
    private readonly List<int> _powerTypes = [];

    public OpenPieces(Account account)
    {
        var alwaysOpen = account.Masters.DecodeSkillBoardStatus(null);
        foreach (var character in account.Characters)
        {
            var open = account.Masters.DecodeSkillBoardStatus(character.skill_board_status);
            var board = account.Masters.Table<_SD_CharaMaster>().Find(character.character_master_id)!.skill_board_id;
            foreach (var piece in account.Masters.GetSkillBoardPieces(board))
            {
                if (open.GetValueOrDefault(piece.piece_id) && !alwaysOpen[piece.piece_id])
                    _powerTypes.Add(piece.open_powertype);
            }
        }
    }

    public int Count => _powerTypes.Count;

    public int CountOf(params int[] powerTypes) => _powerTypes.Count(powerTypes.Contains);
}
