using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>What the player does after the result: look at the tower, go on, or play the quest once more.</summary>
public sealed partial class GameResultManager
{
    /// <summary>Where the tower stands between panels and buttons, as shares of the screen from its lower edge.</summary>
    private const float TowerFoot = 0.12f, TowerRoom = 0.235f;

    /// <summary>Height of the ground below the first block.</summary>
    private const float Ground = 1.3f;

    private const float SmallestView = 8;

    private readonly SceneObject _panels = null!, _mascot = null!;
    private readonly OrvelViewTouchManager _towerView = null!;
    private readonly QuestList_ScrollItem_Cost _cost = null!;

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
        QuestOnceMore.Ask(_battle, () =>
        {
            Hud.isGoToIngameOutToRetry = true;
            RetryNext();
        }, leave: RetryNext, stay: () => _isAsked = false);
    }

    /// <summary>It comes where a tap has just led on.</summary>
    private void ShowChoice()
    {
        _nextTap.IsOn = false;
        Input.LetSee();
        _choice.IsOn = true;
        var quest = _battle.modelData.QuestData!;
        if (!QuestOnceMore.IsOver(quest))
            _cost.SetCost(null, new QuestData(quest), showsHeld: false);
    }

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
