namespace Orvel.Messages;

/// <summary>Goes on to the next box.</summary>
public sealed record ResetEventBoxGachaRequest(int box_gacha_id, int box_num) : Message;
