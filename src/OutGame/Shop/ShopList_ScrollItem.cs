/*
 * Draws one ShopGoods and decides what a tap on it does. Show derives the markers from the
 * properties of the goods, and OnTap asks Refusal for a reason before it lets the choice through
 * with OnChosen. The detail button goes straight to _looked, so a friend can be viewed even when
 * he cannot be paid for. How often the goods were taken is fixed in the record, while what the
 * player holds is read anew at each look, so new goods must be set after an exchange.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Something that a shop gives, with its price, and whether the player can have it. A long tap tells more.</summary>
public sealed class ShopList_ScrollItem : Row<ShopGoods>
{
    /// <summary>
    /// Bounds both the exchanges left and the souls held, each with its own way of showing more.
    /// </summary>
    private const int MostCounted = 999;

    private Icon_Reward itemIcon = null!;
    private Image ImageWeaponType = null!;
    private SceneObject costShortageFillter = null!;
    private SceneObject onceOnlyImage = null!;
    private SceneObject onceOnlyImageRed = null!;
    private Label limitNumText = null!;
    private SceneObject noHasImageRefs = null!;
    private Label itemNum = null!;
    private SceneObject sellPeriodImage = null!;
    private Label sellPeriodText = null!;
    private Label itemNameText = null!;
    private Icon_Reward costIcon = null!;
    private Label costNumText = null!;
    private SceneObject awakeImageRefs = null!;
    private SceneObject sellEndImage = null!;
    private SceneObject detailButtonRefs = null!;

    private Action<ShopGoods>? _looked;

    /// <param name="looked">The player wants to see a friend closely before he decides.</param>
    public void SetData(ShopGoods goods, Action<ShopGoods>? tapped, Action<ShopGoods>? looked)
    {
        _looked = looked;
        SetData(goods, tapped);
    }

    public void OnClickDetailButton() => _looked?.Invoke(Record);

    public void OnTap()
    {
        // The first match in Refusal wins: goods that are sold out and also too dear are reported
        // as sold out.
        if (Refusal(Record) is { } reason)
            Notice.Show(reason);
        else
            OnChosen();
    }

    public void OnLongTapButton() => ItemDetail.Open(Record.Sold.Category, Record.Sold.MasterID);

    protected override void Show(ShopGoods goods)
    {
        itemIcon.SetData(goods.Sold with { Count = 0 });
        // Anything but equipment passes null, which hides the kind.
        ShowKind(goods.Sold.Category == ITEM_CATEGORY.EQUIPMENT ? MasterDataStore.Instance.GetEquipmentData(goods.Sold.MasterID) : null);
        (itemNameText.Text, itemNum.Text) = (goods.Sold.Name, $"x{goods.Sold.Count:#,0}");
        costIcon.SetData(goods.Payment);
        costNumText.Text = goods.IsAffordable ? $"{goods.Cost:#,0}" : DefineTexts.ToRichTextFormat_FontColor($"{goods.Cost:#,0}", DefineFontColor.ORVEL_RED.Hex);
        costShortageFillter.IsOn = !goods.IsAffordable;

        sellEndImage.IsOn = goods.IsSoldOut;
        noHasImageRefs.IsOn = goods.IsSoulOfStranger;
        awakeImageRefs.IsOn = goods.IsFullyAwake;
        detailButtonRefs.IsOn = goods.Sold.Category == ITEM_CATEGORY.CHARACTER;
        // Limit is tested since 0 means any number. It reads noHasImageRefs, so that must be set
        // first.
        onceOnlyImage.IsOn = goods.Limit > 0 && !goods.IsSoldOut && !noHasImageRefs.IsOn;
        onceOnlyImageRed.IsOn = goods.Limit == 1;
        // A limit of 3 with 1 taken shows 2 left; 999 is still shown as a number, 1000 only as
        // limited.
        limitNumText.Text = goods.Remaining > MostCounted ? "数量限定" : $"残り{goods.Remaining}回";
        sellPeriodText.Text = Badge(goods);
        // An empty badge hides its image, so the text has to be set before this.
        sellPeriodImage.IsOn = sellPeriodText.Text.Length > 0;
    }

    /// <summary>Who can wear a piece goes by its kind.</summary>
    private void ShowKind(_SD_EquipmentMaster? piece)
    {
        // Set in both cases, so that no icon stays behind from equipment shown here earlier.
        ImageWeaponType.Object.IsOn = piece != null;
        if (piece != null)
            ImageWeaponType.ShowSprite(DefinePaths.EQUIP_CATEGORY_ICON_SPRITEATLASPATH,
                DefinePaths.EQUIP_CATEGORY_ICON_SpriteName(piece.equipment_category, piece.equipment_type, isRed: true)).Forget(this);
    }

    /// <summary>Why the player cannot have it.</summary>
    private static string? Refusal(ShopGoods goods) => goods switch
    {
        { IsSoldOut: true } => "もう 売り切れました",
        { IsSoulOfStranger: true } => "仲間になると 交換できます",
        { IsFullyAwake: true } => "もう これ以上 覚醒できません",
        { IsAffordable: false } => goods.Shortage,
        _ => null,
    };

    /// <summary>Souls are gathered: it matters how many there are already. Of other things the player has to know when they end.</summary>
    private static string Badge(ShopGoods goods) => goods switch
    {
        { Sold.Category: ITEM_CATEGORY.SOUL } => $"所持数：{DefineTexts.CappedCount(goods.Held, MostCounted)}",
        { End: { } end } => DefineDateTime.GetLimitString(DefineDateTime.AddUnixTime_Seconds(end)),
        _ => "",
    };
}
