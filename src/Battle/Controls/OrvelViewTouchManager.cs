/*
 * Moves the battle camera's height by finger. Setup must run first, since limiting and showing a
 * height need the battle. Presses and drags only record the finger in view units; OnFrame turns
 * that into a height, and after release a fading glide carries it on.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Scrolls the view of the whole structure: it follows the finger and glides on after it.</summary>
public sealed class OrvelViewTouchManager : Component, IPointerTarget, IDragTarget
{
    private const float ViewUnitsPerPixel = 1 / 192f, KeptPerFrame = 0.9f, StopsBelow = 1e-5f;

    private OrvelBattleMain _battle = null!;
    private bool _isHeld;
    private float _finger, _fingerBefore, _fingerTwoBefore, _fingerStart;
    private float _height, _homeHeight, _top, _glide;

    /// <param name="isViewMenu">Opened from the pause menu, the view begins where the camera is; else at the ground.</param>
    public void Setup(OrvelBattleMain battle, bool isViewMenu)
    {
        _battle = battle;
        _homeHeight = battle.mainCameraPositionBase.Y;
        _top = battle.blockController.GetOrvelMaxY();
        _isHeld = false;
        _glide = 0;
        Show(isViewMenu ? _homeHeight : 0);
    }

    public void ResetStartView()
    {
        _isHeld = false;
        _glide = 0;
        Show(_homeHeight);
    }

    public void PointerPressed(Pointer pointer)
    {
        _glide = 0;
        _isHeld = true;
        _finger = _fingerBefore = _fingerTwoBefore = _fingerStart = HeightOf(pointer);
    }

    public void Dragged(Pointer pointer)
    {
        if (_isHeld)
            _finger = HeightOf(pointer);
    }

    public void PointerReleased(Pointer pointer) => LetGo();

    public void PointerLeft(Pointer pointer) => LetGo();

    protected override void OnFrame()
    {
        if (_isHeld)
        {
            (_fingerTwoBefore, _fingerBefore) = (_fingerBefore, _finger);
            // _height stays as it was at the press, because the offset already covers the whole
            // drag; storing the sum would add it again each frame.
            Show(Limit(_height + _fingerStart - _finger), keeps: true);
        }
        else if (MathF.Abs(_glide) >= StopsBelow)
        {
            _glide *= KeptPerFrame;
            Show(Limit(_height + _glide));
        }
    }

    private static float HeightOf(Pointer pointer) => pointer.Position.Y * ViewUnitsPerPixel;

    /// <summary>
    /// The inner Max keeps the upper bound from falling under 0, where Clamp would throw.
    /// </summary>
    private float Limit(float height) => Math.Clamp(height, 0, MathF.Max(0, _top + _battle.mainCamera.Size));

    private void LetGo()
    {
        // If release and leaving both follow one press, the second must not add the drag again.
        if (!_isHeld)
            return;
        _isHeld = false;
        _height = Limit(_height + _fingerStart - _finger);
        // Travel over the last frames: a finger going from 2.0 to 1.9 gives 0.1, so the next frame
        // climbs 0.09.
        _glide = _fingerTwoBefore - _finger;
    }

    private void Show(float height, bool keeps = false)
    {
        if (!keeps)
            _height = height;
        _battle.MainCameraTransformUpdateForViewMode(height);
    }
}
