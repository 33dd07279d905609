using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>
/// Shows a character. Each part may be missing; a prefab has those that its card needs. A record that comes while another one is
/// still loading takes over.
/// </summary>
public partial class CharacterCard : Component, IBaseStatus, IInvokeCancel_Scrollment, IHeavyContent<CharacterCard>
{
    protected SceneObject characterSet = null!;
    protected SceneObject emptySet = null!;
    protected Image? backFrame;
    protected AttributeModel<Sprite?> backFrames;
    protected Image? rarityFrame;
    protected Sprite[] rarityFrames = [];
    protected Image? characterImage;
    protected SceneObject? characterSkeletonParent;
    protected Image? typeImage;
    protected SceneObject? levelObj;
    protected Label? levelText;
    protected Label? statusUnitText;
    protected Label? statusValueText;
    protected SceneObject[] rarityImages = [];
    protected ItemIcon[] items = [];
    protected SceneObject? characterLvMax;
    protected SceneObject? characterAwakeningLimit;
    protected SceneObject? characterMasterSkill;
    protected SceneObject? characterCanAwakening;
    protected SceneObject? characterEvolution;
    protected EventSpecialPlus? eventSpecial;
    protected Image? m_attributeWeak;
    protected Image? m_attributeStrong;
    protected ExtendsButton? button;

    private int _binds;
    private int _panelGraphics;
    private bool _isFrozen;

    /// <summary>The record that is shown.</summary>
    public CharacterCardData? DATA { get; private set; }

    public CharaPanelPrefabData? PanelData { get; private set; }

    public int formationNo { get; private set; }

    public int slotNo { get; private set; }

    /// <summary>Something of the record is still loading.</summary>
    public bool IsWaitTarget { get; private set; }

    public int Order => slotNo;

    /// <summary>Figures are heavy to build: where many come that nobody sees yet, each waits here for its turn.</summary>
    public HeavyCallQueueByFlame<CharacterCard>? FigureQueue { get; set; }

    public bool OnClick_Active { get; set; } = true;

    public bool OnLongTap_Active { get; set; } = true;

    /// <inheritdoc cref="ItemIcon.onClick_callback"/>
    public Action<CharacterCard>? onClick_callback
    {
        get;
        set
        {
            field = value;
            HearTaps();
        }
    }

    public Action<CharacterCard>? onLongTap_callback
    {
        get;
        set
        {
            field = value;
            HearTaps();
        }
    }

    public Action<CharacterCard, ItemIcon>? itemIconTap_callback
    {
        set => Array.ForEach(items, icon => icon.onClick_callback = x => value?.Invoke(this, x));
    }

    public Action<CharacterCard, ItemIcon>? itemIconLongTap_callback
    {
        set => Array.ForEach(items, icon => icon.onLongTap_callback = x => value?.Invoke(this, x));
    }

    public ItemIcon[] ITEMS => items;

    public EquipCategoryModel<ItemIcon?> EquipIcons =>
        new() { weapons = items.ElementAtOrDefault(0), armors = items.ElementAtOrDefault(1), accessories = items.ElementAtOrDefault(2) };

    public EventSpecialPlus? SpecialPlus => eventSpecial;

    /// <summary>With what the character wears.</summary>
    public Status Status => (DATA?.Status ?? Status.Zero) + items.Select(icon => icon.DATA).GetSum();

    /// <summary>Shows a record, or an empty place.</summary>
    /// <param name="isAutoRemoveEquipment">Takes off what the character cannot wear.</param>
    /// <param name="isSupport">Somebody else's character; half of its bonus counts.</param>
    /// <param name="event_Bonus">In per cent; none for 0.</param>
    /// <param name="isEffecting">Whether the bonus counts.</param>
    /// <param name="loadedCallBack">Called when the record is to be seen, unless another one has come first.</param>
    public void SetData(
        CharacterCardData? data, int formationNo = 0, int formationSlotNo = 0, bool isAutoRemoveEquipment = false,
        bool isSupport = false, int event_Bonus = 0, bool isEffecting = false, Action? loadedCallBack = null)
    {
        (this.formationNo, slotNo) = (formationNo, formationSlotNo);
        if (data == null)
        {
            SetEmpty();
            loadedCallBack?.Invoke();
            return;
        }
        DATA = data;
        SetViewEventBonus(event_Bonus, isEffecting, isSupport);
        if (isAutoRemoveEquipment)
            TryReMoveNotMatchEquip();
        Load(data, loadedCallBack).Forget(this);
    }

    public virtual void SetEmpty()
    {
        _binds++;
        (DATA, IsWaitTarget) = (null, false);
        SetPanel(null, 0);
        characterImage?.Sprite = null;
        typeImage?.Sprite = null;
        ShowQuestMarks(default);
        foreach (var icon in items)
            icon.SetEmptyIconOff();
        ViewAllLoad(false);
    }

