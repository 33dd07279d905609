using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.Rooms;

namespace Orvel.InGame;

/// <summary>What the four tell each other, and what each makes of it.</summary>
public sealed partial class CoopOrvelBattleMain : IRoomCallbacks
{
    private int _unsharedDamage, _ownDamage, _ownSkills;
    private bool _isSkillCounted;

    /// <summary>Somebody has done something; also the computer.</summary>
    public event Action<CoopPlayerData>? OnBotAndPlayerDataUpdateEvent;

    private static Room? Room => RoomNetworkManager.Instance.CurrentRoom;

    private bool IsAttacking => playerActionController.isPlayerAttackAction || playerActionController.isSkillPlaying;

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
            if (player.totalDamage > damage && _isBossThere)
                TakeBlow(player, player.totalDamage - damage, isSkill: player.skillCount > skills).Forget(this);
            FeverConditionManager.Evaluate();
            OnBotAndPlayerDataUpdateEvent?.Invoke(player);
        }
        if (_isBossThere)
            Decide();
        FeverConditionManager.Read(changes);
    }

    /// <summary>The computer takes the seat. Once the battle is decided, seats stay as they are.</summary>
    void IRoomCallbacks.OnPlayerLeftRoom(RoomPlayer player)
    {
        if (!IsDecided && PlayerDataList.Find(x => x.multiPlayPlayer.IsHuman && x.multiPlayPlayer.player_id == player.GetPlayerId()) is { } seat)
        {
            seat.multiPlayPlayer.MarkLeft();
            if (seat.currentHp > 0) // or there is nothing to play on
                Displays.TellOfLeaving(seat);
        }
        TakeOver();
    }

    void IRoomCallbacks.OnMasterClientSwitched(RoomPlayer master) => TakeOver();

    /// <summary>A battle that is decided ends well without the others.</summary>
    void IRoomCallbacks.OnDisconnected(DisconnectCause cause)
    {
        if (IsDecided)
            return;
        SetSettled(true);
        TellOfLostLine();
    }

    private void TakeOver()
    {
        if (!IsCoopGameStarted || IsDecided)
            return;
        BotManager.StartAllBots();
        FeverConditionManager.StartIfConfirmed();
    }

    /// <summary>
    /// All hear everything in one order. What comes first in it counts, the last blow or the fall of the last party, so that all games come
    /// to the same end without asking each other. Each then tells what he has done since his last block or blow.
    /// </summary>
    private void Decide()
    {
        if (IsDecided)
            return;
        IsWon = PlayerDataList.Sum(static x => (long)x.totalDamage) >= CoopTargetEnemy.GetMaxHP();
        if (IsWon)
            CoopTargetEnemy.SetHpForCoop(0);
        else if (PlayerDataList.TrueForAll(static x => x.currentHp < 1))
            uiController.SetGameOver();
        else if (initFinished)
            ShowGameOverIfHp0();
        if (IsDecided)
            ShareHistory();
    }

    /// <summary>Each blow is told once, in the frame in which it has hurt the boss here. All blows of a skill are one use.</summary>
    private void ShareDamage()
    {
        _isSkillCounted &= playerActionController.isSkillPlaying;
        if (_unsharedDamage == 0)
            return;
        _ownDamage += _unsharedDamage;
        _unsharedDamage = 0;
        var figures = new PropertyTable { [CoopPlayerData.KEY_TOTAL_DAMAGE] = _ownDamage };
        if (playerActionController.isSkillPlaying && !_isSkillCounted)
            figures[CoopPlayerData.KEY_SKILL_COUNT] = ++_ownSkills;
        _isSkillCounted = playerActionController.isSkillPlaying;
        Share(figures);
        ShareHistory();
    }

    /// <summary>What comes after the end no longer counts.</summary>
    private void ShareProgress()
    {
        if (!IsDecided)
            ShareHistory();
    }

    /// <summary>What counts for the fever and the prizes, as it stands now. At the end also the last block, and its tricks.</summary>
    private void ShareHistory() => Share(new()
    {
        [CoopPlayerData.KEY_BLOCK_COUNT] = blockController.GetUsedBlockNum(),
        [CoopPlayerData.KEY_TRICK_POINT] = trickPlayControllerObj.GetTrickPlayTotalPointInner(),
        [CoopPlayerData.KEY_TRICK_COUNT] = trickPlayControllerObj.GetTrickTotalCount(),
        [CoopPlayerData.KEY_HISTORY] = MessageJson.Write(new CoopBattleInGameLog(
            MultiPlayPlayer.ToInGameLogPlayer(MyPlayerData.multiPlayPlayer), [.. CheckQuestMissionClearIDs()], uimanager.TakeLog(), [.. FeverConditionManager.AchievedConditionIdList])),
    });

    /// <summary>The boss has lost the hit points at once; one sees it when the blow lands, and never in the middle of an own attack.</summary>
    private async Task TakeBlow(CoopPlayerData from, int damage, bool isSkill)
    {
        var boss = CoopTargetEnemy;
        if (from != MyPlayerData)
        {
            boss.SetHpForCoop(boss.GetNowHP() - damage);
            if (initFinished && !IsAttacking && !isSettled)
                await Displays.ShowAttack(from, damage, isSkill);
            boss.ShowLossForCoop(damage);
        }
        await Delay.Until(() => initFinished && !IsAttacking, EndToken);
        boss.HPViewUpdate();
        if (!IsWon || isSettled)
            return;
        boss.SetStatusDefeat(-1);
        CheckEnemyDefeat();
    }
}
