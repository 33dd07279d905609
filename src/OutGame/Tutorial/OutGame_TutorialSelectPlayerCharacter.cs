using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineTutorialQuotes;
using Gender = Orvel.Game.DefineEtc.PLAYER_GENDER;

namespace Orvel.OutGame;

/// <summary>The player chooses his hero: whoever is tapped or swiped to steps forward and speaks.</summary>
[Screen(DefineOutGameUI.TUTORIAL_SELECTPLAYERCHARACTER, IsCurtained = true)]
public sealed class OutGame_TutorialSelectPlayerCharacter : Menubase
{
    private const int Greeting = 5060;

    private ClipPlayer anim = null!;
    private Button DecideButtonMale = null!;
    private Button DecideButtonFemale = null!;

    private readonly List<SoundResource> voiceResources = [];
    private Gender gender = Gender.MALE;
    private IDisposable? _greeting;
    private SoundPlayback? m_playingVoice;

    public override void Init()
    {
        base.Init();
        AudioManager.InstanceOrNone?.SetVolume(DefineAudio.SOUND_CATEGORY.BGM, BGM_INIT_FADE_VOLUME, BGM_INIT_FADE_TIME);
        AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.ADV_NORMAL);
        Open().Forget(this);
    }

    /// <summary>Only now can he see that a button has come up where the words of the story were.</summary>
    public override void EndLoading() => Input.LetSeeOnce();

    public override void BackKey() => FadeManager.Instance.ShowErrorActionMessage();

    public void StopVoice()
    {
        _greeting?.Dispose();
        m_playingVoice?.Stop();
    }

    protected override void OnFrame() => DecideButtonMale.IsInteractable = DecideButtonFemale.IsInteractable = !anim.IsPlaying;

    protected override void OnDestroyed()
    {
        StopVoice();
        voiceResources.ForEach(static x => x.Dispose());
    }

    private async Task Open()
    {
        voiceResources.AddRange(new[] { VOICE_MALE_CHARA_ID, VOICE_FEMALE_CHARA_ID }.Select(static x => SoundResource.Request(CharacterVoiceManager.GetCueSheetName(x, Greeting))));
        await Delay.Until(() => voiceResources.TrueForAll(static x => x.IsDone), EndToken);
        MenuController.Instance.EndLoading(this);
        PlayVoice();
    }

    /// <param name="side">1 for the hero on the right, -1 for the one on the left.</param>
    private void Choose(int side)
    {
        var (chosen, clip) = side > 0 ? (Gender.FEMALE, SELECT_PLAYER_RIGHT_SCROLL) : (Gender.MALE, SELECT_PLAYER_LEFT_SCROLL);
        if (gender == chosen || anim.IsPlaying)
            return;
        gender = chosen;
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_SWIPE);
        anim.Play(clip);
        PlayVoice();
    }

    /// <summary>When the hero has stepped forward; a swipe before that silences him.</summary>
    private void PlayVoice()
    {
        StopVoice();
        var hero = gender == Gender.MALE ? VOICE_MALE_CHARA_ID : VOICE_FEMALE_CHARA_ID;
        _greeting = Delay.Call(() => m_playingVoice = AudioManager.InstanceOrNone?.PlayVoice(hero, Greeting), PLAY_WAIT_TIME_MILLISECONDS / 1000.0, owner: Object);
    }

    private void OnClickApplyButton()
    {
        if (!anim.IsPlaying && !Manager_MenuAndDialog.Instance.IsEnableEvent)
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_TutorialSelectPlayerName>(x => x.SetData(gender, StopVoice));
    }
}
