using System.Text;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.FileProviders;

namespace Orvel.Server.Content;

/// <summary>Hands out the packed content and the pages that the game shows.</summary>
sealed class ContentFiles : IDisposable
{
    private readonly PhysicalFileProvider _content;
    private readonly MasterFiles _masters;
    private readonly Pages _pages;

    public ContentFiles(string contentFolder, MasterFiles masters, World world)
    {
        _content = new PhysicalFileProvider(Path.GetFullPath(contentFolder));
        _masters = masters;
        _pages = new Pages(world, _content);
    }

    public async Task Send(HttpContext context)
    {
        var path = context.Request.Path;
        if (path.StartsWithSegments(Addresses.Pages, out var page) && _pages.Find(page.Value!.Trim('/')) is { } html)
            await Send(context, "text/html; charset=utf-8", Encoding.UTF8.GetBytes(html));
        else if (path.StartsWithSegments(Addresses.Content, out var file))
            await SendContent(context, file.Value!.TrimStart('/'));
        else
            context.Response.StatusCode = StatusCodes.Status404NotFound;
    }

    public void Dispose() => _content.Dispose();

    private async Task SendContent(HttpContext context, string path)
    {
        if (_masters.Find(path) is { } table)
            await Send(context, "text/plain", table);
        else if (_content.GetFileInfo(Packed(path)) is { Exists: true, IsDirectory: false } file)
            await context.Response.SendFileAsync(file);
        else
            context.Response.StatusCode = StatusCodes.Status404NotFound;
    }

    /// <summary>Clients ask for "assets/{version}/Android/…" and "sounds/{version}/…"; there is one version of the content.</summary>
    private static string Packed(string path) => path.Split('/') switch
    {
        ["assets", _, "Android", .. var rest] => string.Join('/', ["assets", .. rest]),
        ["sounds", _, .. var rest] => string.Join('/', ["sounds", .. rest]),
        _ => "",
    };

    private static async Task Send(HttpContext context, string type, byte[] content)
    {
        context.Response.ContentType = type;
        context.Response.ContentLength = content.Length;
        await context.Response.Body.WriteAsync(content);
    }
}
