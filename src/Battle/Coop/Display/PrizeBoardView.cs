using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.InGame;

/// <summary>Everybody gets a prize; the best one stands in front.</summary>
public sealed class PrizeBoardView : Component
{
    private readonly Figure skeletonController = null!;
    private readonly PlayerPrizeView _best = null!;
    private readonly List<PlayerPrizeView> _others = [];

    public bool IsRead { get; private set; }

    public void OnNext() => IsRead = true;

    public void SetData(CoopOrvelBattleMain battle, GetCoopBattleLogResult log)
    {
        var masters = MasterDataStore.Instance;
        var prizes = battle.PlayerDataList
            .Select(x => (Player: x, Won: log.coop_battle_prize_list?.Find(y => y.multi_play_player?.IsSamePlayer(x.multiPlayPlayer) == true)))
            .Select(x => (x.Player, Value: x.Won?.prize_received_value ?? 0, Prize: masters.FindCoopBattlePrizeMasterById(x.Won?.coop_battle_prize_master_id ?? 0)))
            .OrderBy(static x => x.Prize?.priority ?? int.MaxValue).ToArray();
        foreach (var (plate, prize) in _others.Prepend(_best).Zip(prizes))
            plate.SetData(prize.Player, prize.Prize, prize.Value, isLocal: prize.Player == battle.MyPlayerData);
        if (prizes[0].Player.LeaderGraphic is not 0 and var graphic)
            Resources.Load<Skeleton>(DefinePaths.INGAME_SPCUTINCHARA_SKELETONPATH(graphic), x => skeletonController.Skeleton = x, static error => Log.Warning(error.Message));
        AudioManager.InstanceOrNone?.PlayBGM("bgm_out_result", 0, 0.5f);
    }
}
