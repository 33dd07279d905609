using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>The strip of the player's parties, with name, number and strength of the one in the middle.</summary>
public sealed partial class FormationSet : Component, IDragSwipeScrollTarget<CharacterCards>
{
    private readonly FlickeringObservable m_flickering = new();

    /// <summary>For the parties beside the one in the middle.</summary>
    private readonly HeavyCallQueueByFlame<CharacterCard> m_figures = new();

    private ExtendsInputFieldOrvel? formationNameField;
    private Label? formationNo, _shownName;
    private Status_AddTotal<Label?> m_totalStatusTexts = new();
    private DragSwipeScroll_Formation m_swipeScroll = null!;
    private DefineEtc.FORMASION_KIND _kind = DefineEtc.FORMASION_KIND.NORMAL;
    private QuestDataSet m_questData;

    /// <summary>All parties, as they are edited, by their number.</summary>
    public FormationSetData[] CurrentViewFormations { get; private set; } = [];

    public Dictionary<long, CharacterCardData> CharaCardsData { get; private set; } = [];

    public Dictionary<long, ItemIconData> EquipCardsData { get; private set; } = [];

    /// <summary>The party in the middle, or on its way there: whoever sets off at once takes it along.</summary>
    public int CurrentSelectFormationIndex { get; private set; }

    public int CurrentCenterFormationNo => CurrentSelectFormationIndex + 1;

    public FormationSetData CurrentViewCenterFormationData
    {
        get => CurrentViewFormations[CurrentSelectFormationIndex];
        set => CurrentViewFormations[CurrentSelectFormationIndex] = value;
    }

    public CharacterCards CurrentCenterViewCharacterCards => m_swipeScroll.GetDragObject(DragmentPosition.Center);

    public CharacterCard[] CurrentCards => CurrentCenterViewCharacterCards.Cards;

    public Action<CharacterCard>? CharacterShortTapCallback { get; set; }

    public Action<CharacterCard>? CharacterLongTapCallback { get; set; }

    public Action<CharacterCard, ItemIcon>? ItemShortTapCallback { get; set; }

    public Action<CharacterCard, ItemIcon>? ItemLongTapCallback { get; set; }

    /// <summary>The player begins to do something.</summary>
    public Action? EventBeginCall { get; set; }

    /// <summary>Another party has come to the middle.</summary>
    public Action<int>? FormationIndexChangeCall { get; set; }

    /// <summary>The cards in the middle show something new.</summary>
    public Action<CharacterCard[]>? CharacterChangedCall { get; set; }

    /// <summary>Whether the screen around lets the player do anything.</summary>
    public Func<bool>? OutEventApproval { get; set; }

    /// <summary>Whether the player can act on the party in the middle.</summary>
    public bool IsEventApproval => CanDragingAndSwiping() && m_swipeScroll is { IsSwiping: false, IsAnimating: false };

    /// <summary>Fetches what the cards show; ends when all their pictures have come.</summary>
    public Task Init(DefineEtc.FORMASION_KIND kind)
    {
        CharaPanelPrefabData.AllControlDestroy = this;
        _kind = kind;
        ResetOfDataStore();
        SetWeaknessView(true);
        return Task.WhenAll(
            CharacterCardData.CharaAseetLoad(CharaCardsData.Values, CharacterCardData.ResorceLoadMode.ALL),
            ItemIconData.AssetLoads(EquipCardsData.Values, ItemIconData.AssetLoadMode.TEMPLATE_FORMATION_ALL));
    }

    /// <summary>Shows the party that was chosen last.</summary>
    /// <exception cref="InvalidOperationException">The player has no parties.</exception>
    public void SetDataFirst(QuestDataSet questData, Action? loadEnd = null)
    {
        m_questData = questData;
        CurrentViewFormations = [.. PlayerDataStore.DataStore.Formations.Values.Select(formation => new FormationSetData(formation)).OrderBy(formation => formation.formationNo)];
        if (CurrentViewFormations.Length == 0)
            throw new InvalidOperationException($"編成データが０です。編成種類{_kind}");
        if (CurrentViewFormations.Length != CONST_TEAM_COUNT)
            Log.Error($"編成データが希望数と相違しています。\n表示する方のデータ: 「希望数:{CONST_TEAM_COUNT} , 実際のデータ数:{CurrentViewFormations.Length}」\n");
        CurrentSelectFormationIndex = GetLastSelectFormationIndex();
        if (CurrentSelectFormationIndex >= CurrentViewFormations.Length)
        {
            Log.Error($"最後に編成したデータが表示できませんでした。編成タイプ:{_kind} : 編成表示番号(左から) : {CurrentSelectFormationIndex} を表示要請");
            SaveLastSelectIndex(CurrentSelectFormationIndex = 0);
        }

        m_swipeScroll.maxDataCount = CurrentViewFormations.Length;
        m_swipeScroll.SetCurrent(CurrentSelectFormationIndex);
        SetData(CurrentViewCenterFormationData, loadEnd);
        DrawSide();
    }

