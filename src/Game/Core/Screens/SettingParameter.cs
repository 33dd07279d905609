using Orvel.Messages;

namespace Orvel.Game;

public static class SettingParameter
{
    /// <summary>What the screens hand over to the next battle.</summary>
    public static class FromOutGameParamator
    {
        public static int questID { get; set; } = 11000010;
        public static long logID { get; set; }
        public static GetQuestLogResult? getQuestLogResult { get; set; }

        /// <summary>The battle starts in auto mode; it takes the request back itself.</summary>
        public static bool isAutoModeInitSetting { get; set; }
    }
}
