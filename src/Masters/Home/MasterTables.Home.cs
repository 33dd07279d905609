/*
 * Looks up the rows behind the home screen by quest, character or time, or hands out a whole
 * table. Nothing here goes through OrMiss, so an empty result is not logged.
 */
using System.Diagnostics.CodeAnalysis;

namespace Orvel.Masters;

public partial class MasterTables
{
    public bool TryGetHomeBgByQuest(int questId, [NotNullWhen(true)] out _SD_HomeBgMaster? background)
    {
        // A quest without a row leaves null here, which the method turns into false.
        background = Table<_SD_HomeBgMaster>().First(row => row.quest_id == questId);
        return background is not null;
    }

    public _SD_HomeMessageMaster[] GetHomeMessagesByChara(int charaId) =>
        Table<_SD_HomeMessageMaster>().Where(message => message.message_chara_id == charaId);

    /// <summary>The notices to show, the most important first.</summary>
    public _SD_NoticeMaster[] GetOpenNotices(Moment now) =>
    [
        .. Table<_SD_NoticeMaster>()
            .Each(notice => now.IsWithin(notice.start_at, notice.end_at - 1L))
            .OrderBy(notice => notice.priority),
    ];

    public _SD_HelpMaster[] GetAllHelpMaster() => Table<_SD_HelpMaster>().ToArray();

    /// <summary>
    /// Includes banners outside start_at and end_at; unlike GetOpenNotices, this leaves the period
    /// to the caller.
    /// </summary>
    public _SD_BannerMaster[] GetAllBanner() => Table<_SD_BannerMaster>().ToArray();
}
