using Orvel.Engine;
using Orvel.Game;
using RoomTasker;

namespace Orvel.OutGame;

/// <summary>Here two friends meet: one makes a room, the other comes in with its code.</summary>
[Screen(DefineOutGameUI.MATCH_FRIENDTOP, IsCurtained = true)]
public sealed class OutGame_FriendMatchTop : MenuBasePlus
{
    private const int CodeLength = 5;

    /// <summary>Without those that are mistaken for others.</summary>
    private const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    private readonly TextField roomNoInputField = null!;
    private bool _isEntering;

    public void OnCreateRoomButtonClicked() => Enter(() => RoomTaskerNetwork.CreateRoomAsync(DrawCode(), MatchEntry.Options)).Forget(this);

    public void OnEnterRoomButtonClicked()
    {
        var code = roomNoInputField.Text.Trim().ToUpperInvariant();
        if (code.Length != CodeLength || !code.All(char.IsAsciiLetterOrDigit))
            Tell("ルームIDは、5文字の英数字です。");
        else
            Enter(() => RoomTaskerNetwork.JoinRoomAsync(code)).Forget(this);
    }

    protected override void Init_Original()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        MenuController.Instance.EndLoading(this);
    }

    private static string DrawCode() => string.Concat(Enumerable.Range(0, CodeLength).Select(static _ => Letters[RandomSource.Shared.Next(0, Letters.Length)]));

    private async Task Enter(Func<Task> enter)
    {
        if (CanNotAction || _isEntering)
            return;
        _isEntering = true;
        using var guard = new TouchGuardScope();
        try
        {
            await RoomTaskerNetwork.DisconnectAsync();
            await RoomTaskerNetwork.ConnectUsingSettingsAsync(new ConnectionSettings(), startInOfflineMode: false);
            await enter();
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_FriendMatchRoom>();
        }
        catch (JoinRoomError) { Tell("ルームが見つかりませんでした。\nルームIDを、たしかめてください。"); }
        catch (RoomTaskerError) { Tell("ルームに、つながりませんでした。\nもう一度、ためしてください。"); }
        finally { _isEntering = false; }
    }

    private static void Tell(string words) => Manager_MenuAndDialog.Instance.DummyDialog("フレンドマッチ", words);
}
