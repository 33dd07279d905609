namespace Orvel.Messages;

/// <summary>The state of the service.</summary>
/// <param name="status_code">1 stopped, 2 stopped and no account, 3 ended for good; anything else: running.</param>
public sealed record CloseAppResult(string repayment_url, int paid_orb_count, int status_code) : Message;
