using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>What this side tells the other one, and what it makes of the answers.</summary>
public sealed partial class MatchPlayOrvelBattleMain
{
    /// <summary>So often the other side hears of what moves.</summary>
    public const double WAIT_SEND_ORVELOBJ = 0.1;

    private const int SKILL_COUNT_ADD_PARAM_MULTIPLYER = 10;

    private readonly Dictionary<int, SharedBlock> _shared = [];
    private readonly Queue<MatchPlayAttackData> _blowsToCome = [];

    /// <summary>With the turn in which each takes hold.</summary>
    private readonly Queue<(int Effect, int Turn)> _disturbances = [];
    private ShareGameData_MatchPlayStatus? _sharedStatus;
    private FallBeforeData? _sharedHeld;
    private double _sharedAt;
    private int _blow, _turnOfDisturbance = -1;

    /// <summary>Which of the party leads the strike of which the other side has not yet been told.</summary>
    private int _striker;
    private bool _isStruck;

    /// <summary>A record of the other side's tower.</summary>
    public event Action<MatchRecord>? OnTowerSeen;

    /// <summary>Where the other side's attack shows itself; its damage follows when the answer is called.</summary>
    public event Action<MatchPlayAttackData, Action>? OnStruck;

    /// <summary>One's own party sets off to strike.</summary>
    public event Action<MatchPlayerAttackEffectController.AttackType>? OnStrikeCalled;

    /// <summary>The other side is told of its blow.</summary>
    public event Action<MatchPlayAttackData>? OnStrike;
    public event Action<int>? OnDisturbanceComing, OnDisturbanceLanded, OnSentDisturbanceLanded;
    public event Action<_SD_CharaSkillMaster>? OnOpponentSkill;

    public void SendSkill(int skill) => Line.Send(new ShareGameData_ActiveSkillUse(skill));

    /// <summary>The other side hears of a strike as it sets out, so that both see it land together. A skill does not announce itself.</summary>
    public void CallStrike(MatchPlayerAttackEffectController.AttackType type, PartyMemberCharaManager striker)
    {
        _striker = PartyMembersManagerObj.partyCharas.IndexOf(striker);
        OnStrikeCalled?.Invoke(type);
        if (type != MatchPlayerAttackEffectController.AttackType.Skill)
            SendBlow();
    }

    /// <summary>Disturbances that the other side has sent take hold; those that came while the block fell are spared for the next turn.</summary>
    protected override IEnumerator AttackByEnemies()
    {
        while (_disturbances.TryPeek(out var next) && next.Turn <= TurnCount)
        {
            var (id, _) = _disturbances.Dequeue();
            if (EnemySkillEffect.Find(id, 0) is { } effect && !IsBlow(effect))
                yield return Start(enemyActionController.Perform(StandIn, effect));
            Line.Send(new ShareGameData_MatchPlayDisturb(id));
            OnDisturbanceLanded?.Invoke(id);
        }
    }

    protected override void OrvelObjectsStabled()
    {
        base.OrvelObjectsStabled();
        ShareTower(isAll: true);
    }

    /// <summary>There is no enemy who could strike it.</summary>
    private bool IsBlow(EnemySkillEffect effect) => EnemyGimmickLogicManager.GetLogic(effect.Data.effect_type) is BattleLogicEnemyGimmickObjectDirectDamage;

    private void Share()
    {
        if (Clock.RealTime < _sharedAt + WAIT_SEND_ORVELOBJ)
            return;
        _sharedAt = Clock.RealTime;
        ShareTower(isAll: false);
        if (blockController.GeneOrvelObject is { IsInHand: true } held && DescribeHeld(held) is var now && now != _sharedHeld)
            Line.Send(_sharedHeld = now);
        var status = DescribeStatus();
        if (_sharedStatus != status)
            Line.Send(_sharedStatus = status);
    }

    private FallBeforeData DescribeHeld(OrvelObject held) => new(
        SharedBlock.Of(held, baseGroundManager.Object),
        blockController.ForShadowOrvelObjectView is { Picture.Alpha: > 0 } preview ? preview.Object.WorldPosition.Y : null);

    private ShareGameData_MatchPlayStatus DescribeStatus()
    {
        var party = PartyMembersManagerObj;
        var rate = party.CalcDamageUpDownRate(true);
        return new ShareGameData_MatchPlayStatus(party.GetNowHP(), party.GetMaxHP(),
            [.. Enumerable.Range(DefineEtc.BLOCK_ATTRIBUTE_FIRST, DefineEtc.BLOCK_ATTRIBUTE_MAX).Select(x => rate * party.CalcAttributeResistance(x))],
            [.. fieldStatusManagerObj.Disturbances.Select(static x => x.EffectSourceID).Distinct()],
            stabledNowBlockY,
            LineManagerObj.GetNowOrvelHeightMeter(),
            LineManagerObj.GetMaxOrvelHeightMeter(),
            trickPlayControllerObj.GetTrickPlayTotalPointInner(),
            trickPlayControllerObj.trickPlayComboCountMax,
            blockController.GetUsedBlockNum(),
            GetWaveHistoryData(GetTurnActor(), GetNowWaveCountForWaveHistory()).total_damage,
            [.. party.partyCharas.Select(SharedMember.Of)]);
    }

