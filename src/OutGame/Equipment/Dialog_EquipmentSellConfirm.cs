/*
 * Asks once more before a sale and carries it out. SetData lists the pieces, adds up their value
 * and shows a caution if Cautions finds a reason; OnClickExect then sends the request, sets IsSold
 * and closes. The static Sell and Cautions also serve OutGame_EquipmentSell, which passes over
 * this dialog when a batch needs no caution.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>The chosen pieces once more, with a warning of those that the player may miss, before they are sold.</summary>
[Screen(DefineOutGameUI.DIALOG_EQUIPMENT_SELL_CONFIRM)]
public sealed class Dialog_EquipmentSellConfirm : Dialogbase, ICountApprover
{
    /// <summary>
    /// The 4 in the first caution is written out in its text and must change together with
    /// RareFrom; RaisedFrom is inserted into its own.
    /// </summary>
    private const int VIEW_MAX = 999_999_999, RareFrom = 4, RaisedFrom = 2;

    private ItemListScrollView scrollView = null!;
    private Label earnEnergyNumText = null!;
    private Label cautionText = null!;
    private SceneObject _caution = null!;
    private SceneObject _window = null!;
    private float _cautionHeight = 186;

    private IReadOnlyList<ItemIconData> _itemList = [];

    public int RunCount { get; set; }

    public bool IsSold { get; private set; }

    public void SetData(IReadOnlyList<ItemIconData> pieces)
    {
        _itemList = pieces;
        scrollView.Init(ItemDetail.Open, ItemDetail.Open);
        // The empty set counts no piece as worn, so the order is by kind alone.
        scrollView.SetData(OutGame_EquipmentSell.InSaleOrder(pieces, new HashSet<long>())).Forget(this);
        var value = pieces.Sum(static x => (long)x.CellCost);
        earnEnergyNumText.Text = $"{Math.Min(value, VIEW_MAX):N0}";
        earnEnergyNumText.Color = (value > VIEW_MAX ? DefineFontColor.ORVEL_OVERFLOW : DefineFontColor.ORVEL_WHITE).Color;
        var cautions = Cautions(pieces).ToArray();
        _caution.IsOn = cautions.Length > 0;
        // The height is taken off the current size, so SetData counts on running once for each
        // opened dialog.
        if (cautions.Length == 0)
            _window.Rectangle!.Size -= new Vector2(0, _cautionHeight);
        cautionText.Text = $"売却対象に下記装備が含まれています。\n{string.Join('、', cautions)}\nご注意ください。";
    }

    public override void BackKey()
    {
        if (this.IsApproval())
            Hide();
    }

    public void OnClickExect() => this.RunAlone(Sell);

    /// <returns>Whether the server has taken them.</returns>
    public static async Task<bool> Sell(IReadOnlyList<ItemIconData> pieces) => !(await Endpoints.SellEquipmentApi.SendAsync(
        new SellEquipmentRequest([.. pieces.Select(static x => x.userItemID)]), null, ApiRequestHandling.ASKED)).IsError;

    /// <summary>What the player may miss.</summary>
    public static IEnumerable<string> Cautions(IReadOnlyList<ItemIconData> pieces)
    {
        if (pieces.Any(static x => x.itemRarity >= RareFrom))
            yield return "”★4以上の装備”";
        if (pieces.Any(static x => x.itemlevel >= RaisedFrom))
            yield return $"”{DefineTexts.GetEquipRankUnit()}{RaisedFrom}以上の装備”";
    }

    private async Task Sell()
    {
        // A failed sale closes the dialog too, but with IsSold false, by which the opener knows to
        // keep its selection.
        IsSold = await Sell(_itemList);
        Hide();
    }
}
