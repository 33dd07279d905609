using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>What a character has to say at home: the next line is always drawn already.</summary>
public sealed class Home_Lines(int characterMasterID)
{
    private readonly Dictionary<int, int> _drawn = [];
    private _SD_HomeMessageMaster[] _lines = [];

    /// <summary>None for a character without lines.</summary>
    public _SD_HomeMessageMaster? Next { get; private set; }

    /// <summary>Looks up what the character may say by now. A drawn line stays, unless it would be wrong.</summary>
    public void LookUp()
    {
        var player = PlayerDataStore.DataStore;
        var character = player.Charas.Values.FirstOrDefault(x => x.character_master_id == characterMasterID);
        _lines = [.. MasterDataStore.Instance.GetHomeMessagesByChara(characterMasterID).Where(line => CanSay(line, character, player))];
        if (!_lines.Contains(Next))
            Next = Draw();
    }

    /// <summary>Gives the line, and draws another one.</summary>
    public _SD_HomeMessageMaster? Take()
    {
        var line = Next;
        if (line != null)
            _drawn[line.ID] = _drawn.GetValueOrDefault(line.ID) + 1;
        Next = Draw();
        return line;
    }

    private static bool CanSay(_SD_HomeMessageMaster line, PlayerCharacter? character, PlayerData player) =>
        (line.message_chara_id != DefineMasterID.CHARA_PROTAGONIST || line.required_gender == 0 || line.required_gender == player.Player.gender)
        && line.required_friendship <= (character?.favorability ?? 0)
        && (line.condition_possess_chara < 1 || player.Charas.Values.Any(x => x.character_master_id == line.condition_possess_chara));

    private _SD_HomeMessageMaster? Draw()
    {
        _SD_HomeMessageMaster[] left = [.. _lines.Where(line => line.limit < 1 || _drawn.GetValueOrDefault(line.ID) < line.limit)];
        var lot = RandomSource.Shared.Next(0, left.Sum(static line => line.message_rate));
        return left.FirstOrDefault(line => (lot -= line.message_rate) < 0);
    }
}
