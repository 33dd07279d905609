using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>
/// Won battles of which the player has not been told everything: a closing story, new friends, a new chapter. Each is noted before the
/// server hears of it, so that the next start can go on where the game was closed; what it has brought the server knows.
/// </summary>
public static class UntoldVictories
{
    private const string Battles = "UNTOLD_VICTORIES", Story = "UNTOLD_STORY";

    /// <summary>Behind the number of a battle that was fought together.</summary>
    private const string Together = "c";

    private static string[] Noted => CommonPlayerPrefs.GetString(Battles).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <param name="log">The battle's number on the server.</param>
    public static void Note(long log, bool isCoop = false)
    {
        var battle = $"{log}{(isCoop ? Together : "")}";
        CommonPlayerPrefs.SetString(Battles, string.Join(' ', [.. Noted, battle]));
        CommonPlayerPrefs.SetString(Story, battle);
    }

    /// <summary>The closing story has been told, or there is none.</summary>
    public static void StrikeStory() => CommonPlayerPrefs.DeleteKey(Story);

    /// <summary>The last battle has brought nothing to be told.</summary>
    public static void StrikeLast() => CommonPlayerPrefs.SetString(Battles, string.Join(' ', Noted.SkipLast(1)));

    /// <summary>The player has been told everything.</summary>
    public static void Strike()
    {
        CommonPlayerPrefs.DeleteKey(Battles);
        StrikeStory();
    }

    /// <summary>The way back from these battles, as if the last one had just ended. None when there are none, or when nobody knows them.</summary>
    public static async Task<TransitionParam?> Recall()
    {
        var (logs, story) = (new List<PlayerQuestLog>(), 0);
        foreach (var battle in Noted)
            if (await Ask(battle) is { } log)
            {
                logs.Add(log);
                if (log.first_flg && battle == CommonPlayerPrefs.GetString(Story))
                    story = MasterDataStore.Instance.GetQuestData(log.quest_master_id)?.post_scenario_adv_id ?? 0;
            }
        if (!logs.Exists(HasNews) || OutGame_QuestArea.GetQuestAreaDataFromQuestID(logs[^1].quest_master_id) is not { } area)
        {
            if (logs.Count > 0)
                Strike();
            return null;
        }
        return new TransitionParam
        {
            ToMenuPath = DefineOutGameUI.GetQuestPath(area.CategoryId),
            QuestID = logs[^1].quest_master_id,
            IsClearQuest = true,
            IsFirstClear = logs.Exists(static x => x.first_flg),
            Conversion_ForItem = [.. logs.SelectMany(DefineNetwork.CompileOnceRewards)],
            UntoldStory = story,
        };
    }

    public static bool HasNews(PlayerQuestLog log) => log.first_flg || DefineNetwork.CompileOnceRewards(log).Length > 0;

    /// <summary>A log that the server no longer has must not keep anybody from coming in.</summary>
    private static async Task<PlayerQuestLog?> Ask(string battle)
    {
        if (!long.TryParse(battle.Replace(Together, ""), out var log))
            return null;
        return battle.EndsWith(Together)
            ? (await Endpoints.GetCoopBattleLogApi.SendAsync(new GetCoopBattleLogRequest(log), null, ApiRequestHandling.CONNECTING)).Data?.quest_log
            : (await Endpoints.GetQuestLogApi.SendAsync(new GetQuestLogRequest(log), null, ApiRequestHandling.CONNECTING)).Data?.quest_log;
    }
}