    /// <summary>Marks what the quest makes of the character and his gear, as far as the card has places for it.</summary>
    public void ShowQuestMarks(FormationSet.QuestDataSet quest)
    {
        quest.bonus.TryGetValue(DATA, out var bonus);
        SetViewEventBonus(bonus, isEffecting: true, isSupport: false);
        var weakness = quest.weakness.GetWeakType(DATA);
        m_attributeStrong?.Object.IsOn = weakness == EnemyWeakness.WeaknessType.Weak;
        m_attributeWeak?.Object.IsOn = weakness == EnemyWeakness.WeaknessType.Strong;
        foreach (var icon in items.OfType<R_FormationEquipIcon>())
            icon.SetWeaknessEnable(quest.weakness.GetWeakType(icon.DATA));
    }

    public void SetEmptyItems() => Array.ForEach(items, icon => icon.SetEmpty());

    /// <summary>Takes off what the character cannot wear; false when everything fits.</summary>
    public bool TryReMoveNotMatchEquip()
    {
        var unfit = Array.FindAll(items, icon => !CharacterCardData.CanEquiping(DATA, icon.DATA));
        foreach (var icon in unfit)
        {
            Log.Error($"{DATA!.characterName} は {icon.DATA!.itemName} を装備できません。 外します");
            icon.SetEmpty();
        }
        return unfit.Length > 0;
    }

    public void OnClick()
    {
        if (OnClick_Active)
            onClick_callback?.Invoke(this);
    }

    /// <inheritdoc cref="ItemIcon.OnLongTap"/>
    public void OnLongTap()
    {
        if (onLongTap_callback == null)
            OnClick();
        else if (OnLongTap_Active)
            onLongTap_callback(this);
    }

    public void CancelInvoke_Scrolled()
    {
        button?.CancelInvoke_Scrolled();
        foreach (var icon in items)
            icon.CancelInvoke_Scrolled();
    }

    public void SetButtonInteractable(bool isInteractable) => button?.IsInteractable = isInteractable;

    /// <summary>Whether the figure stands still, also one that is yet to come.</summary>
    public void SetSkeletonFreeze(bool isFrozen)
    {
        _isFrozen = isFrozen;
        PanelData?.SkeletonData.IsFrozen = isFrozen;
    }

    protected override void OnCreated() => HearTaps();

    /// <summary>Shows the character, or the empty place.</summary>
    protected virtual void ViewAllLoad(bool isLoadedAll) => (characterSet.IsOn, emptySet.IsOn) = (isLoadedAll, !isLoadedAll);

    private void HearTaps() => button?.IsOn = onClick_callback != null || onLongTap_callback != null;

    private async Task Load(CharacterCardData data, Action? loaded)
    {
        var bind = ++_binds;
        Draw(data);
        var loading = Task.WhenAll(data.Load(SpritesNeeded), LoadPanel(data, bind), ItemIcon.SetEmptyIcons(data, EquipIcons));
        IsWaitTarget = !loading.IsCompleted;
        if (IsWaitTarget)
            ViewAllLoad(false);
        try { await loading; }
        catch (Exception error) { Errors.Report(ToString(), error); }
        if (bind != _binds || !this.IsAlive())
            return;
        IsWaitTarget = false;
        characterImage?.Sprite = data.characterTexture;
        typeImage?.Sprite = data.attributeTexture;
        ViewAllLoad(true);
        loaded?.Invoke();
    }

    private CharacterCardData.ResorceLoadMode SpritesNeeded =>
        (characterImage == null ? 0 : CharacterCardData.ResorceLoadMode.ICON) | (typeImage == null ? 0 : CharacterCardData.ResorceLoadMode.ATTRIBUTE);

    private async Task LoadPanel(CharacterCardData data, int bind)
    {
        if (characterSkeletonParent == null || _panelGraphics == data.graId)
            return;
        var prefab = await CharaPanelPrefabData.GetSkeletonData(data.graId, Object, EndToken);
        if (FigureQueue is { } queue)
        {
            queue.TryInsertRenderTarget(this);
            await Delay.Until(() => bind != _binds || !this.IsAlive() || queue.IsNextRenderTarget(this));
        }
        if (bind != _binds || !this.IsAlive())
            return;
        if (prefab == null)
            Log.Error($"Skeleton データが無いです。 GraID:{data.graId}");
        SetPanel(prefab, data.graId);
    }

    private void SetPanel(Prefab? prefab, int graphics)
    {
        PanelData?.Object.Destroy();
        PanelData = prefab?.Make<CharaPanelPrefabData>(characterSkeletonParent);
        PanelData?.SkeletonData.IsFrozen = _isFrozen;
        _panelGraphics = prefab == null ? 0 : graphics;
    }
}
