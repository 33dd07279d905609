using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The rewards of several missions at once.</summary>
[Screen(DefineOutGameUI.DIALOG_MISSION_ALLRECEIVE)]
public sealed class Dialog_MissionAllReceiveReward : Dialog_RewardList;
