/*
 * Runs the screen on two fields, _gachas and currentIndex, which together give the current Gacha.
 * Init starts Open, which lists the gachas, fills the screen, ends the loading and then introduces
 * the bonuses. A swipe on the banner comes back through Choose, and a press on a roll button
 * through Draw. Reload builds the list anew, on BackCash_Call and after a draw that brought
 * nothing.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>All gachas that are open, one at a time, and the buttons to draw from it.</summary>
[Screen(DefineOutGameUI.GACHA, IsCurtained = true, IsRoot = true)]
public sealed class OutGame_GachaTop : Menubase
{
    /// <summary>
    /// In seconds; a gacha that runs at least this long shows no time left.
    /// </summary>
    private const long Year = 365 * 86400;

    private GachaTopBanner gachaTopBanner = null!;
    private GachaTopCost gachaTopCost = null!;
    private GachaTopButtonGroup gachaRollButtonGroup = null!;
    private GachaCharaDetailButton charaDetailButtonRef = null!;
    private GachaTopBonus gachaTopBonus = null!;
    private GachaTopMile gachaTopMile = null!;
    private SceneObject _period = null!;
    private Label periodText = null!;

    private _SD_GachaCoreMaster[] _gachas = [];
    private int currentIndex;

    /// <summary>
    /// Nothing is checked here: the list must have entries and currentIndex must lie within it.
    /// Open and Reload therefore leave early when no gacha is open.
    /// </summary>
    private _SD_GachaCoreMaster Gacha => _gachas[currentIndex];

    public void OnClickDetailButton()
    {
        if (!CanNotAction)
            Dialog_WebView.Open($"/webview/gacha/{Gacha.ID}", "ガチャ詳細");
    }

    public void OnClickStepBonusButton()
    {
        if (!CanNotAction)
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_StepBonus_Detail>(dialog => dialog.SetData(Gacha));
    }

    /// <summary>Whatever was drawn or bought meanwhile counts.</summary>
    public override void BackCash_Call() => Reload();

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.GACHA,
            m_DisplayOffBackKey = true,
            m_Music = DefineAudio.BGM_ID.OUT_GACHA,
        });
        _ = new KpiAccessPage("gacha");
        Open().Forget(this);
    }

    private static string TimeLeft(_SD_GachaCoreMaster gacha) =>
        gacha.end_date - gacha.start_date >= Year ? "" : DefineDateTime.GetLimitString(DefineDateTime.AddUnixTime_Seconds(gacha.end_date));

    private async Task Open()
    {
        _gachas = OpenGachas.List();
        if (_gachas.Length == 0)
        {
            // The EndLoading further down is not reached on this path, so loading has to end here
            // before the message is shown.
            MenuController.Instance.EndLoading(this);
            await Manager_MenuAndDialog.Instance.Tell("ガチャ", "いま、開いているガチャは ありません。", "OK");
            BackKey();
            return;
        }
        gachaTopBanner.SetData(_gachas, currentIndex, Choose);
        Show(Gacha);
        // Show has just set a new background, so loading is not ended until that is in place.
        await Delay.Until(static () => !MenuController.Instance.IsLoadingBackGround, EndToken);
        MenuController.Instance.EndLoading(this);
        await UntilSeen();
        await CheckItemConverter.ConvertExpiredMileage();
        await gachaTopBonus.Introduce(Gacha);
    }

    /// <summary>Stays with the chosen gacha as long as it is open.</summary>
    private void Reload()
    {
        // Passing the present list keeps a gacha whose tickets or limit are used up on screen
        // until its term ends. If nothing is open, the old content stays.
        if (OpenGachas.List(_gachas) is not { Length: > 0 } gachas)
            return;
        // The list may still be empty here, in which case there is no chosen ID.
        var chosen = _gachas.ElementAtOrDefault(currentIndex)?.ID;
        _gachas = gachas;
        // Places may have shifted, so the gacha is looked up by ID. If it has closed, FindIndex
        // gives -1 and Max makes that 0, the first gacha.
        currentIndex = Math.Max(0, Array.FindIndex(gachas, gacha => gacha.ID == chosen));
        gachaTopBanner.SetData(_gachas, currentIndex, Choose);
        Show(Gacha);
    }

    private void Choose(int index)
    {
        currentIndex = index;
        Show(Gacha);
        IntroduceChoice().Forget(this);
    }

    private async Task IntroduceChoice()
    {
        await UntilSeen();
        // Gacha is read after the wait, so this introduces the one chosen by then, even if the
        // player has swiped on.
        await gachaTopBonus.Introduce(Gacha);
    }

    private void Show(_SD_GachaCoreMaster gacha)
    {
        MenuController.Instance.SetBG(this, GachaTopBanner.BackgroundOf(gacha));
        var draws = GachaDraw.Of(gacha);
        gachaTopCost.Show(draws);
        gachaRollButtonGroup.Show(draws, Draw);
        gachaTopBonus.Show(gacha);
        gachaTopMile.Show(gacha);
        charaDetailButtonRef.Show(gacha);
        periodText.Text = TimeLeft(gacha);
        _period.IsOn = periodText.Text.Length > 0;
    }

    private void Draw(GachaDraw draw)
    {
        if (!CanNotAction)
            DrawAndReload(draw).Forget(this);
    }

    private async Task DrawAndReload(GachaDraw draw)
    {
        // After a success the result screen is open and the refresh is left to BackCash_Call.
        // After a failure this screen may still be showing old limits, tickets or terms, so it
        // reloads at once.
        if (!await GachaRoll.Ask(draw))
            Reload();
    }
}
