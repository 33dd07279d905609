using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>
/// Announces a character that the player has got. Each effect serves one character: <see cref="SetData"/>, wait while
/// <see cref="IsLoading"/>, switch it on, <see cref="Play"/>, wait for <see cref="bIsFinished"/>, <see cref="FinalizeEffect"/>.
/// </summary>
public sealed class GachaGetCharaEffect : Menubase
{
    private const int CharaVid = DefineAudio.VOICE_ID_GACHA_CHARA_APPEAR;

    private readonly List<SceneObject> icon = [];
    private readonly List<SceneObject> stars = [];

    /// <summary>Its clips are those of three stars, two and one.</summary>
    private ClipPlayer AnimRef = null!;
    private CountryEmblems emblem = null!;
    private SceneObject newObj = null!;
    private Label charaNameText = null!;
    private Label charaAnotherNameText = null!;
    private UISkeletalGraphicController skeletonController = null!;
    private SceneObject skipButtonRef = null!;

    private int _charaId;
    private int _charaRarity;
    private bool _bIsNew;
    private bool _isStarted;
    private bool _isTapped;
    private Action? _skipButtonAction;
    private Task? _figure;
    private SoundResource? voiceResource;

    public bool IsLoading => _figure is { IsCompleted: false } || voiceResource is { IsDone: false };

    /// <summary>A new character stays until the player has greeted it.</summary>
    public bool bIsFinished => _isStarted && (_isTapped || !_bIsNew && !AnimRef.IsPlaying);

    /// <param name="rarity">The stars it came with.</param>
    /// <param name="skipButtonAction">None for an effect without a button that skips all that is to come.</param>
    /// <param name="autoLoadVoice">False when the caller loads it with <see cref="LoadVoice"/>.</param>
    public void SetData(int id, int rarity, bool bIsNew, Action? skipButtonAction, bool autoLoadVoice)
    {
        if (_figure != null || MasterDataStore.Instance.GetCharaData(id) is not { } chara)
            return;
        (_charaId, _charaRarity, _bIsNew, _skipButtonAction) = (id, rarity, bIsNew, skipButtonAction);
        skipButtonRef.IsOn = skipButtonAction != null;
        newObj.IsOn = bIsNew;
        emblem.Show(MissionStaticMethods.EmblemOf(id));
        (charaNameText.Text, charaAnotherNameText.Text) = (chara.ShownName, chara.nickname);
        for (var i = 0; i < icon.Count; i++)
            icon[i].IsOn = i == chara.attribute - 1;
        for (var i = 0; i < stars.Count; i++)
            stars[i].IsOn = i < rarity;
        _figure = LoadFigure(ItemIcon.LookOf(chara.gra_id));
        if (autoLoadVoice)
            LoadVoice();
    }

    public void LoadVoice() => voiceResource ??= SoundResource.Request(CharacterVoiceManager.GetCueSheetName(_charaId, CharaVid));

    /// <summary>Once; the effect has to be on.</summary>
    public void Play()
    {
        if (_isStarted)
            return;
        _isStarted = true;
        AnimRef.Play(AnimRef.Clips[Math.Clamp(3 - _charaRarity, 0, 2)].Name);
        if (_charaRarity < 3)
            AudioManager.InstanceOrNone?.Play(_charaRarity == 2 ? "se_out_gacha_chara2" : "se_out_gacha_chara1");
        if (!_bIsNew)
            return;
        Input.LetSeeOnce(); // Whoever has tapped on until now means what was there before.
        AudioManager.InstanceOrNone?.PlayVoice(_charaId, CharaVid);
    }

    /// <summary>Who comes out of the light can only now be seen; for the clip.</summary>
    public void OnLightGone()
    {
        if (_bIsNew)
            Input.LetSeeOnce();
    }

    public void OnClickScreen()
    {
        AudioManager.InstanceOrNone?.StopVoice();
        _isTapped = true;
    }

    public void OnClickSkipButton()
    {
        _skipButtonAction?.Invoke();
        OnClickScreen();
    }

    public void FinalizeEffect() => Object.Destroy();

    protected override void OnCreated() => Object.IsOn = false;

    protected override void OnDestroyed()
    {
        voiceResource?.Dispose();
        base.OnDestroyed();
    }

    /// <summary>Without its figure the character is still announced.</summary>
    private async Task LoadFigure(int graphicID)
    {
        if (await CharaPanelPrefabData.GetSkeleton(graphicID, Object, EndToken) is not { } skeleton)
            return;
        skeletonController.SetModelAndInitAnime(skeleton, isSkinEffectOn: false);
        skeletonController.PlayAnimation(SkeletalGraphicUtility.Idle, isLoop: true);
    }
}
