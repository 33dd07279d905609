using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Rooms;

namespace Orvel.InGame;

/// <summary>One of the four who fight together. What they tell of themselves stands in the room, each value with the seat behind its key.</summary>
public sealed class CoopPlayerData
{
    public const string
        KEY_IS_READY = nameof(KEY_IS_READY),
        KEY_MAX_HP = nameof(KEY_MAX_HP),
        KEY_CURRENT_HP = nameof(KEY_CURRENT_HP),
        KEY_ORVEL_HEIGHT_MATER = nameof(KEY_ORVEL_HEIGHT_MATER),
        KEY_ORVEL_HEIGHT_POS = nameof(KEY_ORVEL_HEIGHT_POS),
        KEY_TRICK_POINT = nameof(KEY_TRICK_POINT),
        KEY_TRICK_COUNT = nameof(KEY_TRICK_COUNT),
        KEY_TOTAL_DAMAGE = nameof(KEY_TOTAL_DAMAGE),
        KEY_BLOCK_COUNT = nameof(KEY_BLOCK_COUNT),
        KEY_SKILL_COUNT = nameof(KEY_SKILL_COUNT),
        KEY_SKILL_CHARA_ID = nameof(KEY_SKILL_CHARA_ID),
        KEY_HISTORY = nameof(KEY_HISTORY);

    private readonly PropertyTable _values = [];
    private readonly Status _strength;

    /// <summary>His highest tower and hardest blow, as the others have seen them.</summary>
    private int _highest, _hardest;

    /// <summary>How often the computer has used whose skill for him.</summary>
    private readonly SortedDictionary<int, int> _skills = [];

    public CoopPlayerData(int number, MultiPlayPlayerFormation seat)
    {
        (playerNumber, multiPlayPlayer, formation) = (number, seat.multi_play_player!, seat.formation!);
        Members = [.. FormationSet.FormationSlotData.CalculatSlotDatas(formation, null).OfType<FormationSet.FormationSlotData>()];
        _strength = Members.GetSum();
    }

    public int playerNumber { get; }

    public MultiPlayPlayer multiPlayPlayer { get; }

    public Formation formation { get; }

    public IReadOnlyList<FormationSet.FormationSlotData> Members { get; }

    public string name => multiPlayPlayer.player_name ?? "";

    /// <summary>The computer plays for him, from the beginning or since he has left.</summary>
    public bool isBot => multiPlayPlayer.IsNotHuman;

    /// <summary>By which the player can follow him, also once he has gone; nobody follows the computer.</summary>
    public string PlayerKey { get; set; } = "";

    /// <summary>The first of his party.</summary>
    public CharacterCard.CharacterCardData? Leader => Members.FirstOrDefault()?.chara;

    /// <summary>The battle has loaded for him.</summary>
    public bool IsReady => _values.Get<bool>(KEY_IS_READY);

    public int maxHp => Math.Max(1, _values.Get(KEY_MAX_HP, _strength.hp));
    public int currentHp => _values.Get(KEY_CURRENT_HP, _strength.hp);
    public int heightMeter => _values.Get<int>(KEY_ORVEL_HEIGHT_MATER);
    public float heightPos => _values.Get<float>(KEY_ORVEL_HEIGHT_POS);
    public int trickPoint => _values.Get<int>(KEY_TRICK_POINT);
    public int trickCount => _values.Get<int>(KEY_TRICK_COUNT);
    public int totalDamage => _values.Get<int>(KEY_TOTAL_DAMAGE);
    public int blockCount => _values.Get<int>(KEY_BLOCK_COUNT);
    public int skillCount => _values.Get<int>(KEY_SKILL_COUNT);

    public static string KeyOf(string figure, int seat) => $"{figure}_{seat}";

    /// <summary>Takes what of the room's changes is about him; false when nothing is.</summary>
    public bool Take(PropertyTable changes)
    {
        var (ending, damage, isMeant) = (KeyOf("", playerNumber), totalDamage, false);
        foreach (var (key, value) in changes)
            if (key.EndsWith(ending, StringComparison.Ordinal))
                (_values[key[..^ending.Length]], isMeant) = (value, true);
        if (changes.ContainsKey(KeyOf(KEY_SKILL_CHARA_ID, playerNumber)) && _values.Get<int>(KEY_SKILL_CHARA_ID) is var user)
            _skills[user] = _skills.GetValueOrDefault(user) + 1;
        (_highest, _hardest) = (Math.Max(_highest, heightMeter), Math.Max(_hardest, totalDamage - damage));
        return isMeant;
    }

    /// <summary>What the server is told about him.</summary>
    public CoopBattleInGameLog CreateCoopBattleInGameLog()
    {
        var told = PeerMessage.Read<CoopBattleInGameLog>(_values.Get<byte[]>(KEY_HISTORY));
        return new CoopBattleInGameLog(
            MultiPlayPlayer.ToInGameLogPlayer(multiPlayPlayer),
            told?.achieved_quest_mission_master_ids ?? [],
            (told?.in_game_log ?? new InGameLog()) with
            {
                use_skills = [.. told?.in_game_log.use_skills ?? [], .. _skills.Select(static x => new InGameLogUseSkills(x.Key, x.Value))],
                max_height = Math.Max(_highest, told?.in_game_log.max_height ?? 0),
                max_damage = Math.Max(_hardest, told?.in_game_log.max_damage ?? 0),
                total_damage = totalDamage,
                max_trick = trickPoint,
                trick_count = trickCount,
                max_block = blockCount,
                total_power = _strength.totalPower,
                max_hp = maxHp,
            },
            told?.coop_battle_fever_gauge_condition_master_ids ?? []);
    }
}
