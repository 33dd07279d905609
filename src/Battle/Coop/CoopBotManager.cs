using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;
using Orvel.Rooms;

namespace Orvel.InGame;

/// <summary>
/// Plays for the seats that nobody holds, in the game of the room's master client. Such a player builds no tower: chance decides how it
/// grows, and everybody sees only its height. Whoever takes over goes on from what the room knows.
/// </summary>
public sealed class CoopBotManager(CoopOrvelBattleMain battle)
{
    private const int Whole = 10000, LowestTower = 8;
    private const float PointsForFullTrick = 500;
    private const double AfterSkill = 3, AfterHeight = 1;

    /// <summary>So much faster it plays when all people only watch. A strike takes half a second: each is still to be seen.</summary>
    private const double Haste = 5;

    private readonly HashSet<int> _playing = [];

    private static _SD_CoopBattleBotRoutineMaster? Routine => MasterDataStore.Instance.GetFirstCoopBattleBotRoutine();

    /// <summary>Those who play already go on.</summary>
    public void StartAllBots()
    {
        if (!RoomNetworkManager.Instance.IsMasterClient || Routine is not { } routine)
            return;
        foreach (var bot in battle.PlayerDataList)
            if (bot is { isBot: true, currentHp: > 0 } && _playing.Add(bot.playerNumber))
                PlayToEnd(bot, routine).Forget(battle);
    }

    public void StopAllBots() => _playing.Clear();

    private bool IsActive(CoopPlayerData bot) => _playing.Contains(bot.playerNumber) && !battle.IsDecided && RoomNetworkManager.Instance.IsMasterClient;

    /// <summary>Or until somebody else takes over, who may give the seat back one day.</summary>
    private async Task PlayToEnd(CoopPlayerData bot, _SD_CoopBattleBotRoutineMaster routine)
    {
        try { await Play(bot, routine); }
        finally { _playing.Remove(bot.playerNumber); }
    }

    private async Task Play(CoopPlayerData bot, _SD_CoopBattleBotRoutineMaster routine)
    {
        int[] rhythm = [.. bot.Members.Select(static x => Math.Max(1, (MasterDataStore.Instance.GetCharaSkillData(x.chara?.skillId ?? 0)?.action_usecount ?? 0) / 10))];
        int[] charges = [.. rhythm];
        var untilHurt = Draw(routine.damage_interval_turn_min, routine.damage_interval_turn_max);
        while (bot.currentHp > 0 && await Pause(bot, Draw(routine.turn_interval_min, routine.turn_interval_max)))
        {
            for (var i = 0; i < charges.Length; i++)
            {
                if (--charges[i] > 0)
                    continue;
                charges[i] = rhythm[i];
                Strike(bot, CalcBotSkillAttackDamage(bot, i), bot.Members[i].chara);
                if (!await Pause(bot, AfterSkill))
                    return;
            }
            await Build(bot, routine);
            if (--untilHurt > 0)
                continue;
            untilHurt = Draw(routine.damage_interval_turn_min, routine.damage_interval_turn_max);
            Tell(bot, new() { [CoopPlayerData.KEY_CURRENT_HP] = Math.Max(0, bot.currentHp - battle.CoopTargetEnemy.GetEnemyData.attack_power) });
            if (!await Pause(bot, AfterHeight))
                return;
        }
    }

    /// <summary>A block more, or some that have fallen; a line that was passed strikes.</summary>
    private async Task Build(CoopPlayerData bot, _SD_CoopBattleBotRoutineMaster routine)
    {
        var before = bot.heightMeter;
        var height = before < LowestTower || IsDrawn(routine.increase_height_probability)
            ? before + Draw(routine.increase_height_min, routine.increase_height_max)
            : Math.Max(LowestTower, before - Draw(routine.decrease_height_min, routine.decrease_height_max));
        var figures = new PropertyTable
        {
            [CoopPlayerData.KEY_ORVEL_HEIGHT_MATER] = height,
            [CoopPlayerData.KEY_ORVEL_HEIGHT_POS] = battle.LineManagerObj.GetZeroMeterHeight() + LineManager.GetOneMeter() * height,
        };
        if (height > before)
            figures[CoopPlayerData.KEY_BLOCK_COUNT] = bot.blockCount + 1;
        if (IsDrawn(routine.increase_trick_probability))
        {
            figures[CoopPlayerData.KEY_TRICK_POINT] = bot.trickPoint + Draw(routine.increase_trick_point_min, routine.increase_trick_point_max);
            figures[CoopPlayerData.KEY_TRICK_COUNT] = bot.trickCount + 1;
        }
        Tell(bot, figures);
        var interval = Math.Max(1, battle.modelData.StageData!.attack_line_rize);
        if (await Pause(bot, AfterHeight) && before / interval < height / interval)
            Strike(bot, CalcBotAttackDamage(bot));
    }

    /// <param name="skill">Whose skill it is; none for the blow of all.</param>
    private void Strike(CoopPlayerData bot, int damage, CharacterCard.CharacterCardData? skill = null)
    {
        var figures = new PropertyTable { [CoopPlayerData.KEY_TOTAL_DAMAGE] = bot.totalDamage + damage };
        if (skill != null)
            (figures[CoopPlayerData.KEY_SKILL_COUNT], figures[CoopPlayerData.KEY_SKILL_CHARA_ID]) = (bot.skillCount + 1, skill.masterID);
        Tell(bot, figures);
    }

    private void Tell(CoopPlayerData bot, PropertyTable figures)
    {
        if (IsActive(bot))
            CoopOrvelBattleMain.Share(bot.playerNumber, figures);
    }

    private static int CalcBotAttackDamage(CoopPlayerData bot)
    {
        var strength = bot.Members.GetSum();
        return (int)(bot.trickPoint / PointsForFullTrick * strength.ta + strength.atk);
    }

    private static int CalcBotSkillAttackDamage(CoopPlayerData bot, int member) =>
        (int)((MasterDataStore.Instance.GetCharaSkillData(bot.Members[member].chara?.skillId ?? 0)?.sp_attack ?? 0) / 100f * CalcBotAttackDamage(bot));

    /// <summary>False when there is nothing more to play.</summary>
    private async Task<bool> Pause(CoopPlayerData bot, double seconds)
    {
        var isWatched = !battle.PlayerDataList.Exists(static x => x is { isBot: false, currentHp: > 0 });
        await Delay.Seconds(isWatched ? seconds / Haste : seconds, battle.EndToken);
        return IsActive(bot);
    }

    private static bool IsDrawn(int probability) => RandomSource.Shared.Next(0, Whole) < probability;

    private static int Draw(int least, int below) => least >= below ? least : RandomSource.Shared.Next(least, below);
}
