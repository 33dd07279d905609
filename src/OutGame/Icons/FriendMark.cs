using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Tells who follows whom; nothing where nobody does.</summary>
public class FriendMark : Component
{
    protected SceneObject noFollowHideObject = null!;
    protected SceneObject followMarkImage = null!;
    protected SceneObject followerMarkImage = null!;
    protected SceneObject friendMarkImage = null!;

    private string _player = "";

    public void SetData(FOLLOW_STATUS status)
    {
        noFollowHideObject.IsOn = status != FOLLOW_STATUS.NONE;
        followMarkImage.IsOn = status == FOLLOW_STATUS.FOLLOW;
        followerMarkImage.IsOn = status == FOLLOW_STATUS.FOLLOWER;
        friendMarkImage.IsOn = status == FOLLOW_STATUS.FRIEND;
    }

    /// <summary>For somebody in a room: asks the server once, however often it is told who he is. Without an answer nothing is shown.</summary>
    public async Task SetPlayer(string playerKey)
    {
        if (playerKey == _player)
            return;
        _player = playerKey;
        SetData(FOLLOW_STATUS.NONE);
        var answer = await DefineNetwork.FindPlayer(playerKey, isNoticed: false);
        if (answer.Data?.support is { } player && this.IsAlive() && playerKey == _player)
            SetData(new SupportData(player).Connection);
    }
}
