using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>The quests of a chapter; when the story has been told, hard ones too.</summary>
public sealed class OutGame_QuestList_Story : QuestList_Base
{
    private const float TabsHeight = 104;

    private SceneObject _tabs = null!;
    private Toggle _normalTab = null!;
    private Toggle _hardTab = null!;

    /// <summary>The land where a chapter plays.</summary>
    public static InitMenuData.BackGroundData BackgroundOf(QuestAreaModel area) =>
        new(DefinePaths.OUTGAME_EPISODE_BACKGROUND_PATH(EpisodeOf(area.master.banner_filename)), IsFourSlice: false, IsSprite: true, DefinePaths.PNG_EXTENSION);

    /// <summary>Shows the hard quests.</summary>
    public void ShowHardPage() => ChooseDifficulty(QUEST_DIFFICULTY.HARD);

    public void OnTab() => ChooseDifficulty(_hardTab.IsChosen ? QUEST_DIFFICULTY.HARD : QUEST_DIFFICULTY.NOMAL);

    public override void Init()
    {
        base.Init();
        MenuController.Instance.SetBG(this, BackgroundOf(Area.model));
        if (record.selectQuest is { IsHardQuest: true })
            ShowHardPage();
    }

    protected override void ShowRemarks()
    {
        _tabs.IsOn = Area.model.HasHardQuests && Area.Bank.Quests.Any(static quest => quest.Difficulty == QUEST_DIFFICULTY.HARD);
        _board.MakeRoom(_tabs.IsOn ? TabsHeight : 0);
        (Difficulty == QUEST_DIFFICULTY.HARD ? _hardTab : _normalTab).IsChosen = true;
    }

    /// <summary>Pictures count the first chapter as two episodes.</summary>
    private static int EpisodeOf(int chapter) => chapter == 1 ? 1 : chapter + 1;
}
