using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>
/// Shows an <see cref="ItemIconData"/>. Each part may be missing; a prefab has those that its icon needs. While the sprites of a
/// record load, the icon takes no taps; another record that comes meanwhile takes over.
/// </summary>
public partial class ItemIcon : Component, IInvokeCancel_Scrollment
{
    private const string PREFIX = "x ";

    protected Image? itemImage;
    protected Image? itemBackImage;
    protected SceneObject? itemEmptyObj;
    protected SceneObject[] itemEmptyTurnOffObjs = [];
    protected SceneObject[] rarityImages = [];
    protected Label? itemLevelText;
    protected Label? itemNumText;
    protected ItemCustomRankDisplay? itemCustomRank;
    protected SceneObject? itemCustomRankUp;
    protected SceneObject? iconForPossibleToRankUp;
    protected SceneObject? itemSelectingIcon;
    protected SceneObject? itemUsingIcon;
    protected SceneObject? itemEquippingIcon;
    protected SceneObject? itemRarityFrame;
    protected ExtendsButton? buttonInput;
    protected SceneObject? m_equipStatusParent;
    protected Label? m_equipStatusText;
    protected EquipStatusViewMode m_equipStatusViewMode;

    private int _binds;

    /// <summary>The record that is shown.</summary>
    public ItemIconData? DATA { get; private set; }

    /// <summary>Its sprites are still on their way.</summary>
    public bool isLock { get; private set; }

    /// <summary>Called when the record is to be seen.</summary>
    public Action? LoadedCallBack { get; set; }

    public bool OnClick_Active { get; set; } = true;

    public bool OnLongTap_Active { get; set; } = true;

    /// <summary>Without this and the other one the icon is only a picture: it neither sounds nor keeps taps from what it lies on.</summary>
    public Action<ItemIcon>? onClick_callback
    {
        get;
        set
        {
            field = value;
            HearTaps();
        }
    }

    public Action<ItemIcon>? onLongTap_callback
    {
        get;
        set
        {
            field = value;
            HearTaps();
        }
    }

    /// <summary>The most that the quantity of a record shows.</summary>
    public static int GetItemIconDispMax(ItemIconData? record) => record?.itemType switch
    {
        null => 0,
        ItemIconType.Stack or ItemIconType.CharacterSoul => OutGameUserData.Instance.GetMaxDispNum(record.masterID),
        _ => OutGameUserData.Instance.GetMaxDispNumFromItemType(0),
    };

    /// <summary>Shows a record, or nothing.</summary>
    /// <param name="_turnOffRarity">Hides rank and frame of a piece of equipment.</param>
    /// <param name="_forceTurnOnRarity">Shows them; with neither they stay as they are.</param>
    /// <param name="keepDisplaying">Leaves the old picture until the new one has come.</param>
    public void SetData(ItemIconData? record, bool _turnOffRarity = false, bool _forceTurnOnRarity = false, Action? loadedCallBack = null, bool keepDisplaying = false)
    {
        LoadedCallBack = loadedCallBack;
        Draw(record, _turnOffRarity, _forceTurnOnRarity, keepDisplaying).Forget(this);
    }

    /// <summary>The same; ends when the record is to be seen, with false when it is not.</summary>
    public Task<bool> SetDataLoading(ItemIconData? record, bool _turnOffRarity = false, bool _forceTurnOnRarity = false) =>
        Draw(record, _turnOffRarity, _forceTurnOnRarity, keepDisplaying: false);

    /// <summary>Shows the quantity as that of a reward.</summary>
    public void SetItemData(ItemIconData record)
    {
        ShowBox(itemLevelText, false);
        ShowRarity(0);
        if (record.itemType == ItemIconType.Equip)
            ShowQuantity($"{PREFIX}{record.itemnum:#,0}", isOverflown: false);
        else
            ShowQuantity(record.itemnum, record, PREFIX);
    }

    public void SetStackItemNum(int count)
    {
        var most = GetItemIconDispMax(DATA);
        ShowQuantity($"{Math.Min(count, most):#,0}", count > most);
    }

    /// <summary>Shows the rank of a piece of equipment, or one of its figures.</summary>
    public void SetStatusView(EquipStatusViewMode mode)
    {
        m_equipStatusViewMode = mode;
        if (mode == EquipStatusViewMode.Freedom_Inspector || DATA == null)
            return;
        if (DATA.itemType != ItemIconType.Equip)
            Log.Error("装備ではないですが指示通り描画します。");
        itemCustomRank?.Object.IsOn = mode == EquipStatusViewMode.Rank;
        m_equipStatusParent?.IsOn = mode != EquipStatusViewMode.Rank;
        m_equipStatusText?.Text = $"+{mode switch
        {
            EquipStatusViewMode.HP => DATA.hp,
            EquipStatusViewMode.ATK => DATA.atk,
            EquipStatusViewMode.TA => DATA.ta,
            _ => 0,
        }:N0}";
    }

    public void SetEquipStatus(EquipStatus status)
    {
        itemEquippingIcon?.IsOn = DATA != null && status == EquipStatus.Equipped;
        itemUsingIcon?.IsOn = DATA != null && status == EquipStatus.Using;
        DATA?.equipStatus = status;
    }

    public void SetSelectingFrame(bool isOn) => itemSelectingIcon?.IsOn = isOn;

    public void SetCustomRankUpFrame(bool isOn) => itemCustomRankUp?.IsOn = isOn;

    public void SetIconActiveForPossibleToRankUp(bool isOn) => iconForPossibleToRankUp?.IsOn = isOn;

    public virtual void SetEmpty()
    {
        _binds++;
        (LoadedCallBack, DATA, isLock) = (null, null, false);
        DisplayItemEmpty(true);
        itemCustomRank?.Hide();
        ShowBox(itemNumText, false);
        ShowRarity(0);
        m_equipStatusParent?.IsOn = false;
    }

    public void DisplayItemEmpty(bool isEmpty)
    {
        itemEmptyObj?.IsOn = isEmpty;
        emptyEquipCategryIcon?.Object.IsOn = isEmpty && currentViewType > 0;
        itemImage?.IsOn = !isEmpty;
        itemBackImage?.IsOn = !isEmpty;
        foreach (var x in itemEmptyTurnOffObjs)
            x.IsOn = !isEmpty;
    }

    public void OnClickItem()
    {
        if (!isLock && OnClick_Active)
            onClick_callback?.Invoke(this);
    }

    /// <summary>Means the same as a tap where nothing else is meant.</summary>
    public void OnLongTap()
    {
        if (onLongTap_callback == null)
            OnClickItem();
        else if (!isLock && OnLongTap_Active && itemEmptyObj is not { IsOn: true })
            onLongTap_callback(this);
    }

    public void CancelInvoke_Scrolled() => buttonInput?.CancelInvoke_Scrolled();

    protected override void OnCreated() => HearTaps();

    /// <summary>Shows the frame that the record brings along, if it does.</summary>
    protected virtual bool TrySetLoadedRarityFrame(ItemIconData record)
    {
        if (record.itemRarityFrameTexture == null)
            return false;
        itemBackImage?.Sprite = record.itemRarityFrameTexture;
        return true;
    }

    /// <summary>Fetches the frame and puts it into the record.</summary>
    protected virtual async Task LoadRarityFrame(ItemIconData record) =>
        record.itemRarityFrameTexture = await LoadSprite(FrameSource(record.itemRarity), record.masterID);

    private void HearTaps() => buttonInput?.IsOn = onClick_callback != null || onLongTap_callback != null;
}
