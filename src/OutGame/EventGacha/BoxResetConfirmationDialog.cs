using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Asks before the player gives up the rest of a box, and shows what he may hope for, or leaves behind.</summary>
public sealed class BoxResetConfirmationDialog : Dialog_Question
{
    private JackPotUIInfo jackPotInfo = null!;

    public void SetData(_SD_EventBoxGachaLotteryMaster? jackpot)
    {
        if (jackpot != null)
            jackPotInfo.Show(jackpot);
    }
}
