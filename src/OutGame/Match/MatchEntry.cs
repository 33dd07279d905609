using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.Rooms;
using Parameter = Orvel.Game.SettingParameter.FromOutGameParamator;

namespace Orvel.OutGame;

/// <summary>What all ways into a match share.</summary>
public static class MatchEntry
{
    public const int CONST_MAX_PLAYERS = 2;

    /// <summary>The seat of a player who is lost in the battle is kept so long, in milliseconds.</summary>
    private const int PLAYER_TTL = 25000;

    private static PlayerData Player => PlayerDataStore.DataStore;

    public static RoomOptions Options => new() { MaxPlayers = CONST_MAX_PLAYERS, PlayerTtl = 0 };

    public static bool IsComplete(FormationSet.FormationSetData party) => party.user_characterIDs.All(Player.Charas.ContainsKey);

    /// <summary>This player with a party.</summary>
    public static MatchSide Own(Formation party, IEnumerable<PlayerCrystal>? crystals) => new(
        Player.Player.id, Player.Player.name, Player.Player.player_badge_master_id, Player.RankMatch?.point ?? 0, party, CrystalBuffModel.CreateModels(crystals));

    /// <summary>Somebody else in the room.</summary>
    public static MatchSide Of(RoomPlayer player, Formation party, IEnumerable<PlayerCrystal>? crystals) => new(
        player.GetPlayerId(), player.GetUserName(), player.GetUserTitleID(), player.GetUserMatchRankPoint(), party, CrystalBuffModel.CreateModels(crystals));

    /// <summary>Tells the others in the room who this player is; call <see cref="PlayerPropertiesExtends.SetDataApply"/> afterwards.</summary>
    public static void Introduce(RoomPlayer player)
    {
        player.SetPlayerId(Player.Player.id);
        player.SetPlayerKey(Player.Player.player_key);
        player.SetUserName(Player.Player.name);
        player.SetUserTitleID(Player.Player.player_badge_master_id);
        player.SetUserMatchRankPoint(Player.RankMatch?.point ?? 0);
    }

    /// <summary>Shows both sides, then opens the battle.</summary>
    /// <param name="isFirst">This is the match's player 1.</param>
    public static void Begin(SettingParameter.MatchType type, MatchSide own, MatchSide opponent, bool isFirst, bool isAgainstComputer)
    {
        (Parameter.matchType, Parameter.matchMyself, Parameter.matchOpponent) = (type, own, opponent);
        (Parameter.isInitialHost, Parameter.isPhysicsSimAI, Parameter.isIdleAI) = (isFirst, isAgainstComputer, false);
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchStart>(x => x.SetData(own, opponent, GoToBattle));
    }

    private static void GoToBattle()
    {
        RoomNetwork.Client.CurrentRoom?.PlayerTtl = PLAYER_TTL;
        ToInGame.GoInGame(DefineScene.CONST_INGAME_MATCH);
    }
}
