/*
 * Runs the views of the character screen: the default one, the raised status board, and the figure
 * or picture in full. The buttons start their transitions through RunAlone, and each transition
 * sets currentState, by which the handlers and OnFrame decide what may happen next. Hide and
 * ShowHidden share _hidden, so a view gives back just what it took away. In the full views OnFrame
 * passes the touches to MoveView.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>The board slides up, or everything makes room for the figure or the picture, which the player then moves and zooms.</summary>
public sealed partial class OutGame_CharacterDetailUI
{
    private const float fadeTime = 0.2f, flashTime = 0.2f, PictureGrowTime = 0.35f, HalfDark = 0.5f;

    /// <summary>
    /// Put out of sight for the full views; fadeActiveObjects is the same for the raised board.
    /// </summary>
    private readonly List<SceneObject> appreciationActiveObjcts = [];
    private readonly List<SceneObject> fadeActiveObjects = [];

    /// <summary>What a view has put out of sight, to bring it back.</summary>
    private readonly List<SceneObject> _hidden = [];

    private Image m_CharaPict = null!;
    private SceneObject movePairentAppreciation_Skeleton = null!;
    private SceneObject zoomPairentAppreciation_Skeleton = null!;
    private Image statusFadeBG = null!;
    private Image allUiFadeBG = null!;
    private SceneObject openActiveObj = null!;
    private SceneObject closeActiveObj = null!;
    private float _boardWay = 1362;
    private Vector2 m_moveArea = new(1024, 2048);
    private float minZoomValue = 0.25f, maxZoomValue = 1.5f, startZoomValue_Image = 0.5f;
    /// <summary>
    /// Distance between two fingers in the frame before; 0 when there was no pinch.
    /// </summary>
    private float _pinch;
    private DETAIL_STATE currentState;

    /// <summary>
    /// The order is relied on: up to OPENE_STATUS the board may slide, from FULL_SKELETON_VIEW on
    /// the player may move and zoom.
    /// </summary>
    private enum DETAIL_STATE
    {
        DEFAULT = 0,
        OPENE_STATUS = 1,
        FULL_SKELETON_VIEW = 2,
        FULL_PICTUER_VIEW = 3,
    }

    public void State_StatusOpenClose()
    {
        if (currentState <= DETAIL_STATE.OPENE_STATUS)
            this.RunAlone(SlideBoard);
    }

    /// <summary>The picture is there for the evolved only. From the picture the button leads to the figure.</summary>
    public void OnStatePictButton()
    {
        if (currentState == DETAIL_STATE.FULL_PICTUER_VIEW)
            OnToAppreciation_SkeletonButton();
        else if (m_characterData.IsEvoluted)
            this.RunAlone(() => ShowFull(DETAIL_STATE.FULL_PICTUER_VIEW));
        else
            this.RunAlone(static () => Screens.ShowDialog<Dialog_OneButton>(path: DefineOutGameUI.DIALOG_CAN_NOT_FULL_VIEW));
    }

    public void OnToAppreciation_SkeletonButton() => this.RunAlone(() => ShowFull(DETAIL_STATE.FULL_SKELETON_VIEW));

    protected override void OnFrame()
    {
        if (currentState >= DETAIL_STATE.FULL_SKELETON_VIEW && this.IsApproval())
            MoveView();
    }

    /// <summary>
    /// Undoes one view: a raised board slides down, a full view flashes back to the default.
    /// </summary>
    private void CloseView()
    {
        if (currentState == DETAIL_STATE.OPENE_STATUS)
            this.RunAlone(SlideBoard);
        else
            this.RunAlone(() => ShowFull(DETAIL_STATE.DEFAULT));
    }

    private async Task SlideBoard()
    {
        // Fixed before the slide, because currentState changes only at its end.
        var opens = currentState == DETAIL_STATE.DEFAULT;
        (openActiveObj.IsOn, closeActiveObj.IsOn) = (opens, !opens);
        if (opens)
            Hide(fadeActiveObjects);
        statusFadeBG.Object.IsOn = true;
        var (board, from) = (m_statusBoard.Object, m_statusBoard.Object.Position);
        // The way is relative to where the board stands, so a slide has to start from rest; from
        // halfway it would end beside its place.
        var to = from + new Vector2(0, opens ? _boardWay : -_boardWay);
        // The board eases out while the shade changes evenly, from 0 to 0.5 on opening and back on
        // closing.
        await Tween.Run(Object, fadeTime, share =>
        {
            board.Position = Vector2.Lerp(from, to, Ease.OutQuad.At(share));
            SetAlpha(statusFadeBG, HalfDark * (opens ? share : 1 - share));
        }).WaitForEnd();
        // The shade stays on under a raised board and goes off only once it has faded out.
        statusFadeBG.Object.IsOn = opens;
        if (!opens)
            ShowHidden();
        currentState = opens ? DETAIL_STATE.OPENE_STATUS : DETAIL_STATE.DEFAULT;
    }

    /// <summary>The figure is there at once, the picture comes from afar.</summary>
    private async Task ShowFull(DETAIL_STATE state)
    {
        // The state changes while the flash covers the screen. The picture starts to grow only
        // after the flash, so the player sees it go from 0.5 to 1.
        await Flash(() => Change(state));
        if (state == DETAIL_STATE.FULL_PICTUER_VIEW)
            await Tween.Run(Object, PictureGrowTime, share => Zoom(float.Lerp(startZoomValue_Image, 1, Ease.OutQuad.At(share)))).WaitForEnd();
    }

    private Task Change(DETAIL_STATE state)
    {
        // Between picture and figure nothing more needs hiding; that was done on leaving the
        // default view.
        if (currentState == DETAIL_STATE.DEFAULT)
            Hide(appreciationActiveObjcts);
        if (state == DETAIL_STATE.DEFAULT)
            ShowHidden();
        // The figure belongs to the default view too, so only the picture replaces it.
        skeletonController.Object.IsOn = state != DETAIL_STATE.FULL_PICTUER_VIEW;
        m_CharaPict.Object.IsOn = state == DETAIL_STATE.FULL_PICTUER_VIEW;
        // Position and scale start afresh, or the next view would inherit what the player moved
        // and zoomed in the last.
        movePairentAppreciation_Skeleton.Position = Vector2.Zero;
        Zoom(state == DETAIL_STATE.FULL_PICTUER_VIEW ? startZoomValue_Image : 1);
        Input.AllowsSecondTouch = Input.ImitatesPinch = state != DETAIL_STATE.DEFAULT;
        currentState = state;
        return Task.CompletedTask;
    }

    private void Zoom(float scale) => zoomPairentAppreciation_Skeleton.Scale = new(scale);

    /// <summary>Whoever leafs on meanwhile sees in the end whom he has reached.</summary>
    private void SwipeChange() => this.RunAlone(async () =>
    {
        // The swiper can move on during a flash. If it goes from 3 to 4 while 3 is being shown,
        // the loop runs once more and shows 4.
        while (m_characterData != m_detailDatas[m_charaSwiper.current])
            await Flash(() => ShowCharacter(m_detailDatas[m_charaSwiper.current]));
    });

    /// <summary>Changes the screen behind a flash.</summary>
    private async Task Flash(Func<Task> change)
    {
        // Half of flashTime covers the screen and half uncovers it, 0.1 each. The change is
        // awaited in between, at full cover, so nobody sees it half done.
        allUiFadeBG.Object.IsOn = true;
        await Tween.Run(Object, flashTime / 2, share => SetAlpha(allUiFadeBG, share)).WaitForEnd();
        await change();
        await Tween.Run(Object, flashTime / 2, share => SetAlpha(allUiFadeBG, 1 - share)).WaitForEnd();
        allUiFadeBG.Object.IsOn = false;
    }

    /// <summary>One finger moves, two zoom.</summary>
    private void MoveView()
    {
        var touches = Input.Touches;
        var distance = touches.Length == 2 ? Vector2.Distance(touches[0].Position, touches[1].Position) : 0;
        // The first frame of a pinch only notes the distance, since without an earlier one the
        // scale would jump.
        if (distance > 0 && _pinch > 0)
        {
            // The change counts as a share of the screen's height: at 2000, fingers that part by
            // 200 add 0.1.
            var scale = zoomPairentAppreciation_Skeleton.Scale.X + (distance - _pinch) / Screen.Height;
            Zoom(Math.Clamp(scale, minZoomValue, maxZoomValue));
        }
        else if (touches.Length == 1)
            movePairentAppreciation_Skeleton.Position = Vector2.Clamp(movePairentAppreciation_Skeleton.Position + touches[0].Movement, -m_moveArea, m_moveArea);
        // Anything but two touches stores 0 here, so the next pinch starts anew.
        _pinch = distance;
    }

    private void Hide(List<SceneObject> objects)
    {
        // Only what is on gets noted, so ShowHidden does not light what was off before. Objects
        // noted earlier are already off and are not added twice.
        _hidden.AddRange(objects.Where(static x => x.IsOn));
        _hidden.ForEach(static x => x.IsOn = false);
    }

    private void ShowHidden()
    {
        _hidden.ForEach(static x => x.IsOn = true);
        // Left in the list, these objects would be switched off again by the next Hide, whichever
        // view it served.
        _hidden.Clear();
    }

    private static void SetAlpha(Image image, float alpha) => image.Color = image.Color with { A = alpha };
}
