using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

public static class RecoveryStamina_OtherData
{
    /// <param name="isAfter">What is to come may be more than the maximum, and then has a colour of its own.</param>
    public static void SetStamina(Label text, int stamina, int maximum, bool isAfter)
    {
        text.Text = $"{stamina:N0}/{maximum:N0}";
        if (isAfter)
            text.Color = (stamina > maximum ? DefineFontColor.ORVEL_OVERFLOW_STAMINA : DefineFontColor.ORVEL_WHITE).Color;
    }
}
