namespace Orvel.Messages;

/// <summary>One kind of prize left in a box.</summary>
public sealed record BoxGachaRemainItem(int box_gacha_lottery_id, int set_count) : Message;
