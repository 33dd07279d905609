namespace Orvel.Messages;

/// <summary>Items spent on going on after a defeat.</summary>
public sealed record ContinueItem(string use_player_key, int item_id, int item_num) : Message;
