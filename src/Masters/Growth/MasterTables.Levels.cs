using System.Runtime.CompilerServices;

namespace Orvel.Masters;

public partial class MasterTables
{
    public int GetMaxCharaLevel() => MaxLevel<_SD_ExpCharacterMaster>();

    public bool IsCharaMaxLevel(int lv) => lv >= GetMaxCharaLevel();

    /// <summary>The total experience at which a character reaches a level.</summary>
    public int GetThisLvUpExp_ByLv_ForChara(int lv) => ExpOfLevel<_SD_ExpCharacterMaster>(lv, "CharaLv");

    public int GetNextLvUpExp_ForChara(int lv) => GetThisLvUpExp_ByLv_ForChara(lv + 1);

    public int GetCharaLevelFromExp(int exp) => LevelOfExp<_SD_ExpCharacterMaster>(exp);

    public int GetMaxPlayerLevel() => MaxLevel<_SD_ExpPlayerMaster>();

    public int GetThisLvUpExp_ByLv_ForPlayer(int lv) => ExpOfLevel<_SD_ExpPlayerMaster>(lv, "PlayerLv");

    public int GetNextLvUpExp_ForPlayer(int lv) => GetThisLvUpExp_ByLv_ForPlayer(lv + 1);

    public int GetPlayerLevelFromExp(int exp) => LevelOfExp<_SD_ExpPlayerMaster>(exp);

    /// <summary>A character's experience after a gain; it stops at the threshold of the level cap.</summary>
    public int AddCharaExp(_SD_CharaMaster chara, int limitStep, int exp, long gained)
    {
        var cap = GetThisLvUpExp_ByLv_ForChara(GetCharaLimitLevel(chara.chara_limit_level_group_id, limitStep));
        return (int)Math.Max(exp, Math.Min(exp + gained, cap));
    }

    /// <summary>The souls that raising a character from a rarity to the next costs.</summary>
    public int GetAwakenCost(int rarity) => GetCharaAwakenData(rarity + 1)?.level_up_soul_cost ?? 0;

    /// <summary>The souls that a character can still use on its way to the highest rarity.</summary>
    public int GetSoulsToHighestRarity(int rarity)
    {
        var souls = 0;
        for (; rarity < Limits.Rarity; rarity++)
            souls += GetAwakenCost(rarity);
        return souls;
    }

    private int MaxLevel<T>() where T : class, IExpLevel
    {
        var highest = 0;
        foreach (var level in Table<T>().Rows)
            highest = Math.Max(highest, level.Level);
        return highest;
    }

    private int LevelOfExp<T>(int exp) where T : class, IExpLevel
    {
        var reached = 1;
        foreach (var level in Table<T>().Rows)
        {
            if (level.Exp <= Math.Max(exp, 0))
                reached = Math.Max(reached, level.Level);
        }

        return reached;
    }

    /// <summary>The threshold of a level; one missing in the table is reported and takes that of the level below.</summary>
    private int ExpOfLevel<T>(int lv, string kind, [CallerMemberName] string lookup = "") where T : class, IExpLevel
    {
        var levels = Table<T>();
        var inTable = Math.Max(1, Math.Min(lv, MaxLevel<T>()));
        if (levels.Find(inTable) is { } level)
            return level.Exp;

        ReportMiss($"Error {kind}({lookup}) lv: {lv} is Data NotFound");
        return levels.Where(row => row.Level < inTable).MaxBy(row => row.Level)?.Exp ?? 0;
    }
}
