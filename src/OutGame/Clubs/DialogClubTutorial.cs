/*
 * Leads through pages held in two parallel arrays, a sprite and a text for the same index. Init
 * shows page 0; OnStep moves _step, and ShowStep redraws picture, text, indicator and buttons from
 * it. A step forward on the last page hides the dialog, and ClubSelectSequencer then goes on to
 * the choice of a club.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Pages that tell what clubs are. The last one leads on.</summary>
[Screen(DefineOutGameUI.DIALOG_CLUB_TUTORIAL)]
public sealed class DialogClubTutorial : Dialogbase
{
    /// <summary>
    /// The number of pages is taken from here alone, so drawTexts needs at least as many entries.
    /// </summary>
    private Sprite[] drawSprites = [];
    private string[] drawTexts = [];
    private Image tutorialImage = null!;
    private Label tutorialText = null!;
    private CarouselIndicator indicator = null!;
    private SceneObject stepPrevButton = null!;
    private SceneObject stepPrevArrowButton = null!;
    private SceneObject stepNextArrowButton = null!;
    private Label stepNextButtonText = null!;

    private int _step;

    private bool IsLast => _step == drawSprites.Length - 1;

    public override void Init()
    {
        base.Init();
        indicator.Setup(drawSprites.Length, 0);
        ShowStep();
    }

    /// <param name="way">1 for the next page, -1 for the one before.</param>
    public void OnStep(int way)
    {
        if (way > 0 && IsLast)
        {
            Hide();
            return;
        }
        // Back from page 0 would give -1, so that step is dropped before the sound plays.
        if (_step + way < 0)
            return;
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_SWIPE);
        MenuController.Instance.SpareSecondTap();
        _step += way;
        ShowStep();
    }

    private void ShowStep()
    {
        indicator.SetIndex(_step);
        tutorialImage.Sprite = drawSprites[_step];
        tutorialText.Text = drawTexts[_step];
        (stepPrevButton.IsOn, stepPrevArrowButton.IsOn, stepNextArrowButton.IsOn) = (_step > 0, _step > 0, !IsLast);
        stepNextButtonText.Text = IsLast ? "OK" : "つぎへ";
    }
}
