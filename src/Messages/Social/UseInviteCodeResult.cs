namespace Orvel.Messages;

/// <summary>What accepting the invitation brought.</summary>
public sealed record UseInviteCodeResult(ValueList<Item>? items) : Message;
