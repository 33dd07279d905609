/*
 * Takes the server's answer into the player's data, section by section. UpdatePlayerData calls
 * Merge, which replaces only what the request's flags name; ByKey turns the lists into
 * dictionaries and Sent insists that a value is there. Both signal a bad answer with an
 * ArgumentException, which UpdatePlayerData catches and turns into an error dialog.
 */
using System.Runtime.CompilerServices;
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

public sealed partial class PlayerData
{
    /// <summary>
    /// Takes over the sections that were asked for. An answer that makes no sense ends the merge where it stands,
    /// and the player goes back to the title.
    /// </summary>
    public async Task UpdatePlayerData(GetPlayerRequest request, GetPlayerResult result)
    {
        try
        {
            // There is no rollback: if the item list names an item twice, Player is already new
            // while Items and all later sections keep their old values.
            Merge(request, result);
        }
        catch (ArgumentException error)
        {
            Errors.Report(nameof(PlayerData), error);
            var (title, message) = DefineTexts.UnexplainedError;
            // Without a retry the dialog never ends, so neither does this method, and callers that
            // await it do not go on with half-merged data.
            await DefineNetwork.ExecErrorDialog(0, title, message, isRetry: false, DefineNetwork.DialogType.Common);
        }
    }

    private void Merge(GetPlayerRequest request, GetPlayerResult result)
    {
        if (request.player)
            MergePlayer(result);
        if (request.item)
            Items = ByKey(result.items, item => item.item_master_id);
        // One flag stands for two tables, so an answer to it must bring both lists; an empty list
        // is fine, a missing one throws.
        if (request.character)
        {
            Charas = ByKey(result.characters, character => character.id);
            Equipments = ByKey(result.equipments, equipment => equipment.id);
        }
        if (request.formation)
            Formations = PostProcessFormation(result.formations);
        if (request.quest_status)
            MergeQuests(result);
        if (request.shop)
        {
            ShopStatuseses = ByKey(result.player_shop_status, line => (long)line.shop_master_id);
            ExchangeItemStatuses = ByKey(result.player_exchange_status, line => line.exchange_shop_master_id);
            EventExchangeStatuses = ByKey(result.player_event_exchange_statuses, line => (long)line.event_shop_master_id);
        }
        if (request.gacha)
            MergeGacha(result);
        if (request.mission)
            Missions = ByKey(result.player_missions, mission => mission.mission_master_id);
        if (request.events)
        {
            EventCumulativeRewardStatus = PostProcessTotalEventPointStatus(Sent(result.player_event_cumulative_reward_statuses));
            PlayerEventBoxGachaStates = ByKey(result.player_event_box_gacha_states, box => box.event_box_gacha_id);
        }
        if (request.matches)
            RankMatch = Sent(result.player_rank_match);
        if (request.invite)
            Invite = Sent(result.player_invite);
        if (request.crystal)
            PlayerCrystals = ByKey(result.player_crystals, crystal => crystal.crystal_master_id);
    }

    private void MergePlayer(GetPlayerResult result)
    {
        Player = Sent(result.player);
        PlayerHero.TakeTheStage();
        Stamina = Sent(result.player_stamina);
        Titles = ByKey(result.player_titles, title => title.player_badge_master_id);
        // Statistics may be missing, unlike the other parts of this section: then an empty record
        // takes their place.
        Statistics = result.player_statistics ?? new PlayerStatistics();

        var club = Sent(result.player_club);
        // The mission table depends on the club, so it is replaced only when the id differs. With
        // the same id the old Club object stays too.
        if (club.club_master_id == Club.club_master_id)
            return;
        Club = club;
        MasterDataStore.Instance.ReplaceMissionTable(club.club_master_id);
    }

