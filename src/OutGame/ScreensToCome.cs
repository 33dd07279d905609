/*
 * Registers four co-op screens under their own screen names; all take their behaviour from
 * ScreenToCome, so each class consists of its declaration and attribute.
 */
using Orvel.Game;

namespace Orvel.OutGame;

[Screen(DefineOutGameUI.FIGHT_TOGETHER_TOPMENU, IsCurtained = true)]
public sealed class QuestListCoopPresenter : ScreenToCome;

[Screen(DefineOutGameUI.MATCHING_MULTI_MENU, IsCurtained = true)]
public sealed class MatchingCoopMenuPresenter : ScreenToCome;

[Screen(DefineOutGameUI.WAITING_ROOM_MENU, IsCurtained = true)]
public sealed class WaitingRoomMenuPresenter : ScreenToCome;

[Screen(DefineOutGameUI.COOP_FORMATION_MENU, IsCurtained = true)]
public sealed class CoopFormationMenuPresenter : ScreenToCome;
