using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The cue sheets of those who fight. All other effects are always there.</summary>
public partial class OrvelBattleDataLoadController
{
    private readonly List<SoundResource> soundResource = [];

    public void PreloadVoiceData_ForQuest_Start()
    {
        foreach (var member in battleMain.PartyMembersManagerObj.partyCharas)
            PreloadPlayerSound(member.GetCharaSDData.gra_id);
        foreach (var enemy in Enemies.Where(static x => x.chara_id != 0))
            PreloadEnemySound(enemy.chara_id);
        PreloadSound(CharacterVoiceManager.GetCueSheetName(BeginnerSupportManager.Helper, BeginnerSupportManager.HelperVoice));
        foreach (var sheet in battleMain.InGameTutorialManagerObj.GetVoiceCueSheets())
            PreloadSound(sheet);
    }

    /// <summary>Blows and lines of a member.</summary>
    public void PreloadPlayerSound(int graphic)
    {
        PreloadSound($"se_{graphic:D9}");
        PreloadSound($"vch_{graphic:D9}_in");
    }

    /// <summary>Lines of an enemy that stands for a character.</summary>
    public void PreloadEnemySound(int character)
    {
        PreloadSound($"vch_{character:D9}_in");
        PreloadSound($"vch_{character:D9}_adv");
    }

    public void PreloadSound(string sheet) => soundResource.Add(SoundResource.Request(sheet));

    /// <summary>A sheet that could not be loaded holds nobody up.</summary>
    public bool CheckPreloadVoiceFinish() => soundResource.TrueForAll(static x => x.IsDone);

    public void UnloadSound()
    {
        soundResource.ForEach(static x => x.Dispose());
        soundResource.Clear();
    }
}
