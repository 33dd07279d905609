namespace Orvel.Messages;

/// <summary>Starts the trial over once every floor is cleared.</summary>
public sealed record ResetTrialRequest(int quest_area_master_id) : Message;
