using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>For whatever deletes data before the title begins anew.</summary>
public static class Deletion
{
    /// <summary>Ends in any case. Where the disk has kept something, the player reads it first.</summary>
    public static async Task Run(Func<Task> delete)
    {
        try { await delete(); }
        catch (Exception error) when (DiskUtils.IsToBlame(error))
        {
            Errors.Report(nameof(Deletion), error);
            TitleMenuController.LiftCurtain();
            await Manager_MenuAndDialog.Instance.Tell("データの削除", $"消せないデータが ありました。\n{PlayerFolder.FullPath}\n\n{DiskUtils.Advice}", "とじる");
        }
    }
}