    private void MergeQuests(GetPlayerResult result)
    {
        QuestAreaStatus = ByKey(result.quest_area_statuses, area => (long)area.quest_area_id);
        QuestStatus = ByKey(result.quest_statuses, quest => (long)quest.quest_id);
        // The id is nullable here, so a missing one throws the same exception type as a missing
        // list and ends in the same dialog.
        QuestMissionStatues = ByKey(
            result.quest_mission_statuses,
            quest => (long)(quest.quest_id ?? throw new ArgumentException("The missions of a quest name no quest.")));
        TrialStatus = ByKey(result.player_trial_statuses, area => (long)area.quest_area_master_id);
        TrialWalkRewardStatus = ByKey(result.player_trial_walk_reward_statuses, reward => reward.trial_walk_reward_master_id);
        TrialQuestStatus = PostProcessTrialQuestStatus(Sent(result.player_trial_quest_statuses));
    }

    private void MergeGacha(GetPlayerResult result)
    {
        GachaStatus = ByKey(result.player_gachas, gacha => (long)gacha.gacha_id);
        GachaButtonStatus = ByKey(result.player_gacha_buttons, button => (long)button.gacha_button_id);
        GachaRollRewardStatus = ByKey(result.player_gacha_roll_reward_statuses, reward => reward.gacha_roll_reward_master_id);
        GachaPickupRewardStatus = ByKey(result.player_gacha_pickup_reward_statuses, reward => reward.gacha_pickup_reward_master_id);
    }

    /// <summary>The formation editor needs them all: an empty one stands in for each number that the server has left out.</summary>
    private static OrderedDictionary<long, PlayerFormation> PostProcessFormation(ValueList<PlayerFormation>? received)
    {
        // A missing list counts as empty here instead of throwing, since the loop below can fill
        // every number.
        var formations = ByKey(received ?? [], formation => formation.id);
        for (var number = 1; number <= MAX_FORMATION_LENGTH; number++)
        {
            if (formations.Values.Any(formation => formation.formation_number == number))
                continue;
            Log.Error($"設定されている編成データが規定値より少ないです。ダミーをセットします formation no. {number}");
            formations.Add(-number, new PlayerFormation(0, 0, (int)DefineEtc.FORMASION_KIND.NORMAL, number, null, []));
        }
        return formations;
    }

    /// <summary>
    /// Groups the quests by loop, in order of first appearance: loop numbers 1, 1, 2 give two
    /// quests under 1 and one under 2.
    /// </summary>
    private static OrderedDictionary<int, IReadOnlyList<PlayerTrialQuestStatuses>> PostProcessTrialQuestStatus(
        ValueList<PlayerTrialQuestStatuses> quests) =>
        new(quests.GroupBy(quest => quest.loop_num).Select(loop => KeyValuePair.Create(loop.Key, (IReadOnlyList<PlayerTrialQuestStatuses>)[.. loop])));

    /// <summary>
    /// Goes by the master data, not the answer: with masters 1, 2, 3 and only 2 received, the
    /// result is false, true, false. A received id without a master is dropped.
    /// </summary>
    private static OrderedDictionary<int, bool> PostProcessTotalEventPointStatus(ValueList<PlayerEventCumulativeRewardStatus> rewards)
    {
        var received = rewards.Select(reward => reward.event_cumulative_reward_master_id).ToHashSet();
        return new(MasterDataStore.Instance.GetAllEventCumulativeReward()
            .Select(reward => KeyValuePair.Create(reward.ID, received.Contains(reward.ID))));
    }

    private static OrderedDictionary<TKey, TRecord> ByKey<TKey, TRecord>(
        ValueList<TRecord>? records, Func<TRecord, TKey> key, [CallerArgumentExpression(nameof(records))] string name = "")
        where TKey : notnull
    {
        // The name is passed on by hand; otherwise the error would speak of "records" and not of,
        // say, "result.items".
        var sent = Sent(records, name);
        var byKey = new OrderedDictionary<TKey, TRecord>(sent.Count);
        // Add throws on a key that is already there, so a duplicate is an error and does not
        // silently replace the first record.
        foreach (var record in sent)
            byKey.Add(key(record), record);
        return byKey;
    }

    /// <summary>
    /// The compiler fills in the caller's expression as the name, so a missing player reads "The
    /// server's answer lacks result.player."
    /// </summary>
    private static T Sent<T>(T? value, [CallerArgumentExpression(nameof(value))] string name = "") where T : class =>
        value ?? throw new ArgumentException($"The server's answer lacks {name}.");
}