    /// <summary>Mostly nothing has changed, and then nothing is made either.</summary>
    private void ShareTower(bool isAll)
    {
        List<SharedBlock> changed = [];
        var count = 0;
        foreach (var placed in blockController.SpawnorvelObjects)
        {
            if (!IsOfTower(placed))
                continue;
            count++;
            var now = SharedBlock.Of(placed, baseGroundManager.Object);
            if (!isAll && _shared.TryGetValue(now.Id, out var before) && before == now)
                continue;
            _shared[now.Id] = now;
            changed.Add(now);
        }
        int[] removed = _shared.Count == count ? [] : [.. _shared.Keys.Except(blockController.SpawnorvelObjects.Where(IsOfTower).Select(static x => x.id))];
        foreach (var id in removed)
            _shared.Remove(id);
        if (changed.Count + removed.Length > 0)
            Line.Send(new ShareGameData_OrvelObjects(Clock.Time, isAll, [.. changed], removed));
    }

    /// <summary>The block in hand is told by itself; what only appears is not there yet.</summary>
    private static bool IsOfTower(OrvelObjectBase placed) => placed.Object.IsOn && placed is not OrvelObject { IsInHand: true };

    /// <summary>Whatever the other side sends, this one plays on.</summary>
    private void ReadLine()
    {
        while (Line.TryTake(out var record))
            Errors.Guard(() => Read(record!));
    }

    private void Read(MatchRecord record)
    {
        switch (record)
        {
            case FallBeforeData or ShareGameData_OrvelObjects:
                OnTowerSeen?.Invoke(record);
                break;
            case MatchPlayAttackData blow:
                _blowsToCome.Enqueue(blow);
                if (!_isStruck)
                    Start(TakeBlows());
                break;
            case ShareGameData_MatchPlaySkillEffect weakening:
                Weaken(weakening);
                break;
            case ShareGameData_MatchPlayDirectSkillTurnCountAddData delay:
                foreach (var member in PartyMembersManagerObj.partyCharas)
                    member.AddSkillTurn(delay.skillCountAdd * SKILL_COUNT_ADD_PARAM_MULTIPLYER);
                break;
            case ShareGameData_MatchPlayDisturb landed:
                OnSentDisturbanceLanded?.Invoke(landed.gimmickEffect_id);
                break;
            case ShareGameData_ActiveSkillUse { skill_id: var id }:
                if (MasterDataStore.Instance.GetCharaSkillData(id) is { } skill)
                    OnOpponentSkill?.Invoke(skill);
                break;
            default:
                Opponent.Follow(record);
                if (record is ShareGameData_MatchPlayStatus status)
                    StandIn?.Follow(status.hp, status.maxHp);
                else if (record is ShareGameData_MatchPlayGameOverData or ShareGameData_History)
                    Finish();
                break;
        }
    }

    /// <summary>What the other party has not yet been told of.</summary>
    private void SendBlow()
    {
        if (_blow == 0)
            return;
        var isSkill = playerActionController.isSkillPlaying;
        var type = isSkill ? AttackDamageText.DAMAGETYPE_NORMAL : ((MatchOrvelBattlePlayerActionController)playerActionController).StrikeTextType;
        var blow = new MatchPlayAttackData(_blow, type, isGoalTurnForAttack, isSkill, isSkill ? 0 : ChoiceMatchDisturbAttack(), _striker);
        _blow = 0;
        Line.Send(blow);
        OnStrike?.Invoke(blow);
    }

    /// <summary>One after the other, each when its show has come to the blow.</summary>
    private IEnumerator TakeBlows()
    {
        _isStruck = true;
        try
        {
            while (_blowsToCome.TryDequeue(out var blow) && !isSettled)
            {
                if (blow.gimmickEffect_id != 0)
                {
                    _disturbances.Enqueue((blow.gimmickEffect_id, CheckFallPosSetting() ? TurnCount : TurnCount + 1));
                    OnDisturbanceComing?.Invoke(blow.gimmickEffect_id);
                }
                var hold = DamageDealtHolds.Take("the opponent's blow");
                if (OnStruck == null)
                    hold.Dispose();
                else
                    OnStruck(blow, hold.Dispose);
                for (var time = 0f; !hold.IsOver && time < MAX_DAMAGE_WAIT_TIME; time += Clock.FrameTime)
                    yield return null;
                hold.Dispose();
                PartyMembersManagerObj.DamageHP(blow.attackDamage, PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE, attackDamageTextType: blow.attackDamageTextType);
                ShowGameOverIfHp0();
            }
        }
        finally { _isStruck = false; }
    }
}
