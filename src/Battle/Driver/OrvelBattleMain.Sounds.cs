using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Sounds of this structure; the opponent's in versus stays silent.</summary>
public abstract partial class OrvelBattleMain
{
    /// <summary>By who has said them.</summary>
    private readonly Dictionary<int, SoundPlayback> _lastWords = [];

    /// <summary>Priority of the voice that a member has raised since the last block was handed out; one is enough.</summary>
    public int PlayedVoicePriority { get; set; }

    public void PlaySEMain(string cueName)
    {
        if (!IsMatchOpponentOrvel)
            AudioManager.InstanceOrNone?.Play(cueName);
    }

    public void PlaySEMain_CheckFastMode(string cueName) => PlaySEMain(cueName);

    /// <summary>Plays the sound as fast as the battle runs; all others keep their length.</summary>
    public void PlaySEMain_AtFastMode(string cueName)
    {
        SoundManager.SetSePlaySpeed(Clock.Scale switch
        {
            >= DefineAudio.PLAY_SPEED_3TIMES => DefineAudio.PLAY_SPEED_MODE_3TIMES,
            >= DefineAudio.PLAY_SPEED_HALFTIMES => DefineAudio.PLAY_SPEED_MODE_HALFTIMES,
            _ => DefineAudio.PLAY_SPEED_MODE_NORMAL,
        });
        PlaySEMain(cueName);
        SoundManager.SetSePlaySpeed(DefineAudio.PLAY_SPEED_MODE_NORMAL);
    }

    /// <summary>Whoever has something new to say breaks off what he was saying.</summary>
    public void PlayVoiceMain(int charaID, int voiceID)
    {
        if (IsMatchOpponentOrvel || AudioManager.InstanceOrNone is not { } audio)
            return;
        _lastWords.GetValueOrDefault(charaID)?.Stop();
        _lastWords[charaID] = audio.PlayVoice(charaID, voiceID, 1);
    }

    /// <summary>Left out while the battle runs fast.</summary>
    public void PlayVoiceMain_CheckFastMode(int charaID, int voiceID)
    {
        if (!isfastMode || Clock.Scale == 1)
            PlayVoiceMain(charaID, voiceID);
    }

    /// <summary>
    /// A member marvels at what the player has built, unless somebody has already. It is not the one whom chance picks to laugh or complain in
    /// a match: that comes in the same moment, and would break him off.
    /// </summary>
    public void Cheer(int voiceID, int voicePriority)
    {
        if (!CheckQuestBattleVoicePriority())
            return;
        PlayVoiceMain(GetPartyRandomGraID(0, placesAfter: 1), voiceID);
        SetQuestBattleVoicePriority(voicePriority);
    }

    public bool CheckQuestBattleVoicePriority() => PlayedVoicePriority == 0;

    public void SetQuestBattleVoicePriority(int voicePriority) => PlayedVoicePriority = voicePriority;
}
