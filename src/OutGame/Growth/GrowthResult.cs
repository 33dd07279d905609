using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>Celebrates a character that has grown: first the feast, then what it has gained, then the way back. A tap shortens it.</summary>
public abstract class GrowthResult : Menubase
{
    protected Label nickNameText = null!;
    protected Label nameText = null!;
    protected Image attributeIconImage = null!;
    protected Status_Base<ResultRow> _status = new();
    protected Figure skeletonController = null!;
    protected SceneObject m_okButton = null!;

    /// <summary>The whole course of the result.</summary>
    protected ClipPlayer m_animation = null!;

    private SoundResource? _voice;

    /// <summary>The player sees it to its end.</summary>
    public override bool CanNotAction => base.CanNotAction || !m_okButton.IsOn;

    protected CharacterCardData Before { get; private set; } = null!;

    protected CharacterCardData After { get; private set; } = null!;

    protected Figure Figure => skeletonController;

    protected abstract int VoiceID { get; }

    protected virtual InitMenuData.BackGroundData? Background => null;

    public void SetData(CharacterCardData before, CharacterCardData after) => (Before, After) = (before, after);

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = Background,
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.BUILDUP,
            m_DisplayOffHeader = true,
            m_DisplayOffFooter = true,
            m_DisplayOffBackKey = true,
            m_Music = DefineAudio.BGM_ID.NONE,
        });
        (nameText.Text, nickNameText.Text) = (After.characterName.AsPlain(), After.NickName);
        _status.HP.Show(Before.hp, After.hp);
        _status.ATK.Show(Before.atk, After.atk);
        _status.TA.Show(Before.ta, After.ta);
        m_okButton.IsOn = false;
        base.Init();
        Load().Forget(this);
    }

    public override void EndLoading()
    {
        base.EndLoading();
        Play().Forget(this);
    }

    /// <summary>Said when the character shows itself; for the clip.</summary>
    public void PlayVoice() => AudioManager.Instance.PlayVoice(After.voiceId, VoiceID);

    /// <summary>How the figure is dressed at first.</summary>
    protected virtual bool BeginsWithEffect => After.IsEvoluted;

    /// <summary>What the clip would have done, had the player let it.</summary>
    protected abstract void ShowEnd();

    protected override void OnDestroyed()
    {
        _voice?.Dispose();
        base.OnDestroyed();
    }

    /// <summary>The result goes on without what cannot be had.</summary>
    private async Task Load()
    {
        try
        {
            _voice = SoundResource.Request(CharacterVoiceManager.GetCueSheetName(After.voiceId, VoiceID));
            await Task.WhenAll(LoadFigure(), attributeIconImage.ShowSprite(
                DefineTexture.ATTRIBUTE_SPRITEATLAS_PATH, DefineTexture.ATTRIBUTE_SPRITE_NAME((DefineEtc.CATEGORY_ATTRIBUTE)After.attribute)));
        }
        finally { MenuController.InstanceOrNone?.EndLoading(this); }
    }

    private async Task LoadFigure()
    {
        if (await Resources.Load<Skeleton>(DefinePaths.BIGCHARA_SKELETONDATA_PATH(After.graId)) is not { } skeleton)
            return;
        skeletonController.SetModelAndInitSkin(skeleton, BeginsWithEffect);
        skeletonController.SetPlayAnimation(SkeletalGraphicUtility.Idle, isLoop: true);
        skeletonController.StepBack(skeletonController.Object.Scale);
    }

    private async Task Play()
    {
        m_animation.Play(m_animation.Clips[0].Name);
        await new TapSkip(EndToken).While(() => m_animation.IsPlaying);
        m_animation.Finish();
        ShowEnd();
        Input.LetSee();
        m_okButton.IsOn = true;
    }
}
