namespace Orvel.Messages;

/// <summary>The state of one commuter pass.</summary>
public sealed record CommuterPass(
    int last_received_count,
    int new_received_count,
    bool commuter_pass_last_day) : Message;
