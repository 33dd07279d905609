using Orvel.Engine;
using Orvel.Game;
using Orvel.Rooms;
using RoomTasker;

namespace Orvel.OutGame;

/// <summary>The way into the room: one's own, a friend's, or back into the one from before the battle.</summary>
public sealed partial class WaitingRoomMenuPresenter
{
    private const double WaitReconveningJoinStartTime = 2, WaitReconveningJoinRetryTime = 30, WaitReconveningJoinCycleTime = 1;

    private async Task Enter()
    {
        var isHost = _code == "" || _returningHost == OwnId;
        try
        {
            await MatchEntry.Connect();
            Self.SetReady(isHost);
            CoopEntry.Introduce();
            await (isHost ? Create() : _returningHost != 0 ? WaitForHost() : Join());
        }
        catch (RoomTaskerError error)
        {
            if (_isLeaving)
                return;
            Log.Info($"No waiting room: {error.Message}");
            Explain(error);
            return;
        }
        if (_isLeaving)
            return;
        if (_returningHost != 0 && Host != _returningHost)
        {
            Leave(DefineTexts.COOP_DISCONNECTED_ERROR_TITLE, LineLost);
            return;
        }
        _isInside = true;
        _quest = Network.CurrentRoom?.CustomProperties.Get<int>(QUEST_ID) ?? _quest;
        RoomNetwork.Tell(this);
        RoomStamps.Tell(this, ShowStamp);
        _parties.FormationUILoadedCallEvent = () => MenuController.Instance.EndLoading(this);
        CatchUp();
    }

    private void Explain(RoomTaskerError error)
    {
        if (error is JoinRoomError { StatusCode: not RoomRefusal.NoAnswer } refusal)
            Leave("ルーム入室失敗", MatchEntry.ExplainRefusal(refusal, "ルームが見つかりませんでした。\n入力したルームIDが間違っていないか\nご確認ください。"));
        else if (error is CreateRoomError { StatusCode: not RoomRefusal.NoAnswer })
            Leave("ルーム作成失敗", "ルーム作成に失敗しました。");
        else
            Leave(DefineTexts.COOP_DISCONNECTED_ERROR_TITLE, LineLost);
    }

    private Task Create()
    {
        if (_code == "")
            _code = DrawCode();
        var options = CoopEntry.Options;
        options.CustomProperties = new()
        {
            [QUEST_ID] = _quest,
            [HOST] = OwnId,
            [ROOM_UNIQUE_CLIENT_ID] = Guid.NewGuid().ToString("N"),
            [ROOM_NEXT_ROOM_ID] = DrawCode(),
        };
        return RoomTaskerNetwork.CreateRoomAsync(ROOM_ID_PREFIX + _code, options);
    }

    private Task Join() => RoomTaskerNetwork.JoinRoomAsync(ROOM_ID_PREFIX + _code);

    /// <summary>After a battle the host may come later than his friends. They can wait for him or leave; until he is there, there is no room to show.</summary>
    private async Task WaitForHost()
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(EndToken);
        AskMeanwhile(end.Token).Forget(this);
        try
        {
            while (true)
            {
                try
                {
                    await Join();
                    return;
                }
                catch (JoinRoomError) { }
                await Delay.RealSeconds(WaitReconveningJoinCycleTime, EndToken);
            }
        }
        finally { end.Cancel(); }
    }

    private async Task AskMeanwhile(CancellationToken end)
    {
        while (true)
        {
            await Delay.RealSeconds(WaitReconveningJoinStartTime, end);
            var wantsToLeave = await Choose(end, "ルーム帰還中", "ホストがルームに戻るのを\n待っています。", "退出する") == 0;
            var words = wantsToLeave ? "ルームから退出してもよろしいですか？" : "ホストがルームに帰還しませんでした。\nルームから退出しますか？\n\n<color=#dd2f2f>いいえを選択した場合\nホストが帰還するのを待つことができます。</color>";
            if (!end.IsCancellationRequested && await Choose(end, "退出確認", words, "いいえ", "はい") == 1)
                Leave("ルーム退出", "ルームから退出しました。");
        }
    }

    /// <summary>
    /// Asks over the curtain. None when the time is over, or the wait for which the question is asked. A question with a choice waits as
    /// long as the player does; the back key gives its first answer.
    /// </summary>
    private static async Task<int?> Choose(CancellationToken end, string title, string words, params string[] buttons)
    {
        int? choice = null;
        DialogCommon? dialog = null;
        var screens = MenuController.Instance;
        var opening = screens.Start(screens.CreateErrorDialog<DialogCommon>(DefineOutGameUI.DIALOG_COMMON, made =>
        {
            made.SetDialogData(no => choice = no, 0, title, words, buttons);
            made.Show();
            (dialog, screens.BackKeyAbove) = (made, made.BackKey);
        }));
        await Delay.Until(() => opening.IsOver);
        if (dialog == null)
            return null;
        var begun = Clock.RealTime;
        await Delay.Until(() => choice != null || end.IsCancellationRequested || (buttons.Length == 1 && Clock.RealTime - begun > WaitReconveningJoinRetryTime));
        if (!screens.IsAlive())
        {
            dialog.Object.Destroy(); // it does not go with the scene
            return null;
        }
        screens.BackKeyAbove = null;
        dialog.Hide();
        await Delay.Until(() => !dialog.IsAlive());
        return choice;
    }
}
