using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What the clips of a strike set off.</summary>
public sealed partial class MiniCharaSkelController
{
    private const float HitStop = 2f / Clock.FramesPerSecond, SlowMotion = 0.2f;
    private const int
        SkillVoice = DefineAudio.VOICE_ID_QUESTBATTLE_SKILLMOTIONSTART,
        FellingVoice = DefineAudio.VOICE_ID_QUESTBATTLE_ENEMYDEFEAT,
        BossFellingVoice = DefineAudio.VOICE_ID_QUESTBATTLE_BOSSDEFEAT,
        FirstStrikeVoice = DefineAudio.VOICE_ID_QUESTBATTLE_ATTACK1,
        StrikeVoiceStep = 10,
        StrikeVoices = 4;

    internal void AttackMotionStart()
    {
        if (_record is not { } record)
            return;
        if (_isLeader)
            Battle.PlayVoiceMain(_member.GetCharaSDData.gra_id, ChooseVoice(record));
        _body?.Play(record.isSPAttack ? Special : Attack);
    }

    internal void AtkSEPlay() => Battle.PlaySEMain_AtFastMode($"se_{_member.GetCharaSDData.gra_id:D9}_{(isSkillAttackMotionPlaying ? Special : Attack)}");

    internal void HitSEPlay() => Battle.PlaySEMain(AttackType.HitSound(_body!.AttackKind));

    internal void CameraHitShakeOnly(string clip) => Battle.CameraMoveObj.m_EffectCameraMng.CameraHitShakeOnly(clip);

    internal void CameraMoveEvent(int move) => Battle.CameraMoveObj.m_EffectCameraMng.MoveCameraSPAttack(move);

    /// <summary>A strong blow holds both for a moment.</summary>
    internal void EnemyMotionStop() => _record?.target.EnemyForEffectObj?.StandStill(HitStop);

    /// <summary>Time nearly stands still for so many frames.</summary>
    internal void SlowMotionStart(int frames) => Battle.CameraMoveObj.SlowMotionStart((float)frames / Clock.FramesPerSecond, SlowMotion);

    /// <summary>The blow lands, once: numbers, the enemy's pain, and perhaps its end.</summary>
    internal void Land()
    {
        if (_record is not { } record)
            return;
        _record = null;
        Errors.Guard(() => Show(record));
    }

    /// <summary>When all strike, only the last one speaks: it knows what they have done.</summary>
    private int ChooseVoice(DamageData record) => record.isSPAttack ? SkillVoice
        : Fells(record) ? record.target.IsBoss ? BossFellingVoice : FellingVoice
        : FirstStrikeVoice + StrikeVoiceStep * (Battle.RandamRangeForMultiInt(0, 10000, 0) % StrikeVoices);

    /// <summary>Another party only falls when its own game says so.</summary>
    private static bool Fells(DamageData record) => record.target.isHP0()
        || (record.target.IsStandIn && record.target.GetNowHP() <= record.totalDamage + record.totalTrickDamage);

    private void Show(DamageData record)
    {
        if (record.isGoalTurnDamage)
            Battle.uimanager.ShowHitDamageText(record);
        if (_isLeader)
            Battle.uimanager.ShowTotalDamageText(record);
        record.target.SetDamageQuake(_body?.AttackKind ?? AttackType.Slash, record.isGoalTurnDamage);
        record.target.HPViewUpdate();
        if (!_isLeader)
            return;
        if (record.target.isHP0())
            record.target.SetStatusDefeat(record.charamanageid);
    }
}
