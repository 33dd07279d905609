namespace Orvel.Messages;

/// <summary>Which party a player brings into a co-op battle.</summary>
public sealed record PrepareCoopBattleRequestPlayerFormations(long player_id, int formation_order) : Message;
