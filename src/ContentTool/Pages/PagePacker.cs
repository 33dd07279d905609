using System.Net;
using System.Text;

namespace Orvel.ContentTool;

/// <summary>
/// Makes the pages that the game shows in its web view: help, notices, clubs and what stands in pages.csv. They are well-formed
/// and use nothing but h1, p, ul, li, a, and img for pictures of the game.
/// </summary>
public static class PagePacker
{
    /// <param name="content">The content folder of the repository.</param>
    /// <param name="target">Receives the pages: help/1010.html, notice/1.html, news.html, terms.html …</param>
    public static void Pack(string content, string target)
    {
        var source = new CsvFolder(Path.Combine(content, "masters"));
        var notices = source.Rows("notices");
        Write("news", "お知らせ", Links(notices.Where(static row => row.Int("priority") == 0)));
        foreach (var row in notices)
            Write($"notice/{row.Int("id")}", row.Text("title"), Paragraphs(row.Text("text")) + List(["<a href=\"/webview/news\">お知らせの一覧へ</a>"]));
        foreach (var row in source.Rows("help"))
            Write($"help/{row.Int("id")}", row.Text("name"), Picture(row) + Points(row));
        foreach (var row in source.Rows("pages"))
            Write(row.Text("name"), row.Text("title"), Points(row));
        Write("clubs", "スタイル派閥", string.Concat(source.Rows("clubs").Select(club => Club(club, source.Rows("MissionMaster")))));

        void Write(string name, string title, string body)
        {
            var file = Path.Combine(target, name + ".html");
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, $"<html><body>\n<h1>{Escape(title)}</h1>\n{body}</body></html>\n");
        }
    }

    /// <summary>Drawn as sprites.json says; most pages do without.</summary>
    private static string Picture(CsvRow page) => page.Text("picture") == "" ? "" : $"<img src=\"help_{page.Int("id")}\"/>\n";

    /// <summary>Who leads a club, what its members think, and what they have to do.</summary>
    private static string Club(CsvRow club, IEnumerable<CsvRow> missions) =>
        Paragraphs($"『{club.Text("name")}』\n{club.Text("leader")}「{club.Text("motto")}」\n{club.Text("text")}")
        + List(missions.Where(mission => mission.Int("club_master_id") == club.Int("id")).Select(mission =>
            (mission.Text("mission_type") == "WEEKLY" ? "毎週、" : "ぜんぶで、") + Escape(mission.Text("mission_name").Split('：')[^1])));

    private static string Links(IEnumerable<CsvRow> notices) => List(notices.Select(row =>
        $"<a href=\"/webview/notice/{row.Int("id")}\">{Escape(row.Text("title"))}</a>"));

    private static string Paragraphs(string text) =>
        string.Concat(text.Split('\n').Select(line => $"<p>{Escape(line)}</p>\n"));

    private static string Points(CsvRow row) => Paragraphs(row.Text("lead")) + List(Enumerable.Range(1, 5)
        .Select(number => Escape(row.Text("point" + number)))
        .Where(point => point.Length > 0));

    private static string List(IEnumerable<string> entries) =>
        new StringBuilder("<ul>\n").AppendJoin("", entries.Select(entry => $"<li>{entry}</li>\n")).Append("</ul>\n").ToString();

    private static string Escape(string text) => WebUtility.HtmlEncode(text);
}
