using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.Game;

public static partial class SettingParameter
{
    /// <summary>Holds for the whole run: whoever opens a battle writes what belongs to it, and the rest stays as it was.</summary>
    public static partial class FromOutGameParamator
    {
        public static int questID { get; set; } = 11000010;

        /// <summary>A campaign applies to the quest.</summary>
        public static bool enableCampaign { get; set; }

        /// <summary>The event that the battle collects points for.</summary>
        public static int? totalPointEventID { get; set; }

        /// <summary>The battle's number on the server.</summary>
        public static long logID { get; set; }

        public static GetQuestLogResult? getQuestLogResult { get; set; }

        /// <summary>What the player's relics add to the party.</summary>
        public static CrystalBuffModel[]? crystalBuffs { get; set; }

        public static bool isFirstCleared { get; set; }

        /// <summary>What became of items that ran out of time during the battle.</summary>
        public static List<Conversion_ForItem> conversionItem { get; set; } = [];

        public static int questSelectFormationNo { get; set; }

        public static int questSelectQuestID { get; set; }

        public static int questSelectQuestDifficulty { get; set; }

        /// <summary>Whose character supports the party; none without support.</summary>
        public static string? questSelectSupportUserKey { get; set; }

        /// <summary>The characters on the six places of the party.</summary>
        public static int[] formationIDs { get; } = [10100200, 10400100, 10300100, 10200100, 10600100, 10500200];

        /// <summary>The battle begins in automatic mode.</summary>
        public static bool isAutoModeInitSetting { get; set; }
    }
}
