using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.Rooms;

namespace Orvel.InGame;

/// <summary>What the four tell each other, and what each makes of it.</summary>
public sealed partial class CoopOrvelBattleMain : IRoomCallbacks
{
    private int _unsharedDamage, _ownDamage, _ownSkills;

    /// <summary>Somebody has done something; also the computer.</summary>
    public event Action<CoopPlayerData>? OnBotAndPlayerDataUpdateEvent;

    private static Room? Room => RoomNetwork.Client.CurrentRoom;

    /// <summary>Tells the others about the own seat.</summary>
    public void Share(PropertyTable figures) => Share(MyPlayerNumber, figures);

    /// <summary>The same for a seat that the computer holds.</summary>
    public static void Share(int seat, PropertyTable figures)
    {
        var changes = new PropertyTable();
        foreach (var (key, value) in figures)
            changes[CoopPlayerData.KeyOf(key, seat)] = value;
        Room?.SetCustomProperties(changes);
    }

    void IRoomCallbacks.OnRoomPropertiesUpdate(PropertyTable changes)
    {
        foreach (var player in PlayerDataList)
        {
            var (damage, skills) = (player.totalDamage, player.skillCount);
            if (!player.Take(changes))
                continue;
            if (player != MyPlayerData && player.totalDamage > damage && initFinished)
                TakeBlow(player, player.totalDamage - damage, isSkill: player.skillCount > skills).Forget(this);
            if (initFinished)
                ShowGameOverIfHp0();
            FeverConditionManager.Evaluate();
            OnBotAndPlayerDataUpdateEvent?.Invoke(player);
        }
        FeverConditionManager.Read(changes);
    }

    /// <summary>The computer takes the seat. Once the battle is decided, seats stay as they are.</summary>
    void IRoomCallbacks.OnPlayerLeftRoom(RoomPlayer player)
    {
        if (!isSettled && PlayerDataList.Find(x => x.multiPlayPlayer.IsHuman && x.multiPlayPlayer.player_id == player.GetPlayerId()) is { } seat)
            seat.multiPlayPlayer.MarkLeft();
        TakeOver();
    }

    void IRoomCallbacks.OnMasterClientSwitched(RoomPlayer master) => TakeOver();

    void IRoomCallbacks.OnDisconnected(DisconnectCause cause)
    {
        if (isSettled)
            return;
        SetSettled(true);
        TellOfLostLine();
    }

    private void TakeOver()
    {
        if (!IsCoopGameStarted || isSettled)
            return;
        BotManager.StartAllBots();
        FeverConditionManager.StartIfConfirmed();
    }

    /// <summary>Each blow is told once, in the frame in which it has hurt the boss here.</summary>
    private void ShareDamage()
    {
        if (_unsharedDamage == 0)
            return;
        _ownDamage += _unsharedDamage;
        _unsharedDamage = 0;
        var figures = new PropertyTable { [CoopPlayerData.KEY_TOTAL_DAMAGE] = _ownDamage };
        if (playerActionController.isSkillPlaying)
            figures[CoopPlayerData.KEY_SKILL_COUNT] = ++_ownSkills;
        Share(figures);
        ShareHistory();
    }

    private void ShareProgress()
    {
        Share(new()
        {
            [CoopPlayerData.KEY_TRICK_POINT] = trickPlayControllerObj.GetTrickPlayTotalPoint(),
            [CoopPlayerData.KEY_TRICK_COUNT] = trickPlayControllerObj.GetTrickTotalCount(),
            [CoopPlayerData.KEY_BLOCK_COUNT] = blockController.GetUsedBlockNum(),
        });
        ShareHistory();
    }

    private void ShareHistory() => Share(new()
    {
        [CoopPlayerData.KEY_HISTORY] = MessageJson.Write(new CoopBattleInGameLog(
            MultiPlayPlayer.ToInGameLogPlayer(MyPlayerData.multiPlayPlayer), [.. CheckQuestMissionClearIDs()], uimanager.TakeLog(), [.. FeverConditionManager.AchievedConditionIdList])),
    });

    /// <summary>The boss has lost the hit points at once; one sees it when the blow lands, and never in the middle of an own attack.</summary>
    private async Task TakeBlow(CoopPlayerData from, int damage, bool isSkill)
    {
        var boss = CoopTargetEnemy;
        boss.SetHpForCoop(boss.GetNowHP() - damage);
        if (!playerActionController.isPlayerAttackAction && !playerActionController.isSkillPlaying && !isSettled)
            await Displays.ShowAttack(from, damage, isSkill);
        await Delay.Until(() => !playerActionController.isPlayerAttackAction && !playerActionController.isSkillPlaying, EndToken);
        boss.HPViewUpdate();
        if (!boss.isHP0() || isSettled)
            return;
        boss.SetStatusDefeat(-1);
        CheckEnemyDefeat();
    }
}
