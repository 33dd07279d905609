/*
 * Plays the voice lines of an enemy that has a chara_id. Attack and skill lines come through
 * SpeakOneOf, damage lines through PlayDamageVoice, and both end in Speak, which lets one through
 * until PlayVoicePlayFlagReset clears _hasSpoken. SetStatusDefeat plays DefeatVoice without asking
 * this flag.
 */
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Enemies that stand for a character speak: once a turn, and when they lose much.</summary>
public sealed partial class EnemyManager
{
    private const int
        AttackVoice = DefineAudio.VOICE_ID_QUESTBATTLE_BOSS_NORMAL_ATTACK1,
        SkillVoice = DefineAudio.VOICE_ID_QUESTBATTLE_BOSS_SKILL_ATTACK1,
        DebuffVoice = DefineAudio.VOICE_ID_QUESTBATTLE_BOSS_SKILLDEBUFF_ATTACK1,
        VoiceStep = 10,
        Voices = 3,
        DefeatVoice = DefineAudio.VOICE_ID_QUESTBATTLE_BOSS_DEFEAT_COUNT1;

    /// <summary>From these shares of hit points downwards it says so.</summary>
    private static readonly (int Percent, int Voice)[] DamageVoices =
    [
        (30, DefineAudio.VOICE_ID_QUESTBATTLE_BOSS_DAMAGE3),
        (50, DefineAudio.VOICE_ID_QUESTBATTLE_BOSS_DAMAGE2),
        (70, DefineAudio.VOICE_ID_QUESTBATTLE_BOSS_DAMAGE1),
    ];

    private int _voicedPercent = 100;
    private bool _hasSpoken;

    public void PlayNormalAttackVoice() => SpeakOneOf(AttackVoice);

    public void PlaySkillAttackVoice() => SpeakOneOf(SkillVoice);

    public void PlaySkillDebuffAttackVoice() => SpeakOneOf(DebuffVoice);

    public void PlayVoicePlayFlagReset() => _hasSpoken = false;

    public void PlayDamageVoice()
    {
        // Without this, a limit would be marked as voiced although Speak stays silent; so it waits
        // for a later call.
        if (_hasSpoken)
            return;
        var percent = BattleSituation.Percent(_hp, _hpmax);
        foreach (var (limit, voice) in DamageVoices)
        {
            // A fall from 100 to 45 percent gives the voice of 50, not of 70; at 40 nothing
            // follows, at 25 the voice of 30.
            if (percent > limit || _voicedPercent <= limit)
                continue;
            _voicedPercent = percent;
            Speak(voice);
            return;
        }
    }

    /// <summary>
    /// The remainder 0, 1 or 2 picks first, first + 10 or first + 20.
    /// </summary>
    private void SpeakOneOf(int first) => Speak(first + VoiceStep * (battlemainobj.RandamRangeForMultiInt(0, 10000, 0) % Voices));

    private void Speak(int voice)
    {
        if (GetEnemyData.chara_id == 0 || _hasSpoken)
            return;
        _hasSpoken = true;
        battlemainobj.PlayVoiceMain(GetEnemyData.chara_id, voice);
    }
}
