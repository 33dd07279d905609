/*
 * Both answers leave through CallResultEnd; a retry differs only in the flag that Begin sets
 * first. QuestOnceMore gets three callbacks: one to begin, one to cancel, and one that makes the
 * retry button work again.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The quest was lost: does the player want to try it once more, at once?</summary>
public sealed class InGameQuestOnceAgainWindowManager : InGameDialogBase
{
    private readonly Label _text = null!;
    private bool _isAsked;

    private GameUIManager Display => battleMainObj.uimanager;

    public override void Setup(OrvelBattleMain battle)
    {
        base.Setup(battle);
        var quest = battle.modelData.QuestData!;
        var cost = MasterDataStore.Instance.GetQuestCost(quest, ServerClock.Instance.GetNowUnixSeconds());
        // Without a cost the label keeps the text it already has.
        if (cost > 0)
            _text.Text = $"もう一度、いどみますか？\n勝つと、{(quest.RequiredStamina > 0 ? $"スタミナを{cost}" : $"『{MasterDataStore.Instance.GetItemData(quest.cost_item_id)?.name}』を\n{cost}まい")}使います。";
    }

    public void OnButtonRetry()
    {
        // The dialog stays open while QuestOnceMore asks, so Choose cannot stop a second press
        // here; _isAsked does.
        if (_isAsked || !isOpen)
            return;
        _isAsked = true;
        QuestOnceMore.Ask(battleMainObj, Begin, OnButtonCancel, () => _isAsked = false);
    }

    public void OnButtonCancel()
    {
        if (Choose())
            Display.CallResultEnd();
    }

    public override void BackKey() => OnButtonCancel();

    private void Begin()
    {
        // Has to be set before OnButtonCancel, which calls CallResultEnd.
        Display.isGoToIngameOutToRetry = true;
        OnButtonCancel();
    }
}
