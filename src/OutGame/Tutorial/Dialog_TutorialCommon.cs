using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Explains something new on one or more pages.</summary>
[Screen(DefineOutGameUI.DIALOG_TUTORIAL_DIALOG)]
public sealed class Dialog_TutorialCommon : Dialogbase
{
    private const string TitlePrefix = "tutorial_title_image_out_", PicturePrefix = "tutorial_image_out_";

    private Image titleImage = null!;
    private Image contentImage = null!;
    private SceneObject doubleButtonRoot = null!;
    private SceneObject singleButtonRoot = null!;
    private SceneObject doubleButtonPrevButton = null!;
    private SceneObject okOnDoubleButtonText = null!;
    private SceneObject nextOnDoubleButtonText = null!;
    private SceneObject nextButton = null!;
    private SceneObject prevButton = null!;
    private CarouselIndicator indicator = null!;

    private string[] _pages = [];
    private int _page;
    private bool _isKnown;

    private bool IsLast => _page == _pages.Length - 1;

    /// <param name="pages">Names of pictures, each with a title of the same name.</param>
    /// <param name="isKnown">The player has read it before and looks it up.</param>
    public void SetData(string[] pages, bool isKnown)
    {
        (_pages, _isKnown) = (pages, isKnown);
        indicator.Setup(pages.Length, 0);
        ShowPage(0);
    }

    /// <summary>It comes by itself and only once, often where a tap has just led on.</summary>
    public override void Show()
    {
        base.Show();
        Input.LetSee();
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_SYSTEM_DIALOG_OPEN);
    }

    /// <summary>Several pages that are new to the player can't be left from the first one.</summary>
    public override void BackKey()
    {
        if (_page > 0)
            PrevPage();
        else if (_isKnown || _pages.Length == 1)
            Close();
        else
            FadeManager.Instance.ShowErrorActionMessage();
    }

    private void OnClickNext()
    {
        if (IsLast)
            Close();
        else
            NextPage();
    }

    private void NextPage() => Leaf(1);

    private void PrevPage() => Leaf(-1);

    private void Leaf(int way)
    {
        if (IsHiding || _page + way < 0 || _page + way >= _pages.Length)
            return;
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_SWIPE);
        MenuController.Instance.SpareSecondTap();
        ShowPage(_page + way);
    }

    private void Close()
    {
        if (IsHiding)
            return;
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_SYSTEM_POPUPCLOSE);
        Hide();
    }

    private void ShowPage(int page)
    {
        _page = page;
        Load(titleImage, TitlePrefix + _pages[page]);
        Load(contentImage, PicturePrefix + _pages[page]);
        singleButtonRoot.IsOn = _pages.Length < 2;
        doubleButtonRoot.IsOn = !singleButtonRoot.IsOn;
        doubleButtonPrevButton.IsOn = prevButton.IsOn = page > 0;
        nextButton.IsOn = nextOnDoubleButtonText.IsOn = !IsLast;
        okOnDoubleButtonText.IsOn = IsLast;
        indicator.SetIndex(page);
    }

    /// <summary>A picture that comes late does not cover the next page's.</summary>
    private void Load(Image image, string name)
    {
        var page = _page;
        Resources.Load<Sprite>(name, sprite =>
        {
            if (this.IsAlive() && page == _page)
                image.Sprite = sprite;
        }, static fault => Log.Error($"画像がありません：{fault.Path}"));
    }
}
