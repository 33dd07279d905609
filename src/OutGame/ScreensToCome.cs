using Orvel.Game;

namespace Orvel.OutGame;

// Formation, characters and their growth.
[Screen(DefineOutGameUI.CHARACTER_DETAIL, IsCurtained = true)]
public sealed class OutGame_CharacterDetailUI : ScreenToCome;

[Screen(DefineOutGameUI.BUILD_UP, IsCurtained = true, IsRoot = true)]
public sealed class OutGame_BuildUpUI : ScreenToCome;

[Screen(DefineOutGameUI.BUILD_UP_CHARACTER_SELECT, IsCurtained = true)]
public sealed class OutGame_BuildUpCharacterSelect : ScreenToCome;

[Screen(DefineOutGameUI.CHARACTER_AWAKENING_RESULT, IsCurtained = true)]
public sealed class OutGame_AwakeningCharacterResult : ScreenToCome;

[Screen(DefineOutGameUI.CHARACTER_EVOLUTION_RESULT, IsCurtained = true)]
public sealed class OutGame_EvolutionCharacterResult : ScreenToCome;

[Screen(DefineOutGameUI.EQUIPMENT_RANK_UP, IsCurtained = true)]
public sealed class OutGame_EquipmentRankUp : ScreenToCome;

[Screen(DefineOutGameUI.EQUIPMENT_SELL, IsCurtained = true)]
public sealed class OutGame_EquipmentSell : ScreenToCome;

[Screen(DefineOutGameUI.FIGHT_TOGETHER_TOPMENU, IsCurtained = true)]
public sealed class QuestListCoopPresenter : ScreenToCome;

[Screen(DefineOutGameUI.MATCHING_MULTI_MENU, IsCurtained = true)]
public sealed class MatchingCoopMenuPresenter : ScreenToCome;

[Screen(DefineOutGameUI.WAITING_ROOM_MENU, IsCurtained = true)]
public sealed class WaitingRoomMenuPresenter : ScreenToCome;

[Screen(DefineOutGameUI.COOP_FORMATION_MENU, IsCurtained = true)]
public sealed class CoopFormationMenuPresenter : ScreenToCome;
