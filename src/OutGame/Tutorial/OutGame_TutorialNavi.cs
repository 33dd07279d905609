using Orvel.Engine;
using Orvel.Game;
using CharaName = Orvel.Game.DefineTutorialQuotes.CharaName;

namespace Orvel.OutGame;

/// <summary>
/// Lies over all screens while somebody leads the player: he speaks, and shows what to tap. Only that can be touched then, through
/// a window in the shade.
/// </summary>
public sealed class OutGame_TutorialNavi : Component
{
    private TutorialPointer pointer = null!;
    private TutorialNaviSet upperNaviSet = null!;
    private TutorialNaviSet lowerNaviSet = null!;
    private SceneObject touchScreen = null!;

    /// <summary>By <see cref="CharaName"/>.</summary>
    private Figure[] characters = [];

    private readonly List<SoundResource> _voices = [];
    private bool _isTapped;

    /// <summary>Loads what will be said.</summary>
    public async Task LoadVoices(IEnumerable<TutorialPage> pages)
    {
        _voices.AddRange(pages.Where(static x => x.Voice > 0)
            .Select(static x => CharacterVoiceManager.GetCueSheetName(CharacterOf(x.Speaker), x.Voice)).Distinct().Select(static x => SoundResource.Request(x)));
        await Delay.Until(() => _voices.TrueForAll(static x => x.IsDone), EndToken);
    }

    /// <summary>Shows a page until the player taps.</summary>
    /// <param name="isUpper">The words stand at the upper end of the screen.</param>
    public async Task Say(TutorialPage page, bool isUpper)
    {
        Show(page, isUpper, isTapAwaited: true);
        _isTapped = false;
        pointer.PointNowhere();
        await Delay.Until(() => _isTapped, EndToken);
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_TAP);
    }

    /// <summary>Shows a page and what to tap; ends when that has happened, or when it is no longer there.</summary>
    public async Task Point(TutorialPage page, bool isUpper, Button target)
    {
        Show(page, isUpper, isTapAwaited: false);
        var isClicked = false;
        target.Clicked.Add(Click);
        try
        {
            while (!isClicked && target.IsAlive() && target.IsActive)
            {
                pointer.PointAt(target.Object);
                await Delay.NextFrame(EndToken);
            }
        }
        finally { target.Clicked.Remove(Click); }

        void Click() => isClicked = true;
    }

    protected override void OnEnabled() => MenuController.InstanceOrNone?.BackKeyAbove = static () => FadeManager.Instance.ShowErrorActionMessage();

    protected override void OnDisabled() => MenuController.InstanceOrNone?.BackKeyAbove = null;

    protected override void OnDestroyed() => _voices.ForEach(static x => x.Dispose());

    private static int CharacterOf(CharaName speaker) => DefineTutorialQuotes.CHARACTER_ID[(int)speaker];

    private void OnClick() => _isTapped = true;

    private void Show(TutorialPage page, bool isUpper, bool isTapAwaited)
    {
        touchScreen.IsOn = isTapAwaited;
        for (var i = 0; i < characters.Length; i++)
            characters[i].Object.IsOn = i == (int)page.Speaker;
        characters[(int)page.Speaker].Show("face", page.Face);
        upperNaviSet.Show(isUpper ? page : null, isTapAwaited);
        lowerNaviSet.Show(isUpper ? null : page, isTapAwaited);
        AudioManager.InstanceOrNone?.StopVoice();
        if (page.Voice > 0)
            AudioManager.InstanceOrNone?.PlayVoice(CharacterOf(page.Speaker), page.Voice);
    }
}
