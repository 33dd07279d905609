/*
 * Keeps one record for each actor and wave, and sums them up for results. Writers go through
 * GetWaveHistoryData, which makes a missing record on first use, so nothing has to be prepared
 * when a wave begins. GetTotalHistoryDataByWaveHistoryList adds the records together and then
 * fills in figures that the controllers keep for the whole battle.
 */
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.InGame;

/// <summary>What happened in each wave; results and missions are told from it.</summary>
public abstract partial class OrvelBattleMain
{
    /// <summary>By actor, the records of the waves in their order.</summary>
    public Dictionary<int, List<InGameWaveHistoryData>> WaveHistoryListList { get; } = [];

    /// <summary>
    /// Hands out the stored list itself, so changes to it reach the history. Asking for an unknown
    /// actor stores an empty list for it.
    /// </summary>
    public List<InGameWaveHistoryData> GetWaveHistoryListByTurnActor(int actor)
    {
        if (!WaveHistoryListList.TryGetValue(actor, out var list))
            WaveHistoryListList[actor] = list = [];
        return list;
    }

    /// <summary>
    /// A new record goes to the end, so the order is that of first use: asking for wave 2 before
    /// wave 1 leaves them as 2, 1. Merely reading a wave also creates its record.
    /// </summary>
    public InGameWaveHistoryData GetWaveHistoryData(int actor, int wave)
    {
        var list = GetWaveHistoryListByTurnActor(actor);
        if (list.Find(x => x.wave == wave) is { } known)
            return known;
        var made = new InGameWaveHistoryData { wave = wave };
        list.Add(made);
        return made;
    }

    /// <summary>
    /// In match mode the wave is 0 throughout, so each actor's figures gather in one record.
    /// </summary>
    public int GetNowWaveCountForWaveHistory() => isMatchMode ? 0 : EnemysManagerObj.NowWaveCount();

    /// <summary>
    /// Writes a single record, that of the actor whose turn it is in the current wave.
    /// </summary>
    public void SetWaveHistory_FinishDataAllActor() => SetWaveHistory_FinishData(GetTurnActor(), GetNowWaveCountForWaveHistory(),
        uimanager.GetTurnTimeInt(), PartyMembersManagerObj.GetNowHP(), trickPlayControllerObj.GetTrickPlayTotalPointInner());

    /// <summary>
    /// These values replace the earlier ones instead of adding to them, so the last call for a wave
    /// counts.
    /// </summary>
    public void SetWaveHistory_FinishData(int actor, int wave, int playTime, int life, int trickPoint)
    {
        var record = GetWaveHistoryData(actor, wave);
        (record.play_time, record.wave_life, record.wave_trick_point) = (playTime, life, trickPoint);
    }

    /// <summary>Counts damage for the history and for the total on the screen.</summary>
    public void UpdateDamageData(int actor, int wave, int damage, HistoryAttackDamageType damageType)
    {
        // Once the battle is settled this call records nothing, but the total on the screen and
        // the event below still receive the damage.
        SetWaveHistory_UpdateDamage(actor, wave, damage, damageType);
        if (uiController.IsShowTotalDamageIngame())
            TotalDamage += damage;
        OnDamageDealtEvent?.Invoke(damage);
    }

    /// <summary>
    /// A Line hit of 120 and a Skill hit of 80 give a total of 200, a maximum of 120, an attack
    /// count of 2, and 120 and 80 in their own sums. A type without a case below counts only in the
    /// first three, and a hit of 0 still counts as an attack.
    /// </summary>
    public void SetWaveHistory_UpdateDamage(int actor, int wave, int damage, HistoryAttackDamageType damageType)
    {
        if (isSettled)
            return;
        var record = GetWaveHistoryData(actor, wave);
        record.total_damage += damage;
        record.max_damage = Math.Max(record.max_damage, damage);
        record.attack_count++;
        switch (damageType)
        {
            case HistoryAttackDamageType.Line:
                record.total_attack_damage += damage;
                break;
            case HistoryAttackDamageType.Skill:
                record.total_skill_damage += damage;
                break;
            case HistoryAttackDamageType.Ability:
                record.total_ability_damage += damage;
                break;
        }
    }

