using System.Text;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The screen of the title: what the player can do there besides playing.</summary>
public sealed partial class TitleMenuController : Menubase
{
    private const string CRASH_REPORT_PREFIX = "TitleInfo";

    private readonly StringBuilder moveMentHistory = new();
    private long appStartFreeSize;

    /// <summary>It is being found out whether the player may play.</summary>
    public bool InitWait { get; set; } = true;

    /// <summary>The game is logging in.</summary>
    public bool LoginProcess { get; set; }

    /// <summary>What the login had to fetch.</summary>
    public ContentDownload Download { get; set; } = new();

    public bool IsDisableTitleProcess => InitWait || LoginProcess;

    /// <summary>Notes how far the player has come, for the report of an error.</summary>
    public void AddHistory(string line) => moveMentHistory.AppendLine(line);

    public override void BackKey()
    {
        if (IsDisableTitleProcess)
            FadeManager.Instance.ShowErrorActionMessage();
        else
            MenuController.Instance.DialogAskQuitApp(null);
    }

    protected override void OnCreated()
    {
        appStartFreeSize = DiskUtils.CheckBusySpaceFromMB();
        CrashReport.AddSection(CRASH_REPORT_PREFIX, Describe);
    }

    protected override void OnDestroyed() => CrashReport.RemoveSection(CRASH_REPORT_PREFIX);

    private string Describe() => $"""
        {moveMentHistory}DiskFree-MB: {appStartFreeSize}, now {DiskUtils.CheckBusySpaceFromMB()}
        Asset-Byte: {Download.assetDlSize.First} of {Download.assetDlSize.All}
        Sound-Byte: {Download.soundDlSize.First} of {Download.soundDlSize.All}
        """;
}
