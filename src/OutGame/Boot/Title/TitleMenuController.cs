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

    /// <summary>In bytes: what the login had to fetch, and what there was to fetch in all, if the player wanted to know.</summary>
    public (long First, long All) assetDlSize { get; set; }

    /// <inheritdoc cref="assetDlSize"/>
    public (long First, long All) soundDlSize { get; set; }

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
        Asset-Byte: {assetDlSize.First} of {assetDlSize.All}
        Sound-Byte: {soundDlSize.First} of {soundDlSize.All}
        """;
}
