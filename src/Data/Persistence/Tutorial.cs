using MessagePack;

namespace Orvel.Game;

/// <summary>
/// How far the player has come through the guided first play, and which features have introduced themselves.
/// Changing the record does not save it.
/// </summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed partial class Tutorial : SaveDataBase
{
    private static readonly SaveFile<Tutorial> File = new("Tutorial");

    public static Tutorial Instance { get; } = new();

    /// <summary>During the first play the back key works only on these screens.</summary>
    public static IReadOnlyList<string> BackKeyAllowedScreens { get; } =
    [
        "Assets/ToDoToAssetBandle/Menus/LoginBonus/Menu_LoginBonus.prefab",
        "Assets/ToDoToAssetBandle/Menus/Tutorial/OutGame_TutorialSelectPlayerName.prefab",
        "Assets/ToDoToAssetBandle/Menus/Dialogs/Tutorial/OutGame_TutorialNavi.prefab",
        "Assets/ToDoToAssetBandle/Menus/Dialogs/Tutorial/Dialog_TutorialCommon.prefab",
    ];

    public string? Name { get; set; } = "dummy";

    public DefineEtc.PLAYER_GENDER Gender { get; set; } = DefineEtc.PLAYER_GENDER.MALE;

    public ProgressData Progress { get; set => field = value ?? new(); } = new();

    public DIALOG_FLAG DialogFlags { get; set; }

    [IgnoreMember]
    public bool IsInTutorial => Progress.Step != PROGRESS_STEP.NO_TUTORIAL;

    public static void SetPlayerNameAndGender(string name, DefineEtc.PLAYER_GENDER gender)
    {
        (Instance.Name, Instance.Gender) = (name, gender);
        PlayerHero.TakeTheStage();
        Instance.Save();
    }

    public static (string Name, DefineEtc.PLAYER_GENDER Gender) GetPlayerNameAndGender() => (Instance.Name ?? "", Instance.Gender);

    /// <summary>Begins a step with its first page.</summary>
    public Tutorial SetStep(PROGRESS_STEP step)
    {
        Progress.Page = 0;
        return SetStepOnly(step);
    }

    public Tutorial SetStepOnly(PROGRESS_STEP step)
    {
        if (Progress.Step != step)
            _ = new KpiTutorialStep(step);
        Progress.Step = step;
        return this;
    }

    public Tutorial SetPage(int page)
    {
        Progress.Page = page;
        return this;
    }

    public void Save() => File.Save(Instance);

    public void Load()
    {
        if (File.Load() is { } saved)
            CopyFrom(saved);
        else
            ApplyMissingFileDefault();
    }

    public Tutorial Reset()
    {
        CopyFrom(new Tutorial());
        return this;
    }

    public void CopyFrom(Tutorial other)
    {
        (Name, Gender, DialogFlags) = (other.Name, other.Gender, other.DialogFlags);
        (Progress.Step, Progress.Page) = (other.Progress.Step, other.Progress.Page);
    }

    /// <summary>
    /// What the server knows of the player decides, not a damaged record: whoever has an account is past the stories, and whoever
    /// has won a quest is past everything.
    /// </summary>
    public void FollowServer()
    {
        if (!AccountCredentials.HasAccount())
            return;
        if (PlayerDataStore.DataStore.QuestStatus.Values.Any(static x => x.clear_flg == true))
            SetStep(PROGRESS_STEP.NO_TUTORIAL);
        else if (Progress.Step is < PROGRESS_STEP.LOGIN_BONUS or > PROGRESS_STEP.NO_TUTORIAL)
            SetStep(PROGRESS_STEP.SCENE_HOME);
    }

    /// <summary>Whoever has an account has played before.</summary>
    public void ApplyMissingFileDefault()
    {
        if (AccountCredentials.HasAccount())
            SetStep(PROGRESS_STEP.NO_TUTORIAL);
    }
}
