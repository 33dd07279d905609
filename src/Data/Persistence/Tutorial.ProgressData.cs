/*
 * Holds the step and page that Tutorial saves within its record, both stored under their property
 * names.
 */
using MessagePack;

namespace Orvel.Game;

public sealed partial class Tutorial
{
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed class ProgressData
    {
        public PROGRESS_STEP Step { get; set; } = PROGRESS_STEP.SCENARIO_1ST;

        /// <summary>Within the step.</summary>
        public int Page { get; set; }
    }
}
