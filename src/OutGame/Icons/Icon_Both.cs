/*
 * Puts any of four kinds of master record on one icon and ties a tap and a long tap to it. Each
 * SetData overload first settles the item data, then the category and the handlers through Keep,
 * and only then starts the pictures through the base class, without waiting for them. So a handler
 * can already read Category and GetIconData while the sprites still load.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Game.DefineEtc;
using static Orvel.OutGame.ItemIcon;
using static Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>Any master record that a player can get, with what a tap and a long tap on it do.</summary>
public class Icon_Both : Icon_Base
{
    private ExtendsButton? button;

    private Action<Icon_Both>? _clicked;
    private Action<Icon_Both>? _longTapped;
    private ItemIconData? _data;

    /// <summary>None for characters and titles.</summary>
    public ItemIconData? GetIconData => _data;

    public ITEM_CATEGORY Category { get; private set; }

    public void SetData(_SD_ItemMaster item, Action<Icon_Both>? click = null, Action<Icon_Both>? longTap = null, ILoader? loader = null)
    {
        _data = new ItemIconData();
        _data.SetItemData(item);
        // Souls lie in the same master type as other items; only the item type that SetItemData
        // has just read tells them apart, so it has to run first.
        Keep(_data.itemType == ItemIconType.CharacterSoul ? ITEM_CATEGORY.SOUL : ITEM_CATEGORY.ITEM, click, longTap);
        // The loader hears of the end once frame and picture are through, even if no picture came.
        ShowItem(item, loader?.LoadEndAction).Forget(this);
    }

    public void SetData(_SD_EquipmentMaster piece, Action<Icon_Both>? click = null, Action<Icon_Both>? longTap = null, ILoader? loader = null)
    {
        _data = new ItemIconData();
        _data.SetItemData(piece);
        Keep(ITEM_CATEGORY.EQUIPMENT, click, longTap);
        ShowEquipment(piece, loader?.LoadEndAction).Forget(this);
    }

    public void SetData(_SD_CharaMaster chara, Action<Icon_Both>? click = null, Action<Icon_Both>? longTap = null, ILoader? loader = null)
    {
        // Cleared, or GetIconData would still give the item that the icon showed before.
        _data = null;
        Keep(ITEM_CATEGORY.CHARACTER, click, longTap);
        ShowCharacter(chara, loader?.LoadEndAction).Forget(this);
    }

    public void SetData(_SD_PlayerBadgeMaster title, Action<Icon_Both>? click = null, Action<Icon_Both>? longTap = null, ILoader? loader = null)
    {
        _data = null;
        Keep(ITEM_CATEGORY.TITLE, click, longTap);
        ShowTitle(title, loader?.LoadEndAction).Forget(this);
    }

    public void SetItemData(_SD_ItemMaster item) => SetData(item);

    public void SetEquipmentData(_SD_EquipmentMaster piece) => SetData(piece);

    public void SetMiniCharaData(_SD_CharaMaster chara) => SetData(chara);

    public void SetCharaSoulData(_SD_ItemMaster soul) => SetData(soul);

    public void SetPlayerTitleItemData(_SD_PlayerBadgeMaster title) => SetData(title);

    private void Keep(ITEM_CATEGORY category, Action<Icon_Both>? click, Action<Icon_Both>? longTap)
    {
        (Category, _clicked, _longTapped) = (category, click, longTap);
        // The lambdas read the fields at the moment of the tap. Without a long tap the button gets
        // null instead of a handler that does nothing.
        button?.SetTapEvent(() => _clicked?.Invoke(this), longTap == null ? null : () => _longTapped?.Invoke(this));
    }
}
