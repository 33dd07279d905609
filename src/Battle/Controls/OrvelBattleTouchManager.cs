/*
 * Turns raw screen touches into moves, turns and drops of the held block. In each frame
 * ReadTouches brings two tap records up to date, FallBeforeOperate acts on them, and
 * RefleshUIButtonDown then frees the buttons and clears the released taps. That order matters: a
 * release stays visible as Up for just one pass, and a button must still count as pressed while
 * its touch is judged. A tap goes from None to Down to Up and back to None, and a cancelled one
 * skips Up. Requests to drop the block or open the menu are kept in flags until they can be met.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using R3;

namespace Orvel.InGame;

/// <summary>Lets the player handle the held block: drag to move it, tap to turn it, flick down to drop it.</summary>
public sealed partial class OrvelBattleTouchManager : Component
{
    /// <summary>Touches below this height belong to the party.</summary>
    private const float BLOCKOPERATION_OK_RANGE = 420;
    private const float TAP_MERGIN_TOP = 100;
    private const float UsualFlickDistance = 110;
    private const float ORVELOBJ_ROTATEONCE = -30;
    private const float ROTGESTURE_LONGTAP_TIME = 0.2f;
    private const float BLOCK_MOVE_X_MAX = 3;
    private const double MoveSoundPause = 0.15;

    /// <summary>A finger that has gone less far has stayed in its place.</summary>
    private const float Stray = 0.1f;

    /// <summary>
    /// Only the first finger moves or drops the block; the second can merely turn it.
    /// </summary>
    private readonly OrvelTapInfo _first = new(), _second = new();
    private readonly Subject<Unit> _moved = new(), _dropped = new(), _turned = new();
    private float _flickDistance;

    /// <summary>Where the held block was when the first finger went down.</summary>
    private Vector2 _grip;
    /// <summary>
    /// Set when a flick ends, used up by Drop, and cleared when a new block comes.
    /// </summary>
    private bool _isDropAsked;
    /// <summary>
    /// Outlasts the frame: ReadTouches looks at it each time until the menu may open.
    /// </summary>
    private bool _isMenuAsked;
    /// <summary>
    /// The lowest value lets the very first move sound at once.
    /// </summary>
    private double _moveSoundTime = double.MinValue;

    public OrvelBattleMain battleMainObj { get; set; } = null!;
    public InGameMenuManager? InGameMenuManagerObj { get; set; }
    public InGameMenuOpenButtonManager? menuOpenButton { get; set; }

    /// <summary>The enemies' target buttons are to be freed as soon as nobody touches the screen.</summary>
    public bool isNeedMainButtonRefresh { get; set; }

    public Observable<Unit> OnBlockMoveObservable => _moved;
    public Observable<Unit> OnBlockFallObservable => _dropped;
    public Observable<Unit> OnBlockRotatedObservable => _turned;

    private OrvelBattleBlockController Blocks => battleMainObj.blockController;

    /// <summary>Takes the touches of this frame; the driver calls it before anything else.</summary>
    public void ReadTouches()
    {
        var touches = Input.Touches;
        // Goes by place in the list: touches after the first all write to the second record.
        for (var i = 0; i < touches.Length; i++)
            Read(touches[i], i == 0 ? _first : _second);
        foreach (var tap in (ReadOnlySpan<OrvelTapInfo>)[_first, _second])
        {
            // Marked whatever the status, so a tap released in this very frame is covered too; the
            // next press clears it.
            tap.IsTimeUnknown |= Clock.IsFarBehind;
            if (tap.TapStatus == OrvelTapInfo.Status.Down)
                tap.longTapCounter += Clock.RealFrameTime;
        }
        OpenAskedMenu();
    }

    /// <summary>What the player does with the block in this frame.</summary>
    public void FallBeforeOperate()
    {
        if (battleMainObj.isAutoMode || battleMainObj.isTutorialAutoMode() || Blocks.GeneOrvelObject is not { } block)
            return;
        // Runs on the frame of release as well, so the block takes its last sideways step before
        // it is dropped or turned.
        if (_first.TapStatus != OrvelTapInfo.Status.None && !CheckUIButtonDown())
            Move(block);
        // The drop comes first because the flick that asked for it is also a released tap, which
        // would otherwise turn the block.
        if (_isDropAsked && !CheckUIButtonDown())
            Drop(block);
        else if (FindTap() is { } tap && !CheckUIButtonDown())
            Turn(block, tap);
    }

    /// <summary>Drops the block where it hangs.</summary>
    public void Drop(OrvelObject block)
    {
        // Cleared first, so that one flick drops one block. Listeners hear of the drop before the
        // phase changes.
        _isDropAsked = false;
        Blocks.SetFallStatus(new Vector2(block.Object.WorldPosition.X, Blocks.PivotHeight));
        _dropped.OnNext(default);
        battleMainObj.SetPhase(DefineEtc.PhaseType.BlockFalling);
    }

    /// <summary>Once a frame, after the block has been handled: buttons that were let go count as free again.</summary>
    public void RefleshUIButtonDown()
    {
        // One released finger frees the buttons even if the other is still down. Touches that
        // begin over the party never become Down or Up, so the branch below frees the target
        // buttons without waiting for a release.
        if (IsAny(OrvelTapInfo.Status.Up))
            FreeButtons();
        else if (isNeedMainButtonRefresh && !IsAny(OrvelTapInfo.Status.Down))
        {
            battleMainObj.EnemysManagerObj.targetButtonDownReflesh();
            isNeedMainButtonRefresh = false;
        }
        foreach (var tap in (ReadOnlySpan<OrvelTapInfo>)[_first, _second])
            if (tap.TapStatus == OrvelTapInfo.Status.Up)
                tap.TapStatus = OrvelTapInfo.Status.None;
    }

    /// <summary>A new block is neither moved nor held up by what was begun before it came.</summary>
    public void TapStatusReset()
    {
        // A finger still on the screen is ignored from here on, since its moves and its end count
        // only while Down; it must be lifted and pressed again.
        _first.TapStatus = _second.TapStatus = OrvelTapInfo.Status.None;
        _isDropAsked = false;
        FreeButtons();
    }

    /// <summary>The held block lies there, before all enemies.</summary>
    public bool IsOnHeldBlock(Vector2 screen) => Blocks.GeneOrvelObject?.Collider.Contains(ToWorld(screen)) == true;

    /// <summary>Touches mean something else than the block.</summary>
    public bool CheckUIButtonDown() =>
        !battleMainObj.initFinished
        || InGameMenuManagerObj?.isButtonDownIgnore == true
        || menuOpenButton?.isPressed == true
        || battleMainObj.uiController.isTouchDisplayIgnoreStatus()
        || (battleMainObj.IsSoloOrCoop && (battleMainObj.isTutorialFocusSkill || battleMainObj.isTutorialAutoMode()));

    protected override void OnFirstFrame()
    {
        // Without stored options, 110 screen units make a flick.
        _flickDistance = OptionSettingManager.InstanceOrNone?.GetFlickDistance() ?? UsualFlickDistance;
        menuOpenButton?.SetUp(this);
    }

    private void FreeButtons()
    {
        menuOpenButton?.Release();
        battleMainObj.PartyMembersManagerObj.skillButtonDownReflesh();
        battleMainObj.EnemysManagerObj.targetButtonDownReflesh();
        battleMainObj.uiController.UIButtonDownReflesh();
        isNeedMainButtonRefresh = false;
    }

    private void Read(ScreenTouch touch, OrvelTapInfo tap)
    {
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                Begin(touch.Position, tap);
                break;
            case TouchPhase.Moved when tap.TapStatus == OrvelTapInfo.Status.Down:
                tap.TapPosOld = tap.TapPos;
                tap.TapPos = ToWorld(touch.Position);
                tap.isTopMerginTouch |= IsAtTop(touch.Position);
                break;
            // Must stand before the plain end, which would take a cancelled touch for a tap or
            // flick. As no Up follows, the buttons are freed here.
            case TouchPhase.Ended when tap.TapStatus == OrvelTapInfo.Status.Down && touch.IsCancelled:
                tap.TapStatus = OrvelTapInfo.Status.None;
                FreeButtons();
                break;
            case TouchPhase.Ended when tap.TapStatus == OrvelTapInfo.Status.Down:
                // If the finger ended where it was last seen, the old position is kept, and with
                // it the direction of the last step. Were both made equal, the step would be zero,
                // and Move would shift the block sideways at the end of a flick down.
                if (ToWorld(touch.Position) is var last && last != tap.TapPos)
                    (tap.TapPosOld, tap.TapPos) = (tap.TapPos, last);
                tap.TapStatus = OrvelTapInfo.Status.Up;
                if (tap == _first && !CheckUIButtonDown())
                    _isDropAsked = IsFlickDown(touch.Position - tap.ScreenStart);
                break;
        }
    }

    private void Begin(Vector2 place, OrvelTapInfo tap)
    {
        battleMainObj.uimanager.SkipQuestMessage();
        // The quest message is skipped even for touches over the party, but these start no tap.
        if (place.Y < BLOCKOPERATION_OK_RANGE)
            return;
        tap.TapStatus = OrvelTapInfo.Status.Down;
        tap.TapStartPos = tap.TapPos = tap.TapPosOld = ToWorld(place);
        // Kept in screen units beside the world position, because flicks are measured on the
        // screen.
        tap.ScreenStart = place;
        // ReadTouches adds the frame time later in the same call, so the count ends at one normal
        // frame. At 50 frames a second and a late frame of 0.1 s: 0.02 - 0.1 = -0.08, then + 0.1 =
        // 0.02.
        tap.longTapCounter = 1f / Clock.FramesPerSecond - Clock.RealFrameTime; // The finger came at the end of a late frame.
        tap.IsTimeUnknown = false;
        tap.isTopMerginTouch = IsAtTop(place);
        if (tap == _first && battleMainObj.blockController?.GeneOrvelObject is { } held)
            _grip = held.Object.WorldPosition;
    }

    /// <summary>The block follows the finger's way sideways, unless the finger is on its way down.</summary>
    private void Move(OrvelObject block)
    {
        var step = _first.TapPos - _first.TapPosOld;
        // A step of (0.1, -0.3) is steeper down than sideways and is left out; (0.3, -0.1) moves
        // the block.
        if (step.Y < 0 && MathF.Abs(step.X) < -step.Y)
            return;
        if (_first.TapStatus == OrvelTapInfo.Status.Down)
            PointerHold.Keep(block.Object, battleMainObj.mainCamera, -BLOCK_MOVE_X_MAX, BLOCK_MOVE_X_MAX,
                battleMainObj.guideManager.AreaSpriteRendererObject.Object, battleMainObj.OpeGuideDrop, battleMainObj.OpeGuideXMove);
        // Reckoned from where finger and block began, not from single steps, so sideways way left
        // out above is made up by the next step that counts. With the block at 1 and the finger
        // going from 0.5 to 3, the result 3.5 is held at 3.
        var x = Math.Clamp(_grip.X + _first.TapPos.X - _first.TapStartPos.X, -BLOCK_MOVE_X_MAX, BLOCK_MOVE_X_MAX);
        // A resting finger, or one beyond the edge, causes neither sound nor event.
        if (block.Object.WorldPosition.X == x)
            return;
        if (Clock.RealTime - _moveSoundTime > MoveSoundPause)
        {
            battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_BLOCKMOVE);
            _moveSoundTime = Clock.RealTime;
        }
        block.Object.WorldPosition = block.Object.WorldPosition with { X = x };
        _moved.OnNext(default);
    }

    private void Turn(OrvelObject block, OrvelTapInfo tap)
    {
        // A press over 0.2 s is no tap. The distance counts only where a late frame has made the
        // time doubtful: a quick tap that slid 0.5 still turns the block otherwise.
        if (tap.longTapCounter > ROTGESTURE_LONGTAP_TIME || tap.IsTimeUnknown && Vector2.Distance(tap.TapPos, tap.TapStartPos) > Stray)
            return;
        if (battleMainObj.fieldStatusManagerObj.CheckFieldStatus_RotBan())
        {
            battleMainObj.uiController.RotBanViewStart();
            return;
        }
        battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_BLOCKROTATION);
        // The angle jumps by -30 at once, and SwingFrom gets +30, the way back to the old angle.
        block.Object.Angle += ORVELOBJ_ROTATEONCE;
        block.SwingFrom(-ORVELOBJ_ROTATEONCE);
        _turned.OnNext(default);
    }

    /// <summary>
    /// Gives one tap a frame: if both fingers rise together, the first wins and the second is
    /// dropped.
    /// </summary>
    private OrvelTapInfo? FindTap() =>
        _first.TapStatus == OrvelTapInfo.Status.Up ? _first : _second.TapStatus == OrvelTapInfo.Status.Up ? _second : null;

    private bool IsAny(OrvelTapInfo.Status status) => _first.TapStatus == status || _second.TapStatus == status;

    /// <summary>
    /// Down is negative, hence the minus. With a distance of 110, a way of (50, -130) drops the
    /// block, while (150, -130) is too flat. Time plays no part, but a touch that was ever in the
    /// top margin is refused.
    /// </summary>
    private bool IsFlickDown(Vector2 way) => -way.Y > _flickDistance && -way.Y > MathF.Abs(way.X) && !_first.isTopMerginTouch;

    private static bool IsAtTop(Vector2 place) => place.Y > Screen.Height - TAP_MERGIN_TOP;

    private Vector2 ToWorld(Vector2 place) => battleMainObj.mainCamera.FromScreen(place);
}
