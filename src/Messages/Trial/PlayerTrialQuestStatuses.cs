namespace Orvel.Messages;

/// <summary>One trial quest cleared in one loop.</summary>
public sealed record PlayerTrialQuestStatuses(int quest_master_id, int loop_num, int clear_count) : Message;
