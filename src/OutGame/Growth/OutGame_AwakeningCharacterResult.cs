/*
 * Shows the outcome of an awakening from the two states Before and After. Init writes the new
 * level and experience but lights only the old stars, so that the new one can still land.
 * RarityAnimationStart lights it together with its clip, and ShowEnd lights the same star without
 * one, so both ways lead to the same picture.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A character has awakened: a star more, and stronger for it.</summary>
[Screen(DefineOutGameUI.CHARACTER_AWAKENING_RESULT, IsCurtained = true)]
public sealed class OutGame_AwakeningCharacterResult : GrowthResult
{
    private const int AwakeningVoice = DefineAudio.VOICE_ID_AWAKENING, HighestVoice = DefineAudio.VOICE_ID_AWAKENINGMAX, FirstAwakened = 2;

    private readonly List<SceneObject> rarityStarDisplays = [];

    private Label levelCurrentText = null!;
    private Label levelMaxText = null!;
    private SceneObject levelMaxDisplay = null!;
    private UIGauge expSlider = null!;
    private Label remainExpText = null!;
    private Image m_emblem = null!;
    private ClipPlayer rarityUpAnimation = null!;

    protected override int VoiceID => After.IsRarityMax ? HighestVoice : AwakeningVoice;

    protected override InitMenuData.BackGroundData Background => new(DefinePaths.GetWhiteBGpath, IsFourSlice: false, IsSprite: true, DefinePaths.PNG_EXTENSION);

    public override void Init()
    {
        base.Init();
        (levelCurrentText.Text, levelMaxText.Text) = ($"{After.level}", $"{After.MaxLevel}");
        levelMaxDisplay.IsOn = After.IsLevelMax;
        // The gauge runs to 1, so the progress goes in as a fraction.
        expSlider.SetMAX(1);
        expSlider.SetValue(After.NextLevelExpLerp);
        remainExpText.Text = $"{After.NeedNextLevelExp:#,0}";
        // With a rarity of 3 before, places 0 to 2 light up and place 3 waits for the clip.
        foreach (var (place, star) in rarityStarDisplays.Index())
            star.IsOn = place < Before.rarity;
        m_emblem.ShowSprite(DefinePaths.STRENGTHEN_SPRITEATLAS_PATH, DefinePaths.AWAKE_BACK_EMBLEM_SPRITE_PATH(EmblemNumber)).Forget(this);
    }

    /// <summary>The new star lands; for the clip.</summary>
    public void RarityAnimationStart()
    {
        rarityStarDisplays[After.rarity - 1].IsOn = true;
        // Clips are counted from rarity 2: rarity 2 plays clip 0 and rarity 5 plays clip 3. Max
        // keeps a lower rarity from giving a negative index.
        rarityUpAnimation.Play(rarityUpAnimation.Clips[Math.Max(After.rarity - FirstAwakened, 0)].Name);
    }

    protected override void ShowEnd() => rarityStarDisplays[After.rarity - 1].IsOn = true;

    /// <summary>Of the character's country; one of its attribute where there is no country.</summary>
    private int EmblemNumber => MasterDataStore.Instance.GetCountryMaster(After.MasterData.country)?.icon_id ?? After.attribute;
}
