using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Shows the emblem of a country before one of its best characters appears.</summary>
public sealed class GachaEmblemEffect : Component
{
    private const int Rarity = 3;

    private CountryEmblems emblems = null!;
    private ClipPlayer emblemAnimation = null!;
    private SceneObject skipButtonRef = null!;

    private Action? _skipButtonAction;
    private bool _isStarted;
    private bool _isTapped;

    /// <summary>The emblem has been seen, or the player has seen enough of it.</summary>
    public bool bReadyToExit => _isStarted && (_isTapped || !emblemAnimation.IsPlaying);

    /// <summary>Makes it for a character that came with so many stars; none for one that is not among the best.</summary>
    /// <inheritdoc cref="SetData"/>
    public static async Task<GachaEmblemEffect?> Make(int characterId, int rarity, Action? skipButtonAction)
    {
        if (rarity != Rarity || await MissionStaticMethods.Make<GachaEmblemEffect>(DefinePaths.CHARACTER_GET_EMVLEM_DIRETION) is not { } effect)
            return null;
        effect.SetData(MissionStaticMethods.EmblemOf(characterId), skipButtonAction);
        return effect;
    }

    /// <param name="skipButtonAction">None for an effect without a button that skips all that is to come.</param>
    public void SetData(int emblemID, Action? skipButtonAction)
    {
        _skipButtonAction = skipButtonAction;
        skipButtonRef.IsOn = skipButtonAction != null;
        emblems.Show(emblemID);
    }

    /// <summary>Once; the effect has to be on.</summary>
    public void Play()
    {
        if (_isStarted)
            return;
        _isStarted = true;
        emblemAnimation.Play();
        AudioManager.InstanceOrNone?.Play("se_out_gacha_chara3");
    }

    public void OnClickScreen() => _isTapped = true;

    public void OnClickSkipButton()
    {
        _skipButtonAction?.Invoke();
        _isTapped = true;
    }

    public void FinalizeEffect() => Object.Destroy();

    protected override void OnCreated() => Object.IsOn = false;
}
