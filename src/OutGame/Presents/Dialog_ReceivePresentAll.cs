using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks before the player takes everything out of the box.</summary>
[Screen(DefineOutGameUI.DIALOG_PRESENT_ALLRECEIVE)]
public sealed class Dialog_ReceivePresentAll : Dialog_RewardList;
