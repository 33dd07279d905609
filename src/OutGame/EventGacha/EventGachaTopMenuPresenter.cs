/*
 * Runs the screen on which the player picks a number of draws, draws from the box or resets it.
 * SetData must come before Init, which fills in what stays the same and leaves the rest to
 * Refresh. Roll and Reset both ask first, then send the request, and call Refresh once it has
 * succeeded; a refusal goes to TellOver. The box reads the player's stored data anew at each
 * access, so one instance serves the whole life of the screen. The chosen number of draws is
 * brought back into range by SetDraws, with which Refresh ends.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>A box full of prizes for the items of an event. Who has drawn the best one may open the next box.</summary>
[Screen(DefineOutGameUI.EVENTGACHA_TOPMENU, IsCurtained = true)]
public sealed class EventGachaTopMenuPresenter : Menubase
{
    private const int MostShown = 999_999, Rocka = 11900100;

    private readonly List<Label> lotteryItemCounts = [];

    private Label _title = null!, eventRemain = null!, currentBoxNum = null!;
    private SceneObject _period = null!, specialItemGetIcon = null!;
    private JackPotUIInfo jackPotInfo = null!;
    private ExtendsButton incrementButton = null!, decrementButton = null!, maxCountButton = null!, rollGachaButton = null!, boxResetButton = null!;
    private Icon_Reward costItemIcon = null!, rollItemIcon = null!;
    private Label currentTicketCount = null!, gachaTicketCost = null!, rollGachaCount = null!;

    private _SD_EventMaster _held = null!;
    private PrizeBox _box = null!;
    private int _draws = 1;
    /// <summary>
    /// Keeps the opening line to the first successful draw since this screen was made.
    /// </summary>
    private bool _hasDrawn;

    public void SetData(_SD_EventMaster held, _SD_EventBoxGachaMaster gacha) => (_held, _box) = (held, new PrizeBox(gacha));

    public void OnIncrement() => SetDraws(_draws + 1);

    public void OnDecrement() => SetDraws(_draws - 1);

    public void OnTapMaxCountButton() => SetDraws(_box.MostDraws);

    public void OnTapRollGachaButton()
    {
        if (!CanNotAction)
            Roll().Forget(this);
    }

    public void OnTapBoxResetButton()
    {
        if (!CanNotAction)
            Reset().Forget(this);
    }

    public void OnTapBoxContentsButton()
    {
        // The dialog shares this screen's box and so sees the same counts.
        if (!CanNotAction)
            Manager_MenuAndDialog.Instance.CreateDialog<BoxContentsDialog>(dialog => dialog.SetData(_box));
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = new(DefinePaths.BOXGACHA_BACKGROUND_PATH(_box.Gacha.bg_id), IsFourSlice: true, IsSprite: true, DefinePaths.PNG_EXTENSION),
        });
        _title.Text = _box.Gacha.name;
        // Count is zero because the ticket serves only for its picture here; the number owned has
        // its own label.
        var ticket = new Icon_Reward.Data(_box.Gacha.cost_item_id, ITEM_CATEGORY.ITEM, Count: 0);
        costItemIcon.SetData(ticket);
        rollItemIcon.SetData(ticket);
        var now = ServerClock.Instance.GetNow();
        // An end date that counts as far away hides the countdown, as does a time outside the
        // event.
        _period.IsOn = DefineDateTime.IsBetweenTime(now, _held.start_date, _held.end_date) && !DefineDateTime.IsFarAway(_held.end_date);
        eventRemain.Text = $"イベント期間  あと{DefineDateTime.GetLimitTime(now, DefineDateTime.AddUnixTime_Seconds(_held.end_date))}";
        Refresh();
        // Not awaited: Init returns while the background may still be loading, and Open lifts the
        // loading screen afterwards.
        Open().Forget(this);
    }

    private async Task Open()
    {
        await Delay.Until(static () => !MenuController.Instance.IsLoadingBackGround, EndToken);
        MenuController.Instance.EndLoading(this);
    }

    /// <summary>Shows the box as it is now.</summary>
    private void Refresh()
    {
        // A label's place in the list is the rarity it counts, so the order of the labels matters.
        for (var rarity = 0; rarity < lotteryItemCounts.Count; rarity++)
            lotteryItemCounts[rarity].Text = $"{_box.LeftOfRarity(rarity)}";
        currentBoxNum.Text = _box.NameOf(_box.ShownNumber);
        currentTicketCount.Text = DefineTexts.CappedCount(_box.Tickets, MostShown);
        if (_box.Jackpot is { } jackpot)
        {
            jackPotInfo.Show(jackpot);
            // Needs all copies gone: with one of two drawn the mark stays off, though a reset is
            // already possible.
            specialItemGetIcon.IsOn = _box.LeftOf(jackpot) == 0;
        }
        rollGachaButton.IsInteractable = _box.CanRoll;
        boxResetButton.IsInteractable = _box.CanReset;
        // Comes last to fit the old choice to the new stock: 10 chosen with only 4 now possible
        // becomes 4.
        SetDraws(_draws);
    }

    private void SetDraws(int draws)
    {
        // The inner Max keeps the upper bound from falling below 1, where Clamp would throw. With
        // 25 tickets at 10 each and plenty left, 3 becomes 2; with no tickets it stays 1, and the
        // roll button is off.
        _draws = Math.Clamp(draws, 1, Math.Max(1, _box.MostDraws));
        (rollGachaCount.Text, gachaTicketCost.Text) = ($"{_draws} 回", $"{_draws * _box.Gacha.cost:N0}");
        incrementButton.IsInteractable = maxCountButton.IsInteractable = _draws < _box.MostDraws;
        decrementButton.IsInteractable = _draws > 1;
    }

    private async Task Roll()
    {
        var screens = Manager_MenuAndDialog.Instance;
        // A dialog that yields nothing counts as a no.
        if (await screens.ShowDialog<EventGachaConfirmationDialog>(dialog => dialog.SetData(_box, _draws)) is not { IsAgreed: true })
            return;
        // Taken before the request, because a draw that empties the box moves Number on, and the
        // prizes won must be looked up in the box they came from.
        var (number, prizes) = (_box.Number, _box.PrizesOf(_box.ShownNumber));
        var answer = await Endpoints.RollEventBoxGachaApi.SendAsync(new RollEventBoxGachaRequest(_box.Gacha.ID, number, _draws), null, ApiRequestHandling.ALL | ApiRequestHandling.REFUSALS);
        if (answer.IsError)
        {
            await TellOver(answer.ErrorCode);
            return;
        }
        // The count chosen for the old box means nothing in the next one.
        if (_box.Number != number)
            _draws = 1;
        // Ids and items are paired by position. The id finds the rarity among the old box's
        // prizes; an unknown one gets 0.
        PrizeDrawn[] drawn = [.. answer.Data.get_lottery_master_ids.Zip(answer.Data.get_items, (id, item) => new PrizeDrawn(item, prizes.FirstOrDefault(prize => prize.ID == id)?.prize_rarity ?? 0))];
        var best = drawn.Max(static prize => prize.Rarity);
        if (!_hasDrawn)
            LetRockaSay(DefineAudio.VOICE_ID_GACHA_EVENT_START);
        _hasDrawn = true;
        await BoxGachaCutSceneView.Play(best);
        // Waits for the cut scene, so that the counts behind it don't betray the result.
        Refresh();
        // Characters are under true, all else under false; a missing group reads as empty, so
        // neither needs a check.
        var items = drawn.Select(static prize => prize.Item).ToLookup(static item => item.category_id == (int)ITEM_CATEGORY.CHARACTER);
        await ReceivedCharacters.Present([.. items[true]]); // before the list gives them away
        if (best > event_box_gacha_prize_rarity_DEF.NORMAL)
            LetRockaSay(DefineAudio.VOICE_ID_GACHA_EVENT_RESULT);
        await screens.ShowDialog<BoxGachaResultDialog>(dialog => dialog.SetData(drawn));
        await ReceivedCharacters.Announce(DefineNetwork.CompileItems(items[false]));
        // Told last, after the player has seen what he won.
        if (_box.Number != number)
            await screens.ShowDialog<BoxResetDialog>(static dialog => dialog.SetData("全ての報酬を獲得したため\nボックスがリセットされました。"));
    }

    private void LetRockaSay(int voice) => CharacterVoiceManager.Say(Rocka, voice).Forget(this);

    private async Task Reset()
    {
        var screens = Manager_MenuAndDialog.Instance;
        // The second question comes only if the first was agreed to and a main prize is still
        // inside, which can happen when the box holds several.
        if (!await AskForReset(_box.NextJackpot, DefineOutGameUI.DIALOG_RESET_CONFIRMATION)
            || _box.LeftJackpot is { } left && !await AskForReset(left, DefineOutGameUI.DIALOG_RESET_CONFIRMATION_CAUTION))
            return;
        var answer = await Endpoints.ResetEventBoxGachaApi.SendAsync(new ResetEventBoxGachaRequest(_box.Gacha.ID, _box.Number), null, ApiRequestHandling.ALL | ApiRequestHandling.REFUSALS);
        if (answer.IsError)
        {
            await TellOver(answer.ErrorCode);
            return;
        }
        // Set before Refresh, which writes it to the labels.
        _draws = 1;
        Refresh();
        await screens.ShowDialog<BoxResetDialog>(static dialog => dialog.SetData("ボックスをリセットしました。"));
    }

    private static async Task<bool> AskForReset(_SD_EventBoxGachaLotteryMaster? jackpot, string path) =>
        await Manager_MenuAndDialog.Instance.ShowDialog<BoxResetConfirmationDialog>(dialog => dialog.SetData(jackpot), path) is { IsAgreed: true };

    /// <summary>After the end of the event there is nothing left to do here.</summary>
    private async Task TellOver(int code)
    {
        var isOver = code == AppErrorCode_DEF.OUT_OF_ACTIVE_TERM;
        await Manager_MenuAndDialog.Instance.Tell(_box.Gacha.name, isOver ? "イベントは、おわりました。" : "いまは、引けません。", "とじる");
        // Refresh reads the stored items and events, so they are fetched again first; otherwise
        // the screen would repeat the state that was just refused.
        await PlayerDataStore.SGetPlayerAsync(new GetPlayerRequest(item: true) { events = true });
        if (isOver)
            BackKey();
        else
            Refresh();
    }
}
