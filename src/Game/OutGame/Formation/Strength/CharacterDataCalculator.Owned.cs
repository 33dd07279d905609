/*
 * Builds the card records of the player's characters from the server's data and reuses those of
 * the previous call where it can. GetCurrentHaveCharacterData walks the characters, TryBuild
 * guards each one, and Build chooses between the old record, a new one, and a new one with the old
 * pictures. The result becomes baseData, the source for the next call, so callers hold the same
 * dictionary and records as this class.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>The player's characters. A record is kept while the server says the same of its character.</summary>
public static partial class CharacterDataCalculator
{
    private static Dictionary<long, CharacterCardData> baseData = [];

    public static Dictionary<long, CharacterCardData> GetCurrentHaveCharacterData()
    {
        var player = PlayerDataStore.DataStore;
        if (player.Charas.Count == 0)
        {
            Log.Error("キャラクターデータがありません");
            // This empty dictionary is not stored, so baseData still has the earlier records for
            // the next call.
            return [];
        }

        var isFemale = IsFemale(player.Player.gender);
        var current = new Dictionary<long, CharacterCardData>(player.Charas.Count);
        foreach (var character in player.Charas.Values)
        {
            if (TryBuild(character, isFemale) is not { } data)
                continue;
            // A reused record may still carry the mark from GetCurrentHaveCharacterLevelMaxData.
            data.isMatchLevelMax = false;
            current[data.userID] = data;
        }
        return baseData = current;
    }

    /// <summary>The same records, raised to level 100 until the player's characters are asked for again.</summary>
    public static Dictionary<long, CharacterCardData> GetCurrentHaveCharacterLevelMaxData()
    {
        var characters = GetCurrentHaveCharacterData();
        // These are the records in baseData, not copies, so whoever got one of them from an
        // earlier call sees the raised level too.
        foreach (var data in characters.Values)
        {
            // SetLevel wants a ref; what it writes there ends in this local and is not put back
            // into the record here.
            var rarity = data.rarity;
            SetLevel(data, data.MasterData, FIRST_LEVEL_MAX, ref rarity);
            data.isMatchLevelMax = true;
        }
        return characters;
    }

    /// <summary>
    /// An exception costs the list this one character and not the whole result.
    /// </summary>
    private static CharacterCardData? TryBuild(PlayerCharacter character, bool isFemale)
    {
        try
        {
            return Build(character, isFemale);
        }
        catch (Exception error)
        {
            Log.Error($"キャラデータ一覧作成時に深刻なエラーが発生しました。\n一覧から排除します。\n\n{error.Message}");
            return null;
        }
    }

    private static CharacterCardData Build(PlayerCharacter character, bool isFemale)
    {
        // A character without a record starts afresh, and so does one that depends on the player's
        // gender when that has changed; the old pictures are not carried over then.
        if (!baseData.TryGetValue(character.id, out var old) || (old.IsGenderTarget && old.IsHavePlayerFeMale != isFemale))
            return Calculate_ClientDataFromSaverData(character, isFemale);
        if (CharacterCardData.IsStatusEquals(old, character))
        {
            Refresh(old, character, isFemale);
            return old;
        }
        // The server reports other figures for a known character, so the record is made anew but
        // takes over the pictures.
        var data = Calculate_ClientDataFromSaverData(character, isFemale);
        (data.attributeTexture, data.characterTexture) = (old.attributeTexture, old.characterTexture);
        return data;
    }

    /// <summary>What changes without the character growing.</summary>
    private static void Refresh(CharacterCardData data, PlayerCharacter character, bool isFemale)
    {
        data.favorability = ClampFavorability(character.favorability);
        data.possessionSoulNum = PlayerDataStore.DataStore.Items.Count(data.MasterData.awaken_item_id, 0);
        data.IsHavePlayerFeMale = isFemale;
    }
}
