using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.FormationSet;

namespace Orvel.OutGame;

/// <summary>Shows the player's parties on a screen and answers the taps on them.</summary>
public abstract class FormationSelectUIBase : Component
{
    private FormationSet formationSet = null!;
    private bool usedForMatchFormation;
    private bool _isAnswering;

    public FormationSet UsingFormationSet => formationSet;

    public bool IsMatch => usedForMatchFormation;

    /// <summary>The party in the middle.</summary>
    public FormationSetData currentData
    {
        get => formationSet.CurrentViewCenterFormationData;
        set => formationSet.CurrentViewCenterFormationData = value;
    }

    /// <summary>What the chosen quest makes of the characters.</summary>
    protected QuestDataSet QuestData { get; private set; }

    public int CurrentFormationNo => formationSet.CurrentCenterFormationNo;

    /// <summary>The party in the middle can be seen.</summary>
    public bool IsLoadedAPIFormation { get; private set; }

    /// <summary>Called once, when that comes about.</summary>
    public Action? FormationUILoadedCallEvent { get; set; }

    /// <summary>Whether the screen around lets the player do anything.</summary>
    public Func<bool>? OutEventApproval { get; set; }

    /// <summary>The player begins to do something.</summary>
    public Action? EventBeginCall { get => formationSet.EventBeginCall; set => formationSet.EventBeginCall = value; }

    /// <summary>Something else is being done. While parties only move, the player can set off: the one that comes is chosen already.</summary>
    public bool isInputLock => !formationSet.CanDragingAndSwiping();

    /// <summary>Shows the party that was chosen last; may be called again.</summary>
    public void Init(QuestDataSet questData)
    {
        formationSet.CharacterShortTapCallback = card => Answer(() => OnCharacterTapped(card));
        formationSet.CharacterLongTapCallback = card => Answer(() => ToCharacterDetail(card));
        formationSet.ItemShortTapCallback = (card, icon) => Answer(() => OnEquipmentTapped(card, icon));
        formationSet.ItemLongTapCallback = (_, icon) => Answer(() => ShowItemDetailDialog(icon));
        Load(questData).Forget(this);
    }

    /// <summary>What everybody in the party is good at.</summary>
    public void OnInfoBotton() => Answer(() =>
        Screens.ShowDialog<Dialog_PartyAbility>(dialog => dialog.SetData(formationSet.CurrentCards.Select(static card => card.DATA).OfType<CharacterCard.CharacterCardData>())));

    protected static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    /// <summary>The character may have grown when the player comes back.</summary>
    protected async Task ToCharacterDetail(CharacterCard card)
    {
        if (card.DATA is not { userID: not 0 } character)
            return;
        await Screens.ShowMenu<OutGame_CharacterDetailUI>(menu => menu.SetData(character));
        formationSet.ReDraw();
    }

    protected static Task ShowItemDetailDialog(ItemIcon icon) => icon.DATA is { userItemID: not 0 } piece
        ? Screens.ShowDialog<Dialog_CommonEquipmentDetail>(dialog => dialog.SetData(piece))
        : Task.CompletedTask;

    protected abstract Task OnCharacterTapped(CharacterCard card);

    protected abstract Task OnEquipmentTapped(CharacterCard card, ItemIcon icon);

    /// <summary>Does one thing at a time.</summary>
    protected void Answer(Func<Task> action)
    {
        if (!formationSet.IsEventApproval)
            return;
        EventBeginCall?.Invoke();
        AnswerInPeace(action).Forget(this);
    }

    protected override void OnCreated() => formationSet.OutEventApproval = () => !_isAnswering && OutEventApproval?.Invoke() != false;

    /// <summary>Below a dialog figures and marks stand still.</summary>
    private async Task AnswerInPeace(Func<Task> action)
    {
        _isAnswering = true;
        formationSet.SetWeaknessView(false);
        formationSet.SetCenterViewSkeletonsFreeze(true);
        try { await action(); }
        finally
        {
            _isAnswering = false;
            if (formationSet.IsAlive())
            {
                formationSet.SetWeaknessView(true);
                formationSet.SetCenterViewSkeletonsFreeze(false);
            }
        }
    }

    private async Task Load(QuestDataSet questData)
    {
        (IsLoadedAPIFormation, QuestData) = (false, questData);
        try
        {
            await formationSet.Init(usedForMatchFormation ? DefineEtc.FORMASION_KIND.MATCH : DefineEtc.FORMASION_KIND.NORMAL);
            if (this.IsAlive())
                formationSet.SetDataFirst(questData, OnLoaded);
        }
        catch (Exception error)
        {
            Errors.Report(ToString(), error);
            MenuController.Instance.DialogErrorReturnTitle();
        }
    }

    private void OnLoaded()
    {
        IsLoadedAPIFormation = true;
        var loaded = FormationUILoadedCallEvent;
        FormationUILoadedCallEvent = null;
        loaded?.Invoke();
    }
}
