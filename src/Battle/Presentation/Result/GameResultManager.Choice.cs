using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>What the player does after the result: look at the tower, go on, or play the quest once more.</summary>
public sealed partial class GameResultManager
{
    /// <summary>Where the tower stands between panels and buttons, as shares of the screen from its lower edge.</summary>
    private const float TowerFoot = 0.12f, TowerRoom = 0.27f;

    /// <summary>Height of the ground below the first block.</summary>
    private const float Ground = 1.3f;

    private const float SmallestView = 8;

    private readonly SceneObject _panels = null!, _mascot = null!;
    private readonly OrvelViewTouchManager _towerView = null!;

    private bool _isTowerShown, _isAsked;

    public void OnButton_RetryNext() => RetryNext();

    public void OnButton_EndOrvelView()
    {
        _isTowerShown = !_isTowerShown;
        _panels.IsOn = !_isTowerShown;
        _towerView.Object.IsOn = _isTowerShown;
        if (_isTowerShown)
            _towerView.Setup(_battle, isViewMenu: false);
        else
            ShowTower();
    }

    /// <summary>Plays the quest once more, or tells what is in the way.</summary>
    public void OnButton_RetryOnceMore()
    {
        if (_isAsked)
            return;
        _isAsked = true;
        var quest = _battle.modelData.QuestData!;
        if (DefinePlayerInfo.CheckOverEquipCount())
        {
            Tell(DefinePaths.INGAME_DIALOG_OVER_EQUIP_COUNT, DefineTexts.CheckOverEquipKindText());
            return;
        }
        switch (Check(quest))
        {
            case QuestRefusal.None:
                Hud.isGoToIngameOutToRetry = true;
                RetryNext();
                break;
            case QuestRefusal.StaminaShort:
                Hud.OpenDialog_Async<InGameQuestUnderStaminaError>(DefinePaths.INGAME_DIALOG_STAMINA_SHORTED, x => x.SetData(AskAgain), AskAgain);
                break;
            case QuestRefusal.ItemShort:
                Tell(DefinePaths.INGAME_DIALOG_QUEST_COSTMISSING, DefineTexts.GetQuestCostMissingText(quest.cost_item_id));
                break;
            case var refusal:
                Tell(refusal == QuestRefusal.Closed ? DefinePaths.INGAME_DIALOG_EVENT_END : DefinePaths.INGAME_DIALOG_COUNT_OVER);
                break;
        }
    }

    /// <summary>Whether the quest can be played once more.</summary>
    private static QuestRefusal Check(_SD_QuestMaster quest) =>
        MasterDataStore.Instance.GetQuestAreaData(quest.quest_area_id) is { } area
            ? QuestList_Base.CheckStart(new QuestAreaModel(area), new QuestData(new QuestModel(quest), PlayerDataStore.DataStore.CurrentStamina))
            : QuestRefusal.Closed;

    private void AskAgain() => _isAsked = false;

    /// <summary>After this there is nothing left to do here.</summary>
    private void Tell(string dialog, string? text = null) =>
        Hud.OpenDialog_Async<Dialog_IngameSingleButton>(dialog, x => x.SetData(RetryNext, text), RetryNext);

    private void ShowDetail(CResultData.DropItemData drop)
    {
        var id = drop.Item.master_id;
        switch ((DefineEtc.ITEM_CATEGORY)drop.Item.category_id)
        {
            case DefineEtc.ITEM_CATEGORY.EQUIPMENT:
                Hud.OpenDialog_Async<Dialog_InGameEquipmentDetail>(DefinePaths.INGAME_DIALOG_EQUIPMENT_DETAIL, x => x.SetData(id));
                break;
            case DefineEtc.ITEM_CATEGORY.ITEM or DefineEtc.ITEM_CATEGORY.SOUL:
                Hud.OpenDialog_Async<Dialog_InGameItemDetail>(DefinePaths.INGAME_DIALOG_ITEM_DETAIL, x => x.SetData(id));
                break;
        }
    }

    /// <summary>The whole tower, as large as its place allows, with ロッカ on its top.</summary>
    private void ShowTower()
    {
        _battle.mainCamera.IsOn = true;
        var foot = -Ground;
        var view = MathF.Max(SmallestView, (_battle.blockController.GetOrvelMaxY() - foot) / TowerRoom);
        _battle.CameraMoveObj.SetCameraSizeALL(view / 2);
        _battle.CameraMoveObj.SetCameraPositionALL(_battle.mainCameraPositionBase with { Y = foot + (0.5f - TowerFoot) * view });
        if (_battle.blockController.GetOrvelMaxPos(isBackGroundIncluded: true, isDisturbBlockIncluded: true) is { } top)
            _mascot.WorldPosition = _battle.uiCamera.FromScreen(_battle.mainCamera.ToScreen(top));
    }

    private void RetryNext()
    {
        if (!isOpen)
            return;
        isOpen = false;
        Hud.CallResultEnd();
    }
}
