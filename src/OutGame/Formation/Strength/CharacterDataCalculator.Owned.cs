/*
 * Keeps the records of the player's characters between calls and renews only what has changed.
 * GetCurrentHaveCharacterData passes the server's characters to baseData, which calls Renew with
 * the earlier record of each. Renew keeps that record and refreshes its side values, or calculates
 * a new one. A character whose calculation throws, for example for an unknown master id, is logged
 * and left out.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>The player's characters. A record is kept while the server says the same of its character.</summary>
public static partial class CharacterDataCalculator
{
    private static readonly OwnedRecords<CharacterCardData> baseData = new("キャラデータ一覧");

    public static Dictionary<long, CharacterCardData> GetCurrentHaveCharacterData()
    {
        var player = PlayerDataStore.DataStore;
        if (player.Charas.Count == 0)
            Log.Error("キャラクターデータがありません");
        var isFemale = IsFemale(player.Player.gender);
        return baseData.Update(player.Charas, (character, old) => Renew(character, old, isFemale));
    }

    /// <summary>The same records, raised to level 100 until the player's characters are asked for again.</summary>
    public static Dictionary<long, CharacterCardData> GetCurrentHaveCharacterLevelMaxData()
    {
        var characters = GetCurrentHaveCharacterData();
        foreach (var data in characters.Values)
        {
            var rarity = data.rarity;
            // Writes into the kept records themselves, so every holder of them sees level 100. The
            // board was evaluated when the record was made, so SetLevel can run alone.
            SetLevel(data, data.MasterData, FIRST_LEVEL_MAX, ref rarity);
            data.isMatchLevelMax = true;
        }
        return characters;
    }

    private static CharacterCardData Renew(PlayerCharacter character, CharacterCardData? old, bool isFemale)
    {
        // A record made for the other gender is calculated anew, and its textures are not taken
        // over.
        if (old == null || (old.IsGenderTarget && old.IsHavePlayerFeMale != isFemale))
            return Calculate_ClientDataFromSaverData(character, isFemale);
        if (CharacterCardData.IsStatusEquals(old, character))
        {
            Refresh(old, character, isFemale);
            return old;
        }
        // The character has grown: the values are new, but the textures already held are handed
        // on.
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
        // Takes back the mark of GetCurrentHaveCharacterLevelMaxData when the record is kept.
        data.isMatchLevelMax = false;
    }
}
