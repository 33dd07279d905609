/*
 * Checks that sound names known to the code and the master data can be found in the cue sheets on
 * disk. Effects and music are gathered from constants and tables and looked up under their own
 * name, while character voices go through CharacterVoiceManager, which turns a character and a
 * voice number into a sheet and a cue. Both ways end in SheetOf, which reads a sheet from its file
 * or gives null where there is none.
 */
using System.Reflection;
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.Game.Tests;

/// <summary>What the game calls by name is among the shipped sounds.</summary>
public sealed class SoundNamesTests : GameTest
{
    /// <summary>
    /// These values are taken out of the check, so a name added here is no longer looked for on
    /// disk.
    /// </summary>
    private static readonly string[] PartsOfNames =
    [
        DefineAudio.ASSETNAME_SE_ATTACK_MOT_NAMEHEADER, DefineAudio.ASSETNAME_SE_ATTACK_MOT_NAMEFOOTER, DefineAudio.ASSETNAME_SE_SPATTACK_MOT_NAMEFOOTER,
        DefineAudio.ASSETNAME_BGM_NONE, DefineAudio.GetSEFileName(DefineAudio.SE_ID.Se_cmn),
    ];

    [Fact]
    public void Every_effect_and_piece_of_music_is_there()
    {
        // GetRawConstantValue works for const fields only; a static readonly field with this
        // prefix would make it throw.
        var constants = typeof(DefineAudio).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(static field => field.Name.StartsWith("ASSETNAME_", StringComparison.Ordinal))
            .Select(static field => (string)field.GetRawConstantValue()!);
        string[] names = [.. constants, .. DefineAudio.SeFileNameDictionary.Values, .. DefineAudio.BGM_NAME];
        // A name that is no built-in cue must be both the name of a sheet and of a cue within it.
        // What fails is joined into one string, so that the message shows all missing names at
        // once.
        var silent = names.Distinct().Except(PartsOfNames).Except(SoundSettings.BuiltinAssets.SelectMany(static sheet => SheetOf(sheet)!.Cues).Select(static cue => cue.Name))
            .Where(static name => SheetOf(name)?.Find(name) == null);
        Assert.Equal("", string.Join(' ', silent));
    }

    [Theory]
    [InlineData(10100100, 3000, "vch_010100100_in", "vch_010100100_3000")]
    [InlineData(10100100, 1000, "vsys_builtin", "vch_010100100_1000")]
    [InlineData(10100400, 9520, "vsys_tutorial", "vch_010100400_9520")]
    [InlineData(10500400, 5060, "vch_010500400_out", "vch_010500400_5060")]
    [InlineData(10600400, 6530, "vch_010600400_home", "vch_010600400_6530")]
    [InlineData(11900100, 4120, "vch_011900100_adv", "vch_011900100_4120")]
    [InlineData(10100200, 7101, "vch_010100200_adv", "vch_010100200_7101")]
    [InlineData(10100200, 8254, "vch_010100200_in", "vch_010100200_8254")]
    public void A_line_lies_in_the_sheet_of_its_group(int character, int voice, string sheet, string cue)
    {
        // The cue has the character padded to nine digits and then the voice: 10100100 with 3000
        // gives vch_010100100_3000. The cue keeps that form even when its sheet is one of the vsys
        // ones.
        Assert.Equal((sheet, cue), (CharacterVoiceManager.GetCueSheetName(character, voice), CharacterVoiceManager.GetCueName(character, voice)));
        Assert.NotNull(SheetOf(sheet)?.Find(cue));
    }

    [Fact]
    public void Every_boss_finds_words()
    {
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
        var bosses = MasterDataStore.Instance.Table<_SD_EnemyMaster>().ToArray().Where(static enemy => enemy.bossflag > 0).ToArray();
        // Without a boss the loops below would check nothing and the test would pass.
        Assert.NotEmpty(bosses);
        // Two of the voices depend on the appearance: with appearance_num 1 they are 7101 and
        // 8331.
        foreach (var boss in bosses)
            foreach (var voice in new[] { 7091 + 10 * boss.appearance_num, 8030, 8254, 8321 + 10 * boss.appearance_num })
                Assert.NotNull(SheetOf(CharacterVoiceManager.GetCueSheetName(boss.chara_id, voice))?.Find(CharacterVoiceManager.GetCueName(boss.chara_id, voice)));
    }

    private static CueSheet? SheetOf(string name) =>
        SoundAssets.Exists(name + SoundAssets.Extension) ? CueSheet.Read(SoundAssets.GetAssetPath(name + SoundAssets.Extension)) : null;
}
