namespace Orvel.Messages;

/// <summary>An accepted present in detail; no message carries it.</summary>
public sealed record AcceptedPresent(
    long pp_id,
    AcceptedPresentPoints? points = null,
    ValueList<int>? item_ids = null,
    ValueList<int>? item_quantity = null,
    ValueList<int>? soul_ids = null,
    ValueList<int>? soul_quantity = null,
    ValueList<int>? title = null,
    ValueList<int>? trophy = null,
    ValueList<long>? characters = null,
    ValueList<long>? equipments = null) : Message;
