namespace Orvel.Game;

public sealed partial class CharacterVoiceManager
{
    /// <summary>A list to try out lines with: the titles say where each is heard.</summary>
    public static CharacterVoiceManager GetDebugModeVoiceManager(int characterId, List<int> _cueIDs)
    {
        var title = "";
        return new CharacterVoiceManager(characterId, _cueIDs.Select(id => new CharacterVoiceManager_ListParam(id, title = DebugTitle(id) ?? title, true, "")));
    }

    private static string? DebugTitle(int id) => (id / 1000) switch
    {
        1 or 2 => $"基本ボイスセット\nID:{id}",
        3 or 8 => $"インゲームボイスセット\nID:{id}",
        4 or 7 => $"ＡＤＶボイスセット\nID:{id}",
        5 => $"アウトゲームボイスセット:{id}",
        6 => $"ホームキャラセット\nID:{id}",
        _ => null,
    };
}
