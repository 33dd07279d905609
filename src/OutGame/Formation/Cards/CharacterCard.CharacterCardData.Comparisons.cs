/*
 * Compares character records: by master id for sorting, and by their growth to tell whether two
 * agree.
 */
using System.Diagnostics.CodeAnalysis;
using Orvel.Messages;

namespace Orvel.OutGame;

public partial class CharacterCard
{
    public sealed partial class CharacterCardData
    {
        /// <summary>
        /// Falling order swaps the operands: for ids 2 and 5 rising gives a negative result,
        /// falling a positive one.
        /// </summary>
        private static readonly Comparison<CharacterCardData>
            ByRisingMasterID = (x, y) => x.masterID.CompareTo(y.masterID),
            ByFallingMasterID = (x, y) => y.masterID.CompareTo(x.masterID);

        public static Comparison<CharacterCardData> GetMasterIDComparison(bool isUp) => isUp ? ByRisingMasterID : ByFallingMasterID;

        /// <summary>
        /// True for null and for a master id of 0; after false the compiler knows that the record
        /// isn't null.
        /// </summary>
        public static bool IsNullOrEmptyData([NotNullWhen(false)] CharacterCardData? data) => data is not { masterID: not 0 };

        /// <summary>Whether a record still says what the server says.</summary>
        public static bool IsStatusEquals(CharacterCardData data, PlayerCharacter character) =>
            (data.masterID, data.level, data.exp, data.limitBreakCount, data.skillBoardStatus_Str, data.rarity)
            == (character.character_master_id, character.level, character.exp, character.limit_level_step, character.skill_board_status, character.awaken_level);

        /// <summary>
        /// Leaves out limitBreakCount, which the check against the server includes. Null equals
        /// nothing, not even another null.
        /// </summary>
        public static bool IsStatusEquals(CharacterCardData? a, CharacterCardData? b) =>
            a != null && b != null
            && (a.masterID, a.level, a.exp, a.skillBoardStatus_Str, a.rarity) == (b.masterID, b.level, b.exp, b.skillBoardStatus_Str, b.rarity);
    }
}
