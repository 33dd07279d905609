/*
 * Brings a player to one step before the goal of a mission and then lets him take that step.
 * GoUpToLastStep writes directly into the account and must run first: it also notes the character,
 * weapon and skill piece that TakeLastStep uses. Between the two calls the mission must not be
 * fulfilled yet. TakeLastStep mostly sends real requests, some of them by a friend or rival who
 * reports the battle in the player's place.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Rules;
using Judge = Orvel.Masters.missionmaster_judge_type_DEF;

namespace Orvel.Server.Tests;

/// <summary>How a player fulfils a mission. A new kind of mission needs its way here.</summary>
/// <param name="together">Whether all battles are fought beside somebody else, who reports them.</param>
internal sealed class MissionWay(TestServer server, TestPlayer player, _SD_MissionMaster mission, bool together)
{
    private const int SingleDraw = 101, Bottle = 10050010, Sword = 21110;
    private const int TwoMinutes = 1_200_000;

    private readonly MasterTables _masters = server.Masters;
    private long _hero, _weapon;
    /// <summary>
    /// Left by OpenPieces as the piece that is still closed; only the missions about skill boards
    /// set it.
    /// </summary>
    private OpenSkillBoardRequest? _nextPiece;

    public int Goal { get; } = MasterTables.GetMissionTarget(mission);

    /// <summary>
    /// Worked out anew each time but always in the order of the table. GoUpToLastStep takes the
    /// first Goal - 1 of them and ClearOneMore the one after, so both must see the same order.
    /// </summary>
    private _SD_MissionMaster[] Others => _masters.Table<_SD_MissionMaster>().Where(other => other.mission_type == mission.mission_type && other.ID != mission.ID);

    /// <summary>For missions that look at what the player has. The others remember themselves how far he is.</summary>
    public void GoUpToLastStep(Account account)
    {
        (_hero, _weapon) = (account.Characters.First().id, account.Equipments.First().id);
        switch (mission.judge_type)
        {
            case Judge.CLEAR_QUEST:
                var quest = _masters.Require<_SD_QuestMaster>(mission.judge_value);
                // The quest can be played only after the ones it depends on, so the quest it
                // requires and the one its area names are marked as cleared.
                foreach (var earlier in (int[])[quest.required_quest_id, _masters.Require<_SD_QuestAreaMaster>(quest.quest_area_id).next_chapter_quest_id])
                    account.Quests.quest_statuses.Set(QuestRecord.Of(account, earlier) with { clear_flg = true });
                break;
            case Judge.PLAYERRANK:
                // One point of experience short of the rank, so that any battle that gives some
                // will reach it.
                account.Player = account.Player with { rank = Goal - 1, exp = _masters.GetThisLvUpExp_ByLv_ForPlayer(Goal) - 1 };
                break;
            case Judge.RANK_MATCH_POINT:
                // One win must lead exactly to the goal: if a win gave 20 points and the goal were
                // 100, the player would start with 80.
                account.RankPoints = Goal - _masters.Table<_SD_RankMatchMaster>().Rows[0].rankpoint_win;
                break;
            case Judge.LVUP_CHARA:
                Train(account, members: 1);
                break;
            case Judge.SEVERAL_CHARA_LEVEL:
                Train(account, members: Goal);
                break;
            case Judge.LIMITBREAK_CHARA:
                // These steps go to the last character, while the step in TakeLastStep goes to the
                // first.
                account.Characters.Set(account.Characters.Last() with { limit_level_step = Goal - 1 });
                break;
            case Judge.GET_CHARA:
                // Counts those he already has: with a goal of 10 and 4 characters, 5 strangers are
                // granted and the tenth comes as the last step. When he has enough, Take gets zero
                // or less and grants nobody.
                account.Grant(account.Strangers().Take(Goal - 1 - account.Characters.Count));
                break;
            case Judge.OPEN_SKILLBOARD:
                OpenPieces(account, static _ => true);
                break;
            case Judge.OPEN_SKILL_LVUP:
                OpenPieces(account, static type => type == skillboardmaster_powertype_DEF.SKILL_LVUP);
                break;
            case Judge.EVOLUTION_CHARA:
                OpenPieces(account, static type => type == skillboardmaster_powertype_DEF.EVOLUTION);
                break;
            case Judge.MISSION_ALLCLEAR:
                // The missions of other kinds are all set as well, although they must not count.
                // If they did, the reward could be claimed too early.
                var ofOtherKinds = _masters.Table<_SD_MissionMaster>().Where(other => other.mission_type != mission.mission_type);
                foreach (var other in ofOtherKinds.Concat(Others.Take(Goal - 1)))
                    account.Missions.Set(new PlayerMissionStatus(other.ID, 0, 2, 0, 0));
                break;
        }
    }

    /// <summary>
    /// Figures that add up over battles need only 1 here, because the mission already stands at
    /// Goal - 1. Those that one battle must reach alone, such as the damage in a quest or the
    /// longest combo, get the whole Goal. A kind without a way throws, so that new content cannot
    /// go untested.
    /// </summary>
    public Task TakeLastStep() => mission.judge_type switch
    {
        Judge.TOTAL_LOGIN => ComeTomorrow(),
        Judge.CLEAR_QUEST => Fight(mission.judge_value),
        Judge.CLEAR_QUEST_NUM or Judge.CLEAR_TIME or Judge.GET_MISSIONQUEST_NUM or Judge.PLAYERRANK or Judge.LVUP_CHARA or Judge.SEVERAL_CHARA_LEVEL => Fight(),
        Judge.TRICK_COUNT_NUM => Fight(new InGameLog(trick_count: 1)),
        Judge.TRICK_FIT_COUNT_NUM => Fight(new InGameLog(trick_fit_count: 1)),
        Judge.TRICK_BALANCE_COUNT_NUM => Fight(new InGameLog(trick_balance_count: 1)),
        Judge.TRICK_POINT_NUM => Fight(new InGameLog(max_trick: 1)),
        Judge.USE_BLOCK_COUNT_NUM => Fight(new InGameLog(max_block: 1)),
        Judge.BLOCK_HEIGHT_NUM => Fight(new InGameLog(max_height: 1)),
        Judge.TOTAL_DAMAGE_NUM => Fight(new InGameLog(total_damage: 1)),
        Judge.TOTAL_DAMAGE_QUEST => Fight(new InGameLog(total_damage: Goal)),
        Judge.COMBO_UPPER_COUNT => Fight(new InGameLog(max_combo: Goal)),
        Judge.PLAY_MULTIGAME => FightTogether(new InGameLog()),
        Judge.PLAY_RANKMUCH => Duel(isWon: false),
        Judge.RANK_MATCH_WIN or Judge.RANK_MATCH_POINT => Duel(isWon: true),
        Judge.GET_CHARA => Receive(StateExtensions.Strangers),
        Judge.GET_CHARA_ID => Receive(_ => [new Item(RewardCategory.CHAR, mission.judge_value, 1)]),
        Judge.GET_EQUIPMENT => Receive(static _ => [new Item(RewardCategory.EQUIPMENT, Sword, 1)]),
        Judge.EQUIP_EQUIPMENT => WearNewSword(),
        Judge.LVUP_EQUIPMENT => player.Send(Endpoints.PowerUpEquipmentApi, new(_weapon)),
        Judge.GET_CHARA_POWERUP => player.Send(Endpoints.PowerUpCharacterApi, new("level-up", _hero, null, [new(Bottle, 1)])),
        Judge.AWAKEN_CHARA => player.Send(Endpoints.PowerUpCharacterApi, new("awaking", _hero)),
        Judge.LIMITBREAK_CHARA => player.Send(Endpoints.OpenLimitLevelCharacterApi, new(_hero)),
        Judge.OPEN_SKILLBOARD or Judge.OPEN_SKILL_LVUP or Judge.EVOLUTION_CHARA => player.Send(Endpoints.OpenSkillBoardApi, _nextPiece!),
        Judge.GET_GACHA_NUM => player.Send(Endpoints.RollGachaApi, new(SingleDraw, 1, false, null)),
        Judge.ROLL_EVENT_BOX_GACHA => player.Send(Endpoints.RollEventBoxGachaApi, new(_masters.Table<_SD_EventBoxGachaMaster>().First(box => box.event_master_id == mission.event_id)!.ID, 1, 1)),
        Judge.MISSION_ALLCLEAR => ClearOneMore(),
        _ => throw new NotSupportedException($"Nobody can do what {mission.mission_name} asks."),
    };

    public async Task Fight(int quest, InGameLog? figures = null)
    {
        var log = (await player.Prepare(quest)).quest_log_id;
        // The first mission of the quest is always reported as fulfilled, so the same battle also
        // serves the missions that count those.
        await player.Send(Endpoints.PostProcessQuestApi, new(log, TwoMinutes, null, true, [FirstMissionOf(quest)], figures ?? new InGameLog()));
    }

    /// <summary>Where it counts for the mission.</summary>
    private Task Fight(InGameLog? figures = null) => together
        ? FightTogether(figures ?? new InGameLog())
        : Fight(_masters.Table<_SD_QuestMaster>().First(quest => _masters.Require<_SD_QuestAreaMaster>(quest.quest_area_id).event_id == mission.event_id)!.ID, figures);

    /// <summary>
    /// Only the friend reports, with the figures listed under the player's id; the player himself
    /// sends nothing after the battle. The encounter is the same one whatever the mission asks, so
    /// this way does not suit missions that want a certain quest or event.
    /// </summary>
    private async Task FightTogether(InGameLog figures)
    {
        using var friend = await server.Join();
        var log = await friend.PrepareCoop(await server.FindTogether(friend, player), friend, player);
        await friend.Send(Endpoints.PostProcessCoopBattleApi, new(log, TwoMinutes, true, 0, [new(new(player.Id, 1), [FirstMissionOf(Encounters.Whale)], figures, [])]));
    }

    public async Task Duel(bool isWon)
    {
        using var rival = await server.Join();
        // The rival sends the result, with 2 when the player has won and 1 when he has lost.
        await rival.Send(Endpoints.PostProcessRankMatchApi, new(await rival.BeginMatch(player), isWon ? 2 : 1, 1, 1, []));
    }

    private async Task ComeTomorrow()
    {
        // Moves the clock of the whole server, so players who join later start on the new day as
        // well.
        server.Clock.Pass(TimeSpan.FromDays(1));
        await player.Login();
    }

    /// <summary>
    /// The items are chosen only when the present is sent, from the account as it is then, and just
    /// the first is used. Single demands that no other present is waiting, or it throws.
    /// </summary>
    private async Task Receive(Func<Account, IEnumerable<Item>> items)
    {
        server.Arrange(player, account => Presents.Send(account, "", items(account).Take(1)));
        await player.Send(Endpoints.AcceptPresentApi, new([(await player.Send(Endpoints.GetPresentApi, new())).present_list!.Single().id]));
    }

    private async Task WearNewSword()
    {
        await Receive(static _ => [new Item(RewardCategory.EQUIPMENT, Sword, 1)]);
        var state = await player.State();
        var party = state.formations![0];
        // The new sword is the last in the list. It replaces only the weapon in the first place of
        // the first party, which must be occupied; the other places are sent back unchanged.
        await player.Send(Endpoints.SaveFormationApi, new([party with { characters = [party.characters[0]! with { player_weapon_id = state.equipments![^1].id }, .. party.characters.Skip(1)] }]));
    }

    private Task ClearOneMore()
    {
        // Works on the account without a request, so Settle has to be called here for the mission
        // to take notice.
        server.Arrange(player, account =>
        {
            account.Missions.Set(new PlayerMissionStatus(Others[Goal - 1].ID, 0, 1, 0, 0));
            Missions.Settle(account);
        });
        return Task.CompletedTask;
    }

    /// <summary>The last of them is a little short of the level.</summary>
    private void Train(Account account, int members)
    {
        var experience = _masters.GetThisLvUpExp_ByLv_ForChara(mission.judge_value);
        // A copy, because the loop changes the collection it was taken from.
        var pupils = account.Characters.Take(members).ToArray();
        foreach (var character in pupils)
            account.Characters.Set(character.After(character == pupils[^1] ? experience - 1 : experience, _masters));
    }

    /// <summary>On the boards of all characters, in their order, until the next one is the last that the mission needs.</summary>
    private void OpenPieces(Account account, Predicate<int> counts)
    {
        var left = Goal;
        foreach (var character in account.Characters.ToArray())
        {
            // Some pieces ask for stars, so each character gets the highest number before his
            // board is opened.
            account.Characters.Set(character with { awaken_level = Limits.Rarity });
            foreach (var piece in _masters.GetSkillBoardPieces(account.MasterOf(character)!.skill_board_id).Skip(1))
            {
                // Noted before it is counted. With a goal of 3, the first two counting pieces are
                // opened, and the third ends the search while still closed, ready for
                // TakeLastStep. Pieces that do not count are opened on the way, since later ones
                // may depend on them. The boards must hold at least Goal counting pieces, or an
                // open one would be left here.
                _nextPiece = new(character.id, [piece.piece_id]);
                if (counts(piece.open_powertype) && --left == 0)
                    return;
                SkillBoards.Open(account, _nextPiece);
            }
        }
    }

    /// <summary>
    /// The quest must have at least one mission, otherwise the index fails.
    /// </summary>
    private int FirstMissionOf(int quest) => _masters.Require<_SD_QuestMaster>(quest).quest_mission_id[0];
}
