/*
 * Builds the entrypoint answer, which tells a client the content version and the addresses to call
 * next. The page addresses lead to the "webview" paths that ContentFiles serves.
 */
using System.Globalization;
using Orvel.Messages;

namespace Orvel.Server.Content;

/// <summary>Where clients find everything. All addresses begin with the one that the client called.</summary>
static class Addresses
{
    /// <summary>
    /// The server must come without a closing slash, because the addresses add their own:
    /// Page("news") gives the server followed by "/webview/news".
    /// </summary>
    public static EntrypointResult Of(string server, int contentVersion)
    {
        return new EntrypointResult(
            data_lock_version: contentVersion,
            asset_version: contentVersion.ToString(CultureInfo.InvariantCulture),
            term_of_service_version: ServerContent.BuiltIn.TermsVersion,
            api_host: server,
            cdn_host: $"{server}/cdn/",
            news_url: Page("news"),
            privacy_url: Page("privacy"),
            legal_url: Page("terms"),
            right_url: Page("rights"),
            transaction_ios_url: Page("payment"),
            transaction_android_url: Page("payment"),
            streaming_guidelines_url: Page("streaming"),
            credit_url: Page("credits"),
            trade_law_url: Page("seller"),
            multi_app_id: "");

        string Page(string name) => $"{server}/webview/{name}";
    }
}
