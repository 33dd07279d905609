/*
 * Answers requests for pages, master tables, asset packs and sounds by matching the segments of
 * the path. Pages and sounds come from memory, tables from MasterFiles and packs from Packs, while
 * a gacha page is written anew for each request from the world's tables. A path that matches
 * nothing gets a 404. Calling Remember first loads the files and the pack list before a request
 * needs them.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Server.Content;

/// <summary>
/// Hands out the packed content and the pages of the game's web view. What is built while the server runs waits for its next start: it goes with
/// the tables and the program of the next release.
/// </summary>
sealed class ContentFiles(string contentFolder, MasterFiles masters, Lazy<World> world)
{
    private const string Text = "text/plain";
    private const string Html = "text/html; charset=utf-8";

    private static readonly string[] Folders = ["pages", "sounds"];

    /// <summary>
    /// Filled once, on first use, with the full path as the key; a file added or changed later is
    /// not seen. If a folder is missing, the Lazy keeps the exception and throws it again on each
    /// access.
    /// </summary>
    private readonly Lazy<Dictionary<string, byte[]>> _files = new(() => Folders
        .SelectMany(folder => Directory.EnumerateFiles(Path.Combine(contentFolder, folder), "*", SearchOption.AllDirectories))
        .ToDictionary(static file => file, File.ReadAllBytes));
    private readonly Packs _packs = new(contentFolder, masters.Version);

    /// <summary>
    /// The arms are tried from the top, so "/webview/gacha/1" gets the odds page and never a file,
    /// while "/webview/help/1010" becomes pages/help/1010.html. The segment after "assets" or
    /// "sounds" may be anything, as it is not looked at.
    /// </summary>
    public Task Send(HttpContext context) => context.Request.Path.Value!.Trim('/').Split('/') switch
    {
        ["webview", "gacha", var id] => SendGachaPage(context, id),
        ["webview", .. var folders, var page] when Find("pages", [.. folders, page + ".html"]) is { } file => Send(context, Html, file),
        ["cdn", "masters", var table] when masters.Find(table) is { } file => Send(context, Text, file),
        ["cdn", "assets", _, "Android", AssetBundleList.FileName] => Send(context, "application/json", JsonSerializer.SerializeToUtf8Bytes(_packs.List)),
        ["cdn", "assets", _, "Android", .. var pack] when _packs.Find(string.Join('/', pack)) is { } archive => Send(context, "application/zip", archive),
        ["cdn", "sounds", _, .. var sound] when Find("sounds", sound) is { } file => Send(context, "application/octet-stream", file),
        _ => SendNothing(context),
    };

    /// <summary>Looks at what friends will be given, before anybody builds an update there.</summary>
    public void Remember() => _ = (_files.Value, _packs.List);

    private byte[]? Find(string folder, string[] path) => _files.Value.GetValueOrDefault(Path.Combine([contentFolder, folder, .. path]));

    /// <summary>
    /// NumberStyles.None takes digits only, so "+1" gets a 404 just as an unknown id does.
    /// </summary>
    private Task SendGachaPage(HttpContext context, string id) =>
        int.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out var number)
        && world.Value.Masters.Table<_SD_GachaCoreMaster>().Find(number) is { } gacha
            ? Send(context, Html, Encoding.UTF8.GetBytes(GachaPage.Write(world.Value, gacha)))
            : SendNothing(context);

    private static Task Send(HttpContext context, string type, byte[] content)
    {
        // Headers have to be set before the first byte of the body goes out.
        context.Response.ContentType = type;
        context.Response.ContentLength = content.Length;
        return context.Response.Body.WriteAsync(content).AsTask();
    }

    private static Task SendNothing(HttpContext context)
    {
        context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }
}
