/*
 * Brings the player into a friend's room, either by making one under a drawn code or by joining
 * with a typed one. Both buttons hand their last step to Enter, which repeats the attempt as long
 * as the connection fails and the player wants to go on. TryToEnter connects, shares the party,
 * enters and opens the room's screen. A refusal by the room ends the attempt with an explanation.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Rooms;
using RoomTasker;

namespace Orvel.OutGame;

/// <summary>Here two friends meet: one makes a room, the other comes in with its code.</summary>
[Screen(DefineOutGameUI.MATCH_FRIENDTOP, IsCurtained = true)]
public sealed class OutGame_FriendMatchTop : Menubase
{
    private readonly TextField roomNoInputField = null!;
    private readonly Button enterButton = null!;
    private bool _isEntering;

    /// <summary>
    /// The code is drawn inside the delegate, so each new attempt uses a fresh one.
    /// </summary>
    public void OnCreateRoomButtonClicked() => Enter(() => RoomTaskerNetwork.CreateRoomAsync(WaitingRoomMenuPresenter.DrawCode(), OwnRoom)).Forget(this);

    public void OnEnterRoomButtonClicked()
    {
        // Converted here as well, so that the result does not depend on EditEnded having come
        // before the click.
        var code = roomNoInputField.Text.ToUpperInvariant();
        if (code.Length != WaitingRoomMenuPresenter.CodeLength)
            Tell("ルームIDは、5文字の英数字です。");
        else
            Enter(() => RoomTaskerNetwork.JoinRoomAsync(code)).Forget(this);
    }

    public void OnFormationButtonClicked()
    {
        if (!CanNotAction)
            MatchEntry.EditParty();
    }

    protected override void OnCreated()
    {
        roomNoInputField.Changed.Add(text => enterButton.IsInteractable = text != "");
        roomNoInputField.EditEnded.Add(text => roomNoInputField.Text = text.ToUpperInvariant());
        // Changed has not reported the empty field yet, so the button is switched off by hand.
        enterButton.IsInteractable = false;
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground, m_Music = DefineAudio.BGM_ID.OUT_MATCH });
        MenuController.Instance.EndLoading(this);
    }

    private static RoomOptions OwnRoom => MatchEntry.Options with { CustomProperties = new() { [RoomPropertiesExtends.ROOM_CREATE_PLAYER] = PlayerDataStore.DataStore.Player.uid } };

    private async Task Enter(Func<Task> enter)
    {
        if (CanNotAction || _isEntering)
            return;
        // Stays set through all attempts and the questions between them, so a second click cannot
        // start another entry.
        _isEntering = true;
        while (!await TryToEnter(enter) && await MatchEntry.AskWhetherToGoOn("ルームに、つながりませんでした。"))
        {
        }
        _isEntering = false;
    }

    /// <summary>False when the line fails.</summary>
    private static async Task<bool> TryToEnter(Func<Task> enter)
    {
        using var guard = new TouchGuardScope();
        try
        {
            await MatchEntry.Connect();
            MatchEntry.ShareParty();
            await enter();
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_FriendMatchRoom>();
            return true;
        }
        catch (JoinRoomError error)
        {
            // The connection was already made when the room refused, so it is closed here. True
            // means that there is nothing to repeat, not that the player is in.
            RoomNetwork.Client.Disconnect();
            Tell(MatchEntry.ExplainRefusal(error, "ルームが見つかりませんでした。\nルームIDを、たしかめてください。"));
            return true;
        }
        catch (RoomTaskerError error)
        {
            Log.Warning($"No room for friends: {error.Message}");
            return false;
        }
    }

    private static void Tell(string words) => Manager_MenuAndDialog.Instance.DummyDialog("フレンドマッチ", words);
}
