/*
 * Makes a blank status from a mission's master: its ID, then four zeros.
 */
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game;

public static class PlayerMissionStatusExtensions
{
    extension(PlayerMissionStatus)
    {
        /// <summary>A mission that has not begun.</summary>
        public static PlayerMissionStatus CreateFromMaster(_SD_MissionMaster masterData)
        {
            // A null master throws here, before its ID is read.
            ArgumentNullException.ThrowIfNull(masterData);
            return new PlayerMissionStatus(masterData.ID, 0, 0, 0, 0);
        }
    }
}
