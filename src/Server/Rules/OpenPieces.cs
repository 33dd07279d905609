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
            if (account.MasterOf(character) is not { } master)
                continue;
            var open = account.Masters.DecodeSkillBoardStatus(character.skill_board_status);
            foreach (var piece in account.Masters.GetSkillBoardPieces(master.skill_board_id))
            {
                if (open.GetValueOrDefault(piece.piece_id) && !alwaysOpen[piece.piece_id])
                    _powerTypes.Add(piece.open_powertype);
            }
        }
    }

    public int Count => _powerTypes.Count;

    public int CountOf(params int[] powerTypes) => _powerTypes.Count(powerTypes.Contains);
}
