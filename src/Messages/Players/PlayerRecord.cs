namespace Orvel.Messages;

/// <summary>A page of recorded values; no message carries it.</summary>
public sealed record PlayerRecord(
    long pr_id,
    int part_key,
    long pl_id,
    int page,
    ValueList<int>? record = null,
    int update_count = 0,
    bool del_flg = false,
    object? ins_log = null,
    object? ins_date = null,
    object? upd_log = null,
    object? upd_date = null) : Message;
