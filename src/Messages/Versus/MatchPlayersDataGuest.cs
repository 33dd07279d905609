namespace Orvel.Messages;

/// <summary>The party that a player brings into a friend match; the other one is sent it.</summary>
public sealed record MatchPlayersDataGuest(Formation formation, ValueList<PlayerCrystal> crystalList) : Message;
