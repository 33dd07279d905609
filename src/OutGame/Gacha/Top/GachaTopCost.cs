/*
 * Chooses the one balance that matters for the draws of a gacha, trying paid orbs first, then
 * tickets, then all orbs, and shows it with a fitting title and icon.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What the player has to pay for a draw with.</summary>
public sealed class GachaTopCost : Component
{
    private const int MostOrbs = 9_999_999, MostTickets = 999_999;

    private Label gachaTitleText = null!;
    private Image gachaCostIcon = null!;
    private Label gachaCostHaveText = null!;
    private Sprite _orb = null!, _ticket = null!, _rareTicket = null!;

    public void Show(GachaDraw[] draws)
    {
        // A paid-only draw counts while its Remaining is not 0, which includes -1 for no limit.
        // Once it is used up, the tickets or the whole stock of orbs are shown instead.
        if (Array.Find(draws, static draw => draw.IsPaidOnly && draw.Remaining != 0) is { } paid)
            Show("有償オーブ所持数", _orb, paid.Held, MostOrbs);
        else if (Array.Find(draws, static draw => draw.UsesTickets || draw.IsTicketOnly) is { } ticket)
            Show("利用可能チケット合計", ticket.Gacha.gacha_ui_type == gachamaster_gacha_ui_type_DEF.SINGLE_FIXED_RARITY ? _rareTicket : _ticket, ticket.Held, MostTickets);
        else
            Show("オーブ所持数", _orb, PlayerDataStore.DataStore.AllOrbCount, MostOrbs);
    }

    private void Show(string title, Sprite icon, int held, int most)
    {
        (gachaTitleText.Text, gachaCostIcon.Sprite) = (title, icon);
        gachaCostHaveText.Text = DefineTexts.CappedCount(held, most);
    }
}
