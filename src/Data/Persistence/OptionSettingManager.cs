using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Holds the player's options and keeps them in a file. Whatever becomes of the file, there are options.</summary>
public sealed partial class OptionSettingManager : PersistentSingleton<OptionSettingManager>
{
    public const float FLICK_DISTANCE_MIN = 60;
    public const float FLICK_DISTANCE_MAX = 160;
    public const int FLICK_DISTANCE_LEVEL_MIN = 0;
    public const int FLICK_DISTANCE_LEVEL_MAX = 10;

    /// <summary>The file has been read, or written for the first time, with or without success.</summary>
    public bool isFinish { get; private set; }

    public SaveData saveData { get; set; } = new();

    /// <summary>True when the stored options have taken the place of the present ones.</summary>
    public async Task<bool> Load()
    {
        var stored = await Read();
        isFinish = true;
        if (stored == null)
            return false;
        saveData = stored;
        return true;
    }

    /// <summary>True when the present options are in the file.</summary>
    public async Task<bool> Save()
    {
        try
        {
            await LocalFileManager.SaveGameDataAsync(DefineLocalData.CONST_OPTION_SETTING, MessagePackManager.Serialize(saveData)!);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{nameof(OptionSettingManager)}: セーブ失敗 ({error.Message})");
            return false;
        }
        finally
        {
            isFinish = true;
        }
    }

    /// <summary>How far a touch must go to count as a flick, in pixels of the screen.</summary>
    public float GetFlickDistance() => ComputeFlickDistanceFromLevel(saveData.flickDistanceLevel);

    public static float ComputeFlickDistanceFromLevel(int level) =>
        float.Lerp(FLICK_DISTANCE_MIN, FLICK_DISTANCE_MAX, Math.Clamp((float)level / FLICK_DISTANCE_LEVEL_MAX, 0, 1));

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance == this)
            (LocalFileManager.GameDataFileExists(DefineLocalData.CONST_OPTION_SETTING) ? Load() : Save()).Forget(this);
    }

    private static async Task<SaveData?> Read()
    {
        try
        {
            var data = await LocalFileManager.LoadGameDataAsync(DefineLocalData.CONST_OPTION_SETTING);
            if (data.Length > 0)
                return MessagePackManager.Deserialize<SaveData>(data);
            Log.Warning($"{nameof(OptionSettingManager)}: ロード失敗(ファイルが空)");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{nameof(OptionSettingManager)}: ロード失敗 ({error.Message})");
        }
        return null;
    }
}
