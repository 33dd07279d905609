namespace Orvel.Messages;

/// <summary>Players beside whom one has won a co-op battle for the first time.</summary>
/// <param name="total">With all before them.</param>
/// <param name="reward">For all of them together.</param>
public sealed record FirstContact(int players, int total, Item reward) : Message;
