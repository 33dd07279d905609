namespace Orvel.Messages;

/// <summary>The new box.</summary>
public sealed record ResetEventBoxGachaResult(int box_num) : Message;
