/*
 * Opens pieces of a character's skill board. Open decodes the stored status into a dictionary,
 * checks and charges each requested piece against it, and at the end writes the newly encoded
 * status back to the character.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

static class SkillBoards
{
    /// <summary>Opens pieces in the order of the request, so that one can be the way to the next.</summary>
    public static void Open(Account account, OpenSkillBoardRequest request)
    {
        var character = CharacterGrowth.Require(account, request.character_id);
        var board = account.Masters.GetSkillBoardPieces(CharacterGrowth.Master(account, character).skill_board_id);
        var open = account.Masters.DecodeSkillBoardStatus(character.skill_board_status);
        foreach (var position in request.piece_ids)
        {
            var piece = Array.Find(board, piece => piece.piece_id == position);
            if (piece is null || open.GetValueOrDefault(position) || !CanOpen(piece, character, open))
                throw Refusal.Malformed($"The piece at {position} cannot be opened.");
            Pay(account, piece);
            // Marked at once, so that the next piece can build on it and the same piece twice in
            // one request is refused.
            open[position] = true;
        }
        var status = account.Masters.OpenSkillBoardPieces(character.skill_board_status, request.piece_ids);
        account.Characters.Set(character with { skill_board_status = status });
    }

    private static bool CanOpen(_SD_SkillBoardMaster piece, PlayerCharacter character, Dictionary<int, bool> open)
    {
        // Zeros name no piece: premises 0 and 0 leave no ways, and only the awaken level counts,
        // while 4 and 0 need piece 4 open. Of several ways one open piece is enough.
        var ways = (piece.premise_piece_id ?? []).Where(position => position != 0).ToArray();
        return character.awaken_level >= piece.necessary_awaken_num && (ways.Length == 0 || ways.Any(open.GetValueOrDefault));
    }

    private static void Pay(Account account, _SD_SkillBoardMaster piece)
    {
        account.Pay(KnownItem.Coin, piece.necessary_coin);
        // Items and amounts are paired by position; a piece without these lists costs only coins.
        foreach (var (item, count) in (piece.necessary_item_id ?? []).Zip(piece.necessary_num ?? []))
            account.Pay(item, count);
    }
}
