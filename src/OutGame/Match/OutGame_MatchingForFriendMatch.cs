using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>
/// Two friends have agreed to fight. Each may still turn back for a moment; who is just being asked is waited for. Whoever goes ends the
/// room for both.
/// </summary>
[Screen(DefineOutGameUI.MATCH_MATCHING_FRIEND)]
public sealed class OutGame_MatchingForFriendMatch : OutGame_MatchingBase
{
    /// <summary>Time enough to see who practises, and to think better of it.</summary>
    private const double ShownSeconds = 3;

    private Action _begin = static () => { };

    /// <param name="begin">Leads on to the match.</param>
    public void SetData(Action begin) => _begin = begin;

    /// <summary>Only the button asks whether to turn back.</summary>
    public override void BackKey() => FadeManager.Instance.ShowErrorActionMessage();

    protected override async Task Search(CancellationToken stop)
    {
        RoomNetwork.Client.LocalPlayer.SetMatchWithApply(true);
        await PeerWait.Until(static () => false, ShownSeconds, token: stop);
        if (await PeerWait.Until(static () => Opponent?.IsMatch() == true, token: stop) == PeerWaitEnd.Done)
        {
            await Decide(stop);
            if (await Agree(stop))
            {
                _begin();
                return;
            }
        }
        Leave("対戦相手が、退出しました。\nルームは解散されます。");
    }

    protected override void Leave() => Leave("対戦をやめて、\nルームから退出しました。");

    private void Leave(string words)
    {
        Stop();
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_FriendMatchTop>();
        Manager_MenuAndDialog.Instance.DialogOnArrival("フレンドマッチ", words);
    }
}
