using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>The way from the press of a button to the cards.</summary>
public static class GachaRoll
{
    /// <summary>In bytes: what the characters of a draw may still have to bring.</summary>
    private const long RoomForCharacters = 40 << 20;

    /// <summary>Asks the player, draws, and opens the result; false when nothing was drawn.</summary>
    public static async Task<bool> Ask(GachaDraw draw)
    {
        if (!await DownLoadSystems.CheckDiskFreeSpace(RoomForCharacters))
            return false;
        var screens = Manager_MenuAndDialog.Instance;
        if (!draw.IsAffordable)
        {
            if (await screens.ShowDialog<Dialog_GachaBuyOrb>(dialog => dialog.SetData(draw)) is { IsAgreed: true })
                screens.CreateMenu<OutGame_MissionUI>();
            return false;
        }
        var withTickets = draw.UsesTickets;
        Dialog_Question? answer = withTickets
            ? await screens.ShowDialog<Dialog_GachaConfirm_Ticket>(dialog => dialog.SetData(draw))
            : await screens.ShowDialog<Dialog_GachaConfirm>(dialog => dialog.SetData(draw));
        return answer is { IsAgreed: true } && await Draw(draw, withTickets);
    }

    private static async Task<bool> Draw(GachaDraw draw, bool withTickets)
    {
        Moment now = ServerClock.Instance.GetNowUnixSeconds(); // The server would still wait for calls that are late.
        if (!now.IsWithin(draw.Gacha.start_date, draw.Gacha.end_date))
        {
            await Explain(AppErrorCode_DEF.OUT_OF_ACTIVE_TERM);
            return false;
        }
        var owned = PlayerDataStore.DataStore.Charas.Values.Select(static friend => friend.character_master_id).ToHashSet();
        var answer = await Endpoints.RollGachaApi.SendAsync(
            new RollGachaRequest(draw.Button.ID, play_count: 1, withTickets), static code => code != AppErrorCode_DEF.EXPIRE_ITEM, ApiRequestHandling.ALL | ApiRequestHandling.REFUSALS);
        if (answer.IsError)
        {
            await PlayerDataStore.SGetPlayerAsync(new GetPlayerRequest(player: true, item: true) { gacha = true });
            await Explain(answer.ErrorCode);
            return false;
        }
        await DownLoadSystems.Instance.intCharacterDownloadTask(answer.Data.character_ids.Distinct());
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_GachaResult>(menu => menu.SetData(draw, withTickets, answer.Data, owned));
        return true;
    }

    /// <summary>Tells why nothing was drawn. Where nothing can be drawn any more, the cards of the last draw make way for the gachas that are open.</summary>
    private static async Task Explain(int code)
    {
        var (title, details) = code switch
        {
            AppErrorCode_DEF.EXPIRE_ITEM => ("チケット期限切れ", "ガチャチケットに\n使用期限が切れている物が\n含まれていたため\nガチャができませんでした"),
            AppErrorCode_DEF.OUT_OF_ACTIVE_TERM => ("ガチャ実行期限切れ", "ガチャの実行期間が過ぎたため、\nガチャは実行できませんでした。"),
            AppErrorCode_DEF.LIMIT_OVER => ("ガチャ", "このガチャは、\nもう引けるだけ引きました。"),
            _ => ("ガチャ", "オーブか チケットが、\nたりませんでした。"),
        };
        await Manager_MenuAndDialog.Instance.Tell(title, details, "とじる");
        if (code == AppErrorCode_DEF.OUT_OF_ACTIVE_TERM && MenuController.Instance.TopScreen is OutGame_GachaResult cards)
            cards.BackKey();
    }
}
