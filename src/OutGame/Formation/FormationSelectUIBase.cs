using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.FormationSet;

namespace Orvel.OutGame;

/// <summary>Shows the player's parties on a screen and answers the taps on them.</summary>
public abstract class FormationSelectUIBase : Component
{
    private FormationSet formationSet = null!;
    private bool usedForMatchFormation;

    public FormationSet UsingFormationSet => formationSet;

    public bool IsMatch => usedForMatchFormation;

    /// <summary>The party in the middle.</summary>
    public FormationSetData currentData
    {
        get => formationSet.CurrentViewCenterFormationData;
        set => formationSet.CurrentViewCenterFormationData = value;
    }

    public int CurrentFormationNo => formationSet.CurrentCenterFormationNo;

    /// <summary>The party in the middle can be seen.</summary>
    public bool IsLoadedAPIFormation { get; private set; }

    /// <summary>Called once, when that comes about.</summary>
    public Action? FormationUILoadedCallEvent { get; set; }

    /// <summary>Whether the screen around lets the player do anything.</summary>
    public Func<bool>? OutEventApproval { get => formationSet.OutEventApproval; set => formationSet.OutEventApproval = value; }

    /// <summary>The player begins to do something.</summary>
    public Action? EventBeginCall { get => formationSet.EventBeginCall; set => formationSet.EventBeginCall = value; }

    public bool isInputLock => !formationSet.IsEventApproval;

    /// <summary>Shows the party that was chosen last; may be called again.</summary>
    public void Init(QuestDataSet questData)
    {
        formationSet.CharacterShortTapCallback = card => Answer(() => OnCharacterTapped(card));
        formationSet.CharacterLongTapCallback = card => Answer(() => ToCharacterDetail(card));
        formationSet.ItemShortTapCallback = (card, icon) => Answer(() => OnEquipmentTapped(card, icon));
        formationSet.ItemLongTapCallback = (_, icon) => Answer(() => ShowItemDetailDialog(icon));
        _ = Load(questData);
    }

    /// <summary>Another quest gives other bonuses and has other enemies.</summary>
    public void RefreshQuestData(QuestDataSet questData) => formationSet.RefreshQuestData(questData);

    public void ToCharacterDetail(CharacterCard card)
    {
        if (card.DATA is { userID: not 0 })
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_CharacterDetailUI>();
    }

    public void ShowItemDetailDialog(ItemIcon icon)
    {
        if (icon.DATA is { userItemID: not 0 } piece)
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_CommonEquipmentDetail>(dialog => dialog.SetData(piece));
    }

    protected abstract void OnCharacterTapped(CharacterCard card);

    protected abstract void OnEquipmentTapped(CharacterCard card, ItemIcon icon);

    private void Answer(Action action)
    {
        if (isInputLock)
            return;
        EventBeginCall?.Invoke();
        action();
    }

    private async Task Load(QuestDataSet questData)
    {
        IsLoadedAPIFormation = false;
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
