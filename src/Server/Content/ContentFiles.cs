using System.Globalization;
using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.FileProviders;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Server.Content;

/// <summary>Hands out the packed content and the pages of the game's web view.</summary>
sealed class ContentFiles(string contentFolder, MasterFiles masters, Lazy<World> world) : IDisposable
{
    private const string Text = "text/plain";
    private const string Html = "text/html; charset=utf-8";

    private readonly PhysicalFileProvider _content = new(Path.GetFullPath(contentFolder));
    private readonly Packs _packs = new(contentFolder, masters.Version);

    public Task Send(HttpContext context) => context.Request.Path.Value!.Trim('/').Split('/') switch
    {
        ["webview", "gacha", var id] => SendGachaPage(context, id),
        ["webview", .. var folders, var page] => SendFile(context, ["pages", .. folders, page + ".html"], Html),
        ["cdn", "masters", var table] when masters.Find(table) is { } file => Send(context, Text, file),
        ["cdn", "assets", _, "Android", AssetBundleList.FileName] => Send(context, "application/json", JsonSerializer.SerializeToUtf8Bytes(_packs.List)),
        ["cdn", "assets", _, "Android", .. var pack] when _packs.Find(string.Join('/', pack)) is { } archive => Send(context, "application/zip", archive),
        ["cdn", "sounds", _, .. var sound] => SendFile(context, ["sounds", .. sound]),
        _ => SendNothing(context),
    };

    public void Dispose() => _content.Dispose();

    private Task SendGachaPage(HttpContext context, string id) =>
        int.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out var number)
        && world.Value.Masters.Table<_SD_GachaCoreMaster>().Find(number) is { } gacha
            ? Send(context, Html, Encoding.UTF8.GetBytes(GachaPage.Write(world.Value, gacha)))
            : SendNothing(context);

    private static Task Send(HttpContext context, string type, byte[] content)
    {
        context.Response.ContentType = type;
        context.Response.ContentLength = content.Length;
        return context.Response.Body.WriteAsync(content).AsTask();
    }

    private Task SendFile(HttpContext context, string[] path, string? type = null)
    {
        var file = _content.GetFileInfo(string.Join('/', path));
        if (!file.Exists)
            return SendNothing(context);
        context.Response.ContentType = type;
        context.Response.ContentLength = file.Length;
        return context.Response.SendFileAsync(file);
    }

    private static Task SendNothing(HttpContext context)
    {
        context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }
}
