/*
 * Holds the values of one turn record, without logic of its own. AddSavePositionLog fills it from
 * the running battle and appends it to the log. The dictionaries start empty, so a record can be
 * filled entry by entry.
 */
using System.Numerics;

namespace Orvel.InGame;

public sealed partial class OrvelObjectLogManager
{
    /// <summary>The field at one moment.</summary>
    public sealed class LogDataOneTurn
    {
        public int turnCount { get; set; }
        /// <summary>
        /// Keys are running numbers from 0 in the order of logging, not the ids of the objects.
        /// </summary>
        public Dictionary<int, OrvelObjectLogData> orvelObjectLogDataList { get; set; } = [];
        public Vector2 cameraPosition { get; set; }
        public float MainCameraSizeUp_CompareButtom { get; set; }
        public float MainCameraSizeUp_CompareTop { get; set; }
        public float cameraSize { get; set; }
        public Vector2 fallPosition { get; set; }
        public int goalRizeCount { get; set; }
        public int attackLineRizeCount { get; set; }
        /// <summary>
        /// Holds clones, under running numbers.
        /// </summary>
        public Dictionary<int, FieldStatusManager.FieldStatus> FieldStatusList { get; set; } = [];
        public int partyHP { get; set; }

        /// <summary>By place in the party.</summary>
        public Dictionary<int, PartyLogData> partyLogDataList { get; set; } = [];
        /// <summary>
        /// Keyed by running number, unlike the party's list, which uses manageNum.
        /// </summary>
        public Dictionary<int, EnemyLogData> enemyLogDataList { get; set; } = [];

        /// <summary>The first wave is 0.</summary>
        public int WaveCount { get; set; }
        public float TurnTime { get; set; }

        /// <summary>
        /// Not set with the other values: the record is handed to ShareSetTrickPointToLog before it
        /// is stored.
        /// </summary>
        public int trickPlayActor { get; set; }
        public int TotalHeightMax { get; set; }
        public int BlockNumMax { get; set; }
        public int trickPlayComboCount { get; set; }
        public Dictionary<int, int> trickPlayPointTotalList { get; set; } = [];

        /// <summary>Set by the online sync: the player was away.</summary>
        public bool isAway { get; set; }
    }
}
