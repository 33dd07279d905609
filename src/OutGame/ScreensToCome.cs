namespace Orvel.Game;

public sealed class OutGame_FormationUI : ScreenToCome;

public sealed class OutGame_BuildUpUI : ScreenToCome;

public sealed class OutGame_ShopUI : ScreenToCome;

public sealed class OutGame_GachaTop : ScreenToCome;

public sealed class Menu_Profile : ScreenToCome;

public sealed class OutGame_CharacterDetailUI : ScreenToCome;

public sealed class Dialog_CharacterSelect : ScreenToCome;

public sealed class Dialog_EquipItemSelect : ScreenToCome;

public sealed class QuestListCoopPresenter : ScreenToCome;

public sealed class OutGame_TrialOrvelPresenter : ScreenToCome;

public sealed class OutGame_MatchTop : ScreenToCome;

public sealed class OutGame_MissionUI : ScreenToCome;

public sealed class OutGame_PresentBoxUI : ScreenToCome;

public sealed class OutGame_GameMenuTop : ScreenToCome;

public sealed class InviteTopMenuPresenter : ScreenToCome;

public sealed class SecretWordDialog : ScreenToCome;

public sealed class OutGame_BuildUpCharacterSelect : ScreenToCome;

public sealed class OutGame_EquipmentRankUp : ScreenToCome;

public sealed class EventGachaTopMenuPresenter : ScreenToCome;

public sealed class Dialog_TutorialCommon : ScreenToCome;
