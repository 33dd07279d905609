using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Missions have ended before their rewards were taken.</summary>
[Screen(DefineOutGameUI.DIALOG_MISSION_RECEIVE_EXPIRED)]
public sealed class Dialog_MissionReceiveExpired : Dialog_OneButton;
