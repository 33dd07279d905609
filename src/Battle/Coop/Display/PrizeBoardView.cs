/*
 * Pairs the battle's players with the prizes in the server's log, sorts them, and deals them out
 * to the plates, the best one first. SetData starts all of it: it fills the plates, loads the
 * large figure of the winner's leader, listens for stamps and lets the transition run. Only when
 * that has ended do the next and follow buttons take the place of the skip button. OnNext then
 * sets IsRead, which nothing here takes back.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Everybody gets a prize; the best one stands in front. One after the other they come, and the players can talk about it.</summary>
public sealed class PrizeBoardView : Component
{
    /// <summary>Until the picture has come up out of the white.</summary>
    private const double delayTimeBeforeTransition = 0.5;

    private const float Highest = 700;

    private const string Transition = "UI_PrizeBoard_TransitionIn";

    private readonly Figure skeletonController = null!;
    private readonly PlayerPrizeView _best = null!;
    private readonly List<PlayerPrizeView> _others = [];
    private readonly ClipPlayer transitionAnimation = null!;
    private readonly Button nextButton = null!, skipButton = null!, _follow = null!;
    private readonly StampListDialogPresenter _stamps = null!;

    private CoopOrvelBattleMain _battle = null!;

    public bool IsRead { get; private set; }

    /// <summary>
    /// The order matters: SetData deals out the sorted prizes along it, so the first lands on
    /// _best.
    /// </summary>
    private IEnumerable<PlayerPrizeView> Plates => _others.Prepend(_best);

    /// <summary>The other people who were there to the end.</summary>
    private IEnumerable<CoopPlayerData> Companions => _battle.PlayerDataList.Where(x => x is { isBot: false, PlayerKey: not "" } && x != _battle.MyPlayerData);

    public void OnNext() => IsRead = true;

    /// <summary>
    /// TransitionIn waits for the end of this clip, so a skip reaches the same change of buttons as
    /// watching it through.
    /// </summary>
    public void OnSkip() => transitionAnimation.Finish();

    public void OnStampButton() => _stamps.Toggle();

    public void OnFollow() =>
        FollowPlayerSelectorWindowManager.Open(_battle.uimanager, Companions.Select(static x => (x.PlayerKey, (int?)x.playerNumber))).Forget(this);

    public bool CloseStamps() => _stamps.TryClose();

    public void SetData(CoopOrvelBattleMain battle, GetCoopBattleLogResult log)
    {
        // Has to be set before TransitionIn and OnFollow, since Companions reads it.
        _battle = battle;
        var masters = MasterDataStore.Instance;
        var bonus = new EventBonus(masters.GetQuestData(log.quest_log!.quest_master_id)?.quest_area_id ?? 0);
        // A lower priority stands further in front, and a player for whom no prize is found comes
        // last: 3, none, 1 become 1, 3, none. Equal ones keep the order of PlayerDataList.
        var prizes = battle.PlayerDataList
            .Select(x => (Player: x, Won: log.coop_battle_prize_list?.Find(y => y.multi_play_player?.IsSamePlayer(x.multiPlayPlayer) == true)))
            .Select(x => (x.Player, Value: x.Won?.prize_received_value ?? 0, Prize: masters.FindCoopBattlePrizeMasterById(x.Won?.coop_battle_prize_master_id ?? 0)))
            .OrderBy(static x => x.Prize?.priority ?? int.MaxValue).ToArray();
        // Zip ends with the shorter list, so plates beyond the number of players are left
        // untouched.
        foreach (var (plate, prize) in Plates.Zip(prizes))
            plate.SetData(prize.Player, prize.Prize, prize.Value, bonus, isLocal: prize.Player == battle.MyPlayerData);
        if (prizes[0].Player.Leader is { } leader)
            Resources.Load<Skeleton>(DefinePaths.INGAME_SPCUTINCHARA_SKELETONPATH(leader.graId), x => ShowLarge(x, leader.IsEvoluted), static error => Log.Warning(error.Message));
        // Stamps come with the id of an account, which is matched with the plates; one that fits
        // no plate is dropped.
        RoomStamps.Tell(this, (player, stamp) => Plates.FirstOrDefault(x => x.PlayerId == player)?.ShowStamp(stamp));
        AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_NAME[(int)DefineAudio.BGM_ID.OUT_RESULT], 0, 0.5f);
        TransitionIn().Forget(this);
    }

    /// <summary>Even the tallest stands below the title.</summary>
    private void ShowLarge(Skeleton skeleton, bool isEvolved)
    {
        skeletonController.SetModelAndInitSkin(skeleton, isSkinEffectOn: isEvolved);
        var size = skeletonController.Object.Scale;
        // A figure 1000 high at scale 0.8 measures 800, so it is multiplied by 700 / 800 and ends
        // at scale 0.7. Min with 1 keeps smaller ones from being blown up.
        skeletonController.Object.Scale = size * Math.Min(1, Highest / (skeletonController.OwnSize.Y * size.Y));
    }

    /// <summary>
    /// The follow button appears only if there is a companion to choose from.
    /// </summary>
    private async Task TransitionIn()
    {
        (nextButton.Object.IsOn, _follow.Object.IsOn, skipButton.Object.IsOn) = (false, false, true);
        // Puts the board at the clip's beginning for the wait, before the clip itself runs.
        transitionAnimation.Show(Transition, 0);
        await Delay.Seconds(delayTimeBeforeTransition, EndToken);
        transitionAnimation.Play(Transition);
        await transitionAnimation.WaitForEnd();
        Input.LetSee();
        (nextButton.Object.IsOn, _follow.Object.IsOn, skipButton.Object.IsOn) = (true, Companions.Any(), false);
    }
}