    /// <summary>Puts a party in the place of the middle one.</summary>
    /// <param name="viewEnd">Called when all its cards are to be seen.</param>
    public void SetData(FormationSetData formation, Action? viewEnd = null)
    {
        CurrentViewCenterFormationData = formation;
        SetNameDraw(formation);
        SetPlayerAndItemData(formation, viewEnd);
    }

    /// <summary>The player's characters as they are now.</summary>
    public IReadOnlyCollection<CharacterCardData> FetchCharacters()
    {
        ResetOfDataStore();
        return CharaCardsData.Values;
    }

    /// <summary>Takes over what has changed on other screens, and keeps what was edited here.</summary>
    public void ReDraw()
    {
        ResetOfDataStore();
        SetData(CurrentViewCenterFormationData);
        DrawSide();
    }

    /// <summary>Shows the parties as the server knows them now.</summary>
    public void RefreshInit()
    {
        ResetOfDataStore();
        SetDataFirst(m_questData);
    }

    /// <summary>The player may have chosen the other look of his protagonist.</summary>
    public void TryReDrawPlayerFix()
    {
        var isFemale = PlayerDataStore.DataStore.Player.IsGenderTwo;
        if (CharaCardsData.Values.Any(character => character.IsGenderTarget && character.IsHavePlayerFeMale != isFemale))
            ReDraw();
    }

    /// <summary>Saves the edited parties and remembers which was chosen last.</summary>
    /// <param name="force">Also those that have not changed.</param>
    public async Task SaveFormationData(bool force)
    {
        SaveLastSelectFormationIndex(CurrentSelectFormationIndex);
        AddQueue_SaveFormationTask(CurrentViewFormations, force);
        await WaitSaveTask();
        RefreshNoneRemoveList();
    }

    /// <summary>The parties beside the one in the middle have changed.</summary>
    public void DrawSide() => DrawSides().Forget(this);

    public int CenterIndexOf(CharacterCard card) => CurrentCenterViewCharacterCards.IndexOf(card);

    public (int Slot, DefineEtc.EQUIP_CATEGORY Category) CenterIndexOf(ItemIcon icon) => CurrentCenterViewCharacterCards.IndexOf(icon);

    public bool CanDragingAndSwiping() => OutEventApproval?.Invoke() ?? true;

    void IDragSwipeScrollTarget<CharacterCards>.OnBeginDrag()
    {
        EventBeginCall?.Invoke();
        SetWeaknessView(false);
        SetCenterViewSkeletonsFreeze(true);
        CurrentCards.CancelInvokes();
    }

    void IDragSwipeScrollTarget<CharacterCards>.OnChosen(int index)
    {
        SaveLastSelectIndex(CurrentSelectFormationIndex = index);
        FormationIndexChangeCall?.Invoke(index);
        SetNameDraw(CurrentViewCenterFormationData);
    }

    void IDragSwipeScrollTarget<CharacterCards>.OnEndControll(CharacterCards page, int index)
    {
        SetWeaknessView(true);
        page.CallCardActions(static (card, _) => card.FigureQueue = null);
        SetParameterDisplay();
        SetCenterViewSkeletonsFreeze(false);
    }

    void IDragSwipeScrollTarget<CharacterCards>.SetDraw(CharacterCards page, int index)
    {
        var isBeside = index != CurrentSelectFormationIndex;
        page.CallCardActions((card, _) =>
        {
            card.SetSkeletonFreeze(isBeside);
            card.FigureQueue = isBeside ? m_figures : null;
        });
        SetPlayerAndItemData(CurrentViewFormations[index], cards: page);
    }

    protected override void OnCreated()
    {
        foreach (var card in m_swipeScroll.GetDragTargets().SelectMany(page => page))
            Connect(card);
    }

    protected override void OnDestroyed() => m_flickering.UnSubscribeAll();

    private void Connect(CharacterCard card)
    {
        card.onClick_callback = x => CharacterShortTapCallback?.Invoke(x);
        card.onLongTap_callback = x => CharacterLongTapCallback?.Invoke(x);
        card.itemIconTap_callback = (x, icon) => ItemShortTapCallback?.Invoke(x, icon);
        card.itemIconLongTap_callback = (x, icon) => ItemLongTapCallback?.Invoke(x, icon);
        (card as R_FormationCharacterCard)?.SubscribesStrongEffect(m_flickering);
        foreach (var icon in card.ITEMS.OfType<R_FormationEquipIcon>())
            icon.SubscribesStrongEffect(m_flickering);
    }

    private void ResetOfDataStore()
    {
        CharaCardsData = _kind == DefineEtc.FORMASION_KIND.MATCH
            ? CharacterDataCalculator.GetCurrentHaveCharacterLevelMaxData()
            : CharacterDataCalculator.GetCurrentHaveCharacterData();
        EquipCardsData = EquipDataCalculator.GetCurrentEquipIconDataAll();
    }

    /// <summary>The neighbours come a frame later each, so that the middle is seen at once.</summary>
    private async Task DrawSides()
    {
        await Delay.NextFrame(EndToken);
        m_swipeScroll.ReDrawCall(DragmentPosition.Right);
        await Delay.NextFrame(EndToken);
        m_swipeScroll.ReDrawCall(DragmentPosition.Left);
    }
}
