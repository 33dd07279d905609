namespace Orvel.Messages;

/// <summary>Where the server, its content and its pages are. Every address is absolute.</summary>
/// <param name="data_lock_version">Goes back to the server with every later request.</param>
public sealed record EntrypointResult(
    int data_lock_version,
    string asset_version,
    int term_of_service_version,
    string api_host,
    string cdn_host,
    string news_url,
    string privacy_url,
    string legal_url,
    string right_url,
    string transaction_ios_url,
    string transaction_android_url,
    string? streaming_guidelines_url,
    string credit_url,
    string trade_law_url,
    string multi_app_id) : Message;
