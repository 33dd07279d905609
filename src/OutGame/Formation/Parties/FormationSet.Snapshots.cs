/*
 * Builds a Formation message from the player's last chosen party, reading characters and equipment
 * from PlayerDataStore. Both public methods pick the party through LastSelectedOrFirst and hand
 * GetFormation a function that decides at which level each character goes in.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>The chosen party as other players see it.</summary>
public sealed partial class FormationSet
{
    /// <summary>Everybody fights at level 100.</summary>
    public static Formation GetLastSavedMyFormation_FreeMatch()
    {
        if (FindLastSelected() == null)
            Log.Error("最後に編成したNoに該当する編成が存在しません。");
        // The with expression makes a copy, so the stored character keeps its own level.
        return GetFormation(LastSelectedOrFirst(), character => character with { level = CharacterDataCalculator.FIRST_LEVEL_MAX });
    }

    /// <summary>Everybody fights at his own level.</summary>
    public static Formation GetLastSavedMyFormation_Coop() => GetFormation(LastSelectedOrFirst(), character => character);

    /// <summary>
    /// The index counts from 0 and party numbers from 1: index 2 looks for formation_number 3. Null
    /// when no party has that number.
    /// </summary>
    private static PlayerFormation? FindLastSelected() =>
        PlayerDataStore.DataStore.Formations.Values.FirstOrDefault(formation => formation.formation_number == LastSelectSoloIndex + 1);

    private static PlayerFormation LastSelectedOrFirst() =>
        FindLastSelected()
        ?? PlayerDataStore.DataStore.Formations.Values.FirstOrDefault()
        ?? throw new InvalidOperationException("編成データを取得できませんでした。GetPlayerに失敗したか。一度も呼ばれていない可能性があります");

    private static Formation GetFormation(PlayerFormation formation, Func<PlayerCharacter, PlayerCharacter> adapt)
    {
        var player = PlayerDataStore.DataStore;
        var places = new FormationSetData(formation);
        // An id that is not among the player's characters gives null instead of being skipped, so
        // later members keep their places. The level is adapted first, so the experience fits it.
        return new(formation.party_name, player.Player.gender, [.. places.user_characterIDs.Select((id, place) =>
            player.Charas.TryGetValue(id, out var character) ? ToFormCharacter(adapt(character), places[place]) : null)]);
    }

    /// <summary>The experience is that at which the level begins.</summary>
    private static FormCharacter ToFormCharacter(PlayerCharacter character, FormationSetData.SlotRefIDs.SlotIDs ids) => new(
        character.character_master_id,
        character.level,
        MasterDataStore.Instance.GetThisLvUpExp_ByLv_ForChara(character.level),
        character.skill_board_status,
        opened_limit_level_step: 0,
        character.awaken_level,
        character.favorability,
        [.. ids.equipIDs.Select(id => PlayerDataStore.DataStore.Equipments.GetValueOrDefault(id)?.ToFormEquipment())]);
}
