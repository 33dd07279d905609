/*
 * Builds character records for the player's own characters, for battle, for display and for
 * previews of growth. MakeCharacterData finds the master and starts the record; SetGrowth, or the
 * public method itself, then calls SetSkillBoardStatus and SetLevel in that order. Values that do
 * not depend on growth are added around these calls. The previews work on a deep copy, so the
 * record they start from stays as it is.
 */
using System.Diagnostics.CodeAnalysis;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>The only place where the strength of a character is computed.</summary>
public static partial class CharacterDataCalculator
{
    public const int MAX_RARITY = Limits.Rarity;
    public const int MIN_LEVEL = 1;

    /// <summary>The level at which a character reaches the highest values of its master.</summary>
    public const int FIRST_LEVEL_MAX = 100;

    public const int FAVORABILITY_MIN = 0;
    public const int FAVORABILITY_MAX = Limits.Favorability;

    /// <summary>One of the player's characters.</summary>
    /// <param name="isFemale">The player has chosen the heroine.</param>
    [return: NotNullIfNotNull(nameof(character))]
    public static CharacterCardData? Calculate_ClientDataFromSaverData(PlayerCharacter? character, bool isFemale)
    {
        if (character == null)
            return null;
        MakeCharacterData(character.character_master_id, out var data, out var master);
        // The server's awaken_level is what the calculation uses as rarity.
        SetGrowth(data, master, character.level, character.exp, character.awaken_level, character.limit_level_step, character.skill_board_status);
        data.userID = character.id;
        data.getTime = character.acquired_at;
        data.isMyCharacter = true;
        Refresh(data, character, isFemale);
        return data;
    }

    /// <summary>A character of a party that goes into battle, strengthened by its player's crystals.</summary>
    [return: NotNullIfNotNull(nameof(character))]
    public static CharacterCardData? Calculate_ClientDataFromSaverData(FormCharacter? character, int UserGender, CrystalBuffModel[]? crystalBuffs)
    {
        if (character == null)
            return null;
        MakeCharacterData(character.character_master_id, out var data, out var master);
        SetGrowth(data, master, character.level, character.exp, character.awaken_level, character.opened_limit_level_step, character.skill_board_status);
        data.favorability = ClampFavorability(character.favorability);
        data.IsHavePlayerFeMale = IsFemale(UserGender);
        // Comes after SetGrowth, because SetLevel assigns Status afresh and would wipe out the
        // buffs. PlaneStatus stays without them.
        data.Status += CrystalBuffModel.GetCrystalsBuffs(data, crystalBuffs);
        return data;
    }

    /// <summary>What a character is like when a player receives it.</summary>
    public static CharacterCardData Calculat_DefaultParam(int masterId, int? userGender = null)
    {
        var data = MakeDisplayData(masterId, userGender, out var master);
        // Without a board nothing is open: no evolution, the first skill, and closed ability
        // slots.
        SetSkillBoardStatus(data, null);
        // A character starts with the rarity its master names, which need not be 1.
        var rarity = master.awaken_num;
        SetLevel(data, master, MIN_LEVEL, ref rarity);
        return data;
    }

    /// <summary>What a character can become before its level cap is raised.</summary>
    public static CharacterCardData Calculat_MaxParam(int masterId, int? userGender = null)
    {
        var masters = MasterDataStore.Instance;
        var data = MakeDisplayData(masterId, userGender, out var master);
        data.favorability = FAVORABILITY_MAX;
        // Marks every piece of the board as open, so evolution and the strength of all pieces
        // count.
        SetSkillBoardStatus(data, masters.GetSkillBoardPieces(master.skill_board_id).ToDictionary(piece => piece.piece_id, _ => true));
        // Step 0 is the level cap before any raise.
        var level = masters.GetCharaLimitLevel(master.chara_limit_level_group_id, 0);
        data.exp = masters.GetNextLvUpExp_ForChara(level);
        var rarity = MAX_RARITY;
        SetLevel(data, master, level, ref rarity);
        return data;
    }

    /// <summary>What a character becomes with one more star.</summary>
    public static CharacterCardData Calculate_AddAwakeParam(CharacterCardData data)
    {
        // Callers must check the rarity first; at the highest one this throws instead of returning
        // the same values.
        if (data.rarity >= MAX_RARITY)
            throw new InvalidOperationException("既にレアリティは最大値です");
        var result = new CharacterCardData();
        result.DeepCopy(data);
        var rarity = data.rarity + 1;
        // The copy brings its own board along, which is evaluated again before the level with the
        // higher rarity.
        SetSkillBoardStatus(result, result.skillBoardStatus);
        SetLevel(result, result.MasterData, result.level, ref rarity);
        return result;
    }

    /// <summary>What a character becomes with more experience, which stops at the level cap.</summary>
    public static void AddEXP(CharacterCardData result, CharacterCardData origin, int exp)
    {
        var masters = MasterDataStore.Instance;
        // Starts from origin each time, so one result can serve repeated previews. Calling with
        // 100 and then 300 gives origin plus 300, not plus 400.
        result.DeepCopy(origin);
        result.exp = masters.AddCharaExp(result.MasterData, result.limitBreakCount, result.exp, exp);
        var rarity = result.rarity;
        SetSkillBoardStatus(result, result.skillBoardStatus);
        // The level is read from the total experience, after the cap for the character's
        // limitBreakCount has been applied.
        SetLevel(result, result.MasterData, masters.GetCharaLevelFromExp(result.exp), ref rarity);
    }

    public static void MakeCharacterData(int masterId, out CharacterCardData data, out _SD_CharaMaster master)
    {
        // Throws for an unknown id, so the methods that build on it never go on without a master.
        master = MasterDataStore.Instance.GetCharaData(masterId, quiet: true)
            ?? throw new ArgumentException($"キャラマスターIDが不正です。 masterID is {masterId}");
        data = new() { masterID = masterId, attribute = master.attribute, registIDs = master.regist_id ?? [] };
    }

    private static CharacterCardData MakeDisplayData(int masterId, int? userGender, out _SD_CharaMaster master)
    {
        MakeCharacterData(masterId, out var data, out master);
        // Without a given gender the player's own choice decides.
        data.IsHavePlayerFeMale = IsFemale(userGender ?? PlayerDataStore.DataStore.Player.gender);
        data.isRewardData = true;
        return data;
    }

    private static void SetGrowth(CharacterCardData data, _SD_CharaMaster master, int level, int exp, int rarity, int limitStep, string? skillBoard)
    {
        data.exp = exp;
        data.limitBreakCount = limitStep;
        data.skillBoardStatus_Str = skillBoard;
        SetSkillBoardStatus(data, PlayerCharacter.DecodeSkillBoardStatus(skillBoard));
        // SetLevel may correct the rarity. Here that reaches only the parameter and data.rarity,
        // not the server's message.
        SetLevel(data, master, level, ref rarity);
    }

    private static bool IsFemale(int gender) => gender == (int)DefineEtc.PLAYER_GENDER.FEMALE;

    /// <summary>
    /// Values out of range are corrected without a report, unlike the rarity in SetLevel.
    /// </summary>
    private static int ClampFavorability(int favorability) => Math.Clamp(favorability, FAVORABILITY_MIN, FAVORABILITY_MAX);
}
