namespace Orvel.Messages;

/// <summary>Takes presents out of the box.</summary>
/// <param name="pp_ids">The presents; an empty list takes none.</param>
public sealed record AcceptPresentRequest(ValueList<long> pp_ids, ValueList<long>? pa_ids = null) : Message;
