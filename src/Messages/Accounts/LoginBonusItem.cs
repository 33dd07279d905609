namespace Orvel.Messages;

/// <summary>One login bonus that this login has granted.</summary>
/// <param name="cnt">Days received before this login, and so the place of today's reward.</param>
public sealed record LoginBonusItem(int login_bonus_master_id, int cnt) : Message;
