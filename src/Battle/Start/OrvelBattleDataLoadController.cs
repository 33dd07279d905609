using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Brings everything into memory that the battle needs in a hurry, and lets go of it at the end.</summary>
public partial class OrvelBattleDataLoadController
{
    protected OrvelBattleMain battleMain { get; private set; } = null!;

    /// <summary>Skeletons of all enemies that may appear, and the large ones for cut-ins.</summary>
    public List<Skeleton> PreloadCacheDatas { get; } = [];
    public List<string> InGameFinishedUnloadDatas { get; } = [];

    private IEnumerable<_SD_EnemyMaster> Enemies =>
        MasterDataStore.Instance.GetEnemyIdsWithSummoned(battleMain.modelData.QuestData!.enemy_wave_id).Select(static x => MasterDataStore.Instance.GetEnemyData(x)).OfType<_SD_EnemyMaster>();

    public void SetBattleMain(OrvelBattleMain driver) => battleMain = driver;

    /// <summary>Loads the battle. Without a part that it cannot do without, the player is told and goes back to the title.</summary>
    public IEnumerator DataLoading(Action whenDone)
    {
        DefineNetwork.EnterBattle(battleMain);
        battleMain.BeginnerSupportManagerObj.SetUpBattleMain(battleMain);
        battleMain.InGameTutorialManagerObj.SetUp(battleMain);
        var loading = Load();
        yield return Wait.Until(() => loading.IsCompleted);
        try
        {
            loading.GetAwaiter().GetResult();
            whenDone();
        }
        catch (Exception error) { OpenErrorDialog_AssetLoadFailed(error); }
    }

    public void AddInGameFinishedUnloadData(string path)
    {
        if (!InGameFinishedUnloadDatas.Contains(path))
            InGameFinishedUnloadDatas.Add(path);
    }

    public void UnloadAssetInGame()
    {
        PreloadCacheDatas.Clear();
        foreach (var path in InGameFinishedUnloadDatas)
            Resources.Release(path);
    }

    /// <summary>Everything at once: the player waits only for what takes longest.</summary>
    private async Task Load()
    {
        var (displays, party) = (battleMain.uimanager, battleMain.PartyMembersManagerObj);
        party.battlemainobj = battleMain;
        displays.SceneSetAssetsLoadedSetup();
        if (battleMain.isTutorial())
            displays.SetUpViewForTutorial();
        battleMain.SetQuestData();
        battleMain.BG2DsManagerObj.Init(battleMain);
        var members = party.SceneSetAssetsLoad();
        PreloadVoiceData_ForQuest_Start();
        await Task.WhenAll(members, displays.SceneSetAssetsLoad(), LoadEnemies());
        LoadCutinFigures();
    }

    /// <summary>Nobody waits for the large figures: they come while the battle opens.</summary>
    private void LoadCutinFigures()
    {
        foreach (var member in battleMain.PartyMembersManagerObj.partyCharas)
            Resources.Load<Skeleton>(DefinePaths.INGAME_SKILLCUTINCHARA_SKELETONPATH(member.GetCharaSDData.gra_id), PreloadCacheDatas.Add, static error => Log.Warning(error.Message));
    }

    private async Task LoadEnemies()
    {
        var paths = Enemies.Select(EnemysManager.SkeletonPathOf).Distinct().ToList();
        PreloadCacheDatas.AddRange(await Task.WhenAll(paths.Select(Resources.Load<Skeleton>)));
        paths.ForEach(AddInGameFinishedUnloadData);
    }

    private void OpenErrorDialog_AssetLoadFailed(Exception error)
    {
        Errors.Report("loading the battle", error);
        battleMain.uimanager.OpenLoadErrorDialog(error.Message);
    }
}
