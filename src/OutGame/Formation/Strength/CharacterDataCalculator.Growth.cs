/*
 * Computes evolution, skill, abilities and strength of a character from its master, level, rarity
 * and open board pieces. SetSkillBoardStatus runs first: it adds up the open pieces and stores the
 * evolution count and SkillStatus. SetLevel then works out PlaneStatus from level and rarity and
 * adds SkillStatus to get Status. Whoever changes the board must therefore call SetLevel again, or
 * Status keeps the old sum.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>What level, rarity and skill board make of a character.</summary>
public static partial class CharacterDataCalculator
{
    private const int AbilitySlots = 4;

    /// <summary>After <see cref="SetSkillBoardStatus"/>, which knows whether the character has evolved.</summary>
    /// <param name="rarity">Comes back as one that exists.</param>
    public static void SetLevel(CharacterCardData data, _SD_CharaMaster master, int level, ref int rarity)
    {
        // TryClamp answers true when it had to correct the value. A wrong rarity is reported, and
        // the calculation goes on with the nearest valid one.
        if (MathfOrvel.TryClamp(rarity, 1, MAX_RARITY, out var existing))
            Log.Error($"レアリティが正しくない可能性があります。[{master.name} rarity is {rarity}] \n{data}");
        rarity = existing;
        (data.level, data.rarity) = (level, rarity);

        var (min, max) = (StatusOf(master.hp_min, master.attack_power_min, master.trick_attack_min), StatusOf(master.hp_max, master.attack_power_max, master.trick_attack_max));
        // A straight line from level 1 to level 100, rounded down. With 100 as lowest and 200 as
        // highest value, level 50 gives 49 / 99 * 100 + 100 = 149. Levels above 100 follow the
        // same line: level 120 gives 220.
        data.PlaneStatus = Status.Math(min, max, (low, high) => (int)MathF.Floor((level - 1) / 99f * (high - low) + low));
        // Evolution adds the same amount at every level, the gap between the evolved and the
        // ordinary highest value. With 200 and 260 that is 60, so 149 becomes 209.
        if (data.IsEvoluted)
            data.PlaneStatus += StatusOf(master.hp_evo, master.attack_power_evo, master.trick_attack_evo) - max;
        data.Status = data.PlaneStatus + data.SkillStatus;

        // Rarity 1 reads the first entry of each list. It uses existing because a local function
        // cannot capture the ref parameter.
        Status StatusOf(int[]? hp, int[]? atk, int[]? ta) => MasterValues.StatusAt(existing - 1, hp, atk, ta, master.name);
    }

    /// <summary>What the open pieces grant: evolution, skill level, abilities and strength.</summary>
    /// <param name="skillBoardStatus">By position; none for a board without an open piece.</param>
    public static void SetSkillBoardStatus(CharacterCardData data, Dictionary<int, bool>? skillBoardStatus)
    {
        var master = data.MasterData;
        // The skill starts at level 1, so a board without an open piece still yields the first
        // skill.
        var (status, evolutions, skillLevel) = (Status.Zero, 0, 1);
        Span<int> abilityLevels = stackalloc int[AbilitySlots];
        foreach (var piece in MasterDataStore.Instance.GetSkillBoardPieces(master.skill_board_id))
        {
            // A missing board, a missing piece and a piece marked false all count as closed.
            if (skillBoardStatus?.GetValueOrDefault(piece.piece_id) != true)
                continue;
            switch (piece.open_powertype)
            {
                case skillboardmaster_powertype_DEF.EVOLUTION: evolutions++; break;
                case skillboardmaster_powertype_DEF.SKILL_LVUP: skillLevel++; break;
                case skillboardmaster_powertype_DEF.HP_ADD: status.hp += piece.power_value; break;
                case skillboardmaster_powertype_DEF.ATK_ADD: status.atk += piece.power_value; break;
                case skillboardmaster_powertype_DEF.TA_ADD: status.ta += piece.power_value; break;
                case >= skillboardmaster_powertype_DEF.ABILITY1_OPEN and <= skillboardmaster_powertype_DEF.ABILITY4_OPEN and var type:
                    ref var opened = ref abilityLevels[type - skillboardmaster_powertype_DEF.ABILITY1_OPEN];
                    // Keeps a 2 that a level-up piece has already set, so the order of the pieces
                    // does not matter.
                    opened = Math.Max(opened, 1);
                    break;
                case >= skillboardmaster_powertype_DEF.ABILITY1_LVUP and <= skillboardmaster_powertype_DEF.ABILITY4_LVUP and var type:
                    abilityLevels[type - skillboardmaster_powertype_DEF.ABILITY1_LVUP] = 2;
                    break;
            }
        }

        data.skillBoardStatus = skillBoardStatus;
        (data.SkillStatus, data.evolutionCount) = (status, evolutions);
        data.skillId = GetSkillId(master, skillLevel);
        SetAbilities(data, master, abilityLevels);
    }

    private static int GetSkillId(_SD_CharaMaster master, int skillLevel)
    {
        // Level 1 is index 0. A level beyond the list is reported and gets the last skill.
        if (MathfOrvel.TryClampIndex_GetValue(master.action_id, skillLevel - 1, out var skill))
            Log.Error($"{master.name} Skill Array is Missing");
        return skill;
    }

    /// <param name="levels">By slot; 0 for a closed one.</param>
    private static void SetAbilities(CharacterCardData data, _SD_CharaMaster master, ReadOnlySpan<int> levels)
    {
        var (abilities, locks) = (new int[AbilitySlots], new int[AbilitySlots]);
        for (var slot = 0; slot < AbilitySlots; slot++)
        {
            var isOpen = levels[slot] > 0;
            // A closed slot still shows the ability of the first level; level 2 reads index 1. The
            // master needs an entry for every slot.
            abilities[slot] = master.abilitylist[slot].ability[isOpen ? levels[slot] - 1 : 0].id;
            locks[slot] = isOpen ? CharacterCardData.AbilityOpen : master.abilitylist_lock[slot];
        }
        (data.abilitylist, data.abilityLock) = (abilities, locks);
    }
}
