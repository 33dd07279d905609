using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

public static partial class SettingParameter
{
    /// <summary>The settings of one battle.</summary>
    public sealed partial record FromOutGameParamator
    {
        public int questID { get; init; } = 11000010;

        /// <summary>A campaign applies to the quest.</summary>
        public bool enableCampaign { get; init; }

        /// <summary>The event that the battle collects points for.</summary>
        public int? totalPointEventID { get; init; }

        /// <summary>The battle's number on the server.</summary>
        public long logID { get; init; }

        /// <summary>The quest as it was begun, with the party that fights in it.</summary>
        public GetQuestLogResult? getQuestLogResult { get; init; }

        /// <summary>What the player's relics add to the party.</summary>
        public CrystalBuffModel[]? crystalBuffs { get; init; }

        /// <summary>The quest was won for the first time, in this battle or in one before that was played once more.</summary>
        public bool isFirstCleared { get; init; }

        /// <summary>What became of items that ran out of time during these battles.</summary>
        public IReadOnlyList<Conversion_ForItem> conversionItem { get; init; } = [];

        public int questSelectFormationNo { get; init; }

        public int questSelectQuestID { get; init; }

        public int questSelectQuestDifficulty { get; init; }

        /// <summary>Whose character supports the party; none without support.</summary>
        public string? questSelectSupportUserKey { get; init; }

        /// <summary>The characters on the six places of the party.</summary>
        public IReadOnlyList<int> formationIDs { get; init; } = [10100200, 10400100, 10300100, 10200100, 10600100, 10500200];

        /// <summary>The battle begins in automatic mode.</summary>
        public bool isAutoModeInitSetting { get; init; }

        /// <summary>With a quest as the server has noted it. The party is as strong as its player's relics make it.</summary>
        public FromOutGameParamator WithQuest(GetQuestLogResult log) => this with
        {
            getQuestLogResult = log,
            crystalBuffs = CrystalBuffModel.CreateModels(PlayerDataStore.DataStore.PlayerCrystals.Values),
        };
    }
}
