/*
 * Shows the two orb counts of PlayerDataStore when the dialog opens; they are read once in Init
 * and do not follow later changes.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>How many orbs the player has, bought and free ones.</summary>
[Screen(DefineOutGameUI.DIALOG_HAVE_ORB)]
public sealed class Dialog_HaveOrb : Dialog_OneButton
{
    private const int MostShown = 9_999_999;

    private Label text_PaidOrbNum = null!;
    private Label text_FreeOrbNum = null!;

    public override void Init()
    {
        base.Init();
        var player = PlayerDataStore.DataStore;
        (text_PaidOrbNum.Text, text_FreeOrbNum.Text) = (TextOf(player.ChargedOrb), TextOf(player.FreeOrb));
    }

    /// <summary>
    /// Clamped before it is formatted: 12,000,000 orbs read as 9,999,999.
    /// </summary>
    private static string TextOf(int orbs) => $"{Math.Clamp(orbs, 0, MostShown):N0}";
}
