using Orvel.Engine;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Tells who follows whom; nothing where nobody does.</summary>
public class FriendMark : Component
{
    protected SceneObject noFollowHideObject = null!;
    protected SceneObject followMarkImage = null!;
    protected SceneObject followerMarkImage = null!;
    protected SceneObject friendMarkImage = null!;

    public void SetData(FOLLOW_STATUS status)
    {
        noFollowHideObject.IsOn = status != FOLLOW_STATUS.NONE;
        followMarkImage.IsOn = status == FOLLOW_STATUS.FOLLOW;
        followerMarkImage.IsOn = status == FOLLOW_STATUS.FOLLOWER;
        friendMarkImage.IsOn = status == FOLLOW_STATUS.FRIEND;
    }
}
