using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Tells how many of the things that the player wants he could not hold.</summary>
[Screen(DefineOutGameUI.DIALOG_SHOP_ITEMOVERPOSSESSED)]
public sealed class Dialog_ItemOverPossessed : Dialog_RewardList;
