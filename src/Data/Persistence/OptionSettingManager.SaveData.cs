/*
 * Holds the options that OptionSettingManager stores through MessagePack; the initial values serve
 * until a stored file has been read. The key numbers are positions in the stored array, so each
 * must keep its number and type, or files already written are misread.
 */
using MessagePack;

namespace Orvel.Game;

public sealed partial class OptionSettingManager
{
    /// <summary>The player's options.</summary>
    [MessagePackObject]
    public sealed class SaveData : SaveDataBase
    {
        [Key(0)]
        public float bgmVolume { get; set; } = 1;

        [Key(1)]
        public bool isBgmUnmute { get; set; } = true;

        [Key(2)]
        public float seVolume { get; set; } = 1;

        [Key(3)]
        public bool isSeUnmute { get; set; } = true;

        [Key(4)]
        public float voiceVolume { get; set; } = 1;

        [Key(5)]
        public bool isVoiceUnmute { get; set; } = true;

        /// <summary>
        /// Stored as its number, so the enum's values must stay as they are.
        /// </summary>
        [Key(6)]
        public ImageQuality imageQuality { get; set; } = ImageQuality.Middle;

        [Key(7)]
        public bool receiveNotificationFromApp { get; set; } = true;

        [Key(8)]
        public bool receiveNotificationOfFullStaminaRecovery { get; set; } = true;

        [Key(9)]
        public bool enableVibrationForNotification { get; set; } = true;

        [Key(10)]
        public bool enableVibrationForMyTurnInMulti { get; set; } = true;

        /// <summary>0 to 10.</summary>
        [Key(11)]
        public int flickDistanceLevel { get; set; } = 2;
    }
}