    /// <summary>
    /// Unlike dealt damage, damage taken is recorded even after the battle is settled.
    /// </summary>
    public void SetWaveHistory_UpdateTakeDamage(int actor, int wave, int damage)
    {
        var record = GetWaveHistoryData(actor, wave);
        record.take_dmage += damage;
        record.max_take_dmage = Math.Max(record.max_take_dmage, damage);
    }

    public void SetWaveHistory_AddBlockDrop(int actor, int wave) => GetWaveHistoryData(actor, wave).block_drop++;

    public void SetWaveHistory_AddBlockDropForSub() => SetWaveHistory_AddBlockDrop(GetTurnActor(), GetNowWaveCountForWaveHistory());

    public void SetWaveHistory_AddBlockDamage(int actor, int wave, int damage) => GetWaveHistoryData(actor, wave).block_dmage += damage;

    /// <summary>
    /// Holds one entry per character: the first use adds it with a count of 1, and a second use
    /// replaces it with a copy that counts 2.
    /// </summary>
    public void SetWaveHistory_UpdateUseSKill(int actor, int wave, int charaMasterId)
    {
        var skills = GetWaveHistoryData(actor, wave).use_skills;
        var known = skills.FindIndex(x => x.chara_master_id == charaMasterId);
        if (known < 0)
            skills.Add(new InGameLogUseSkills(charaMasterId, 1));
        else
            skills[known] = skills[known] with { skill_count = skills[known].skill_count + 1 };
    }

    /// <summary>
    /// Takes the member's number in the party and records the character's master id instead; if no
    /// member is found, the use is only logged.
    /// </summary>
    public void SetWaveHistory_UpdateUseSKillForSub(int partyManageNum)
    {
        if (PartyMembersManagerObj.GetMember(partyManageNum)?.GetCharaSDData is { } chara)
            SetWaveHistory_UpdateUseSKill(GetTurnActor(), GetNowWaveCountForWaveHistory(), chara.ID);
        else
            Log.Warning("memberone == null");
    }

    /// <summary>The whole battle, with its records and missions as they stand now.</summary>
    public InGameWaveHistoryData GetTotalHistoryDataByWaveHistoryList(List<InGameWaveHistoryData> waves)
    {
        var total = new InGameWaveHistoryData();
        foreach (var wave in waves)
            total.Add(wave);
        // Without waves the total stays bare, and the battle's own figures below are not filled
        // in.
        if (waves.Count == 0)
            return total;
        // From here on the values come from the running battle and replace what the sum held. They
        // cover the whole battle even if the caller passes only some of its waves.
        total.total_recovery_hp = PartyMembersManagerObj.totalRecoveryHp;
        total.trick_count = trickPlayControllerObj.GetTrickTotalCount();
        total.trick_balance_count = trickPlayControllerObj.GetTrickTotalCount(TrickPlayController.TRICKTYPE_BALANCE);
        total.trick_fit_count = trickPlayControllerObj.GetTrickTotalCount(TrickPlayController.TRICKTYPE_FIT);
        total.hexa_count = BeginnerSupportManagerObj.HexaCount;
        total.max_height = LineManagerObj.GetMaxOrvelHeightMeter();
        total.max_trick = trickPlayControllerObj.GetTrickPlayTotalPointInner();
        total.max_combo = trickPlayControllerObj.trickPlayComboCountMax;
        total.max_block = blockController.OrvelObjectNum;
        total.mission_ids = CheckQuestMissionClearIDs();
        return total;
    }

    /// <summary>
    /// Tells the battle from the side of its own player, whose list is looked up by network actor
    /// number.
    /// </summary>
    public static InGameWaveHistoryData GetTotalHistoryDataByBattleMainInstance(OrvelBattleMain battle) =>
        battle.GetTotalHistoryDataByWaveHistoryList(battle.GetWaveHistoryListByTurnActor(battle.MineActorNumber.networkActorNumber));
}
