/*
 * Moves and sizes the camera as the structure grows. Init_MainCameraTransformUpdate_SumParam
 * starts a move by clearing both clocks; each MainCameraTransformUpdate then finds the target
 * height and its growth, and lets Widen and Rise blend towards them from the last values. Widen
 * has to run before Rise, because it reads the scroll clock that Rise advances. InitCamera must
 * have set the base position first, since resting and rising both start from it.
 */
using System.Numerics;

namespace Orvel.InGame;

/// <summary>The camera rises and widens with the structure, so that its top and the next line stay in view.</summary>
public abstract partial class OrvelBattleMain
{
    /// <summary>
    /// Seconds that one step adds to a clock; a wait of 1.6666651 thus takes about 50 steps, and
    /// one of 3.3333302 about 100.
    /// </summary>
    public const float CAMERAMOVE_BASETIMESTEP = 0.0333333f;
    public const float CAMERASIZESUM_HOSEI_WAIT = 1.6666651f;
    public const float CAMERASIZESUM_HOSEI_WAIT_FORENEMYRUNAWAY = 3.3333302f;
    public const float DEFAULT_MATCHSUB_CAMERA_SIZE = 10.12f;

    private const float MOVE_THRESHOLD = 0.002f, RestingHeight = -0.15f, SameHeight = 0.01f;

    private float _scrollTime, _sizeTime;
    private float _lastHeight, _lastGrowth;
    private float _savedHeight, _savedGrowth;

    public Vector2 mainCameraPositionBase { get; set; }
    public Vector2 gameStartMainCameraPositionBase { get; private set; }
    public float BaseCameraSize { get; private set; }
    public float SettedMainCameraSize { get; set; }

    /// <summary>Where the widening is measured from, and the drop point when the last move began.</summary>
    public float MainCameraSizeUp_CompareButtom { get; set; }
    public float MainCameraSizeUp_CompareTop { get; set; }

    public float MainCameraSize => IsMatchOpponentOrvel ? DEFAULT_MATCHSUB_CAMERA_SIZE : modelData.StageData!.camera_size;

    public void Init_MainCameraTransformUpdate_SumParam() => _scrollTime = _sizeTime = 0;

    /// <summary>
    /// Keeps a single pair of height and growth, without the clocks; a second save overwrites the
    /// first.
    /// </summary>
    public void MainCameraTransformUpdate_LastParamTempSave() => (_savedHeight, _savedGrowth) = (_lastHeight, _lastGrowth);

    public void MainCameraTransformUpdate_LastParamTempLoad() => (_lastHeight, _lastGrowth) = (_savedHeight, _savedGrowth);

    /// <summary>One step of the follow, which takes so many seconds in all. A step is a thirtieth of a scaled second; at high speed a frame takes several.</summary>
    public void MainCameraTransformUpdate(float cameraSizeHoseiWait)
    {
        LineManagerObj.SetDistanceCameraToLine();
        var target = CameraMoveObj.GetNextLineHeight(mainCamera.Size);
        var growth = GrowthAt(target);
        // A negative growth means that the structure is still too low to widen the view. The
        // camera then goes to its base position, while its size, the clocks and the last values
        // stay as they are.
        if (growth < 0 || (MathF.Abs(target - mainCameraPositionBase.Y) <= SameHeight && target <= RestingHeight))
        {
            CameraMoveObj.SetCameraPositionALL(mainCameraPositionBase);
            return;
        }
        Widen(growth, cameraSizeHoseiWait);
        Rise(target, cameraSizeHoseiWait);
    }

    /// <summary>Places the camera for the view of the whole structure.</summary>
    public void MainCameraTransformUpdateForViewMode(float height)
    {
        LineManagerObj.SetDistanceCameraToLine();
        if (height <= RestingHeight && MathF.Abs(height - mainCameraPositionBase.Y) <= SameHeight)
        {
            CameraMoveObj.SetCameraPositionALL(mainCameraPositionBase);
            return;
        }
        (_lastGrowth, _lastHeight) = (GrowthAt(height), height);
        // There is no blend here. Height and growth have just been stored as the last values, so
        // the next followed move starts from this view.
        CameraMoveObj.SetCameraSizeALL(MainCameraSize + _lastGrowth);
        CameraMoveObj.SetCameraPositionALL(mainCameraPositionBase with { Y = height });
    }

    /// <summary>How far the drop point must rise to hang over the next line.</summary>
    public float GetFallNeedMoveY() =>
        blockController.GetFallNeedMoveY(LineManagerObj.MovePos.WorldPosition.Y, mainCamera.Size / MainCameraSize);

    public void CameraShakeOnBlock() => CameraMoveObj.CameraShakeOnBlock();

    public void CameraShake() => CameraMoveObj.CameraShake();

    private void InitCamera()
    {
        if (IsMatchOpponentOrvel)
            AddgeneOrvelObjectPosition = new Vector2(baseGroundManager.Object.WorldPosition.X, 0);
        mainCameraPositionBase = gameStartMainCameraPositionBase = mainCamera.Object.WorldPosition;
        CameraMoveObj.SetCameraSizeALL(MainCameraSize);
        // Read back after the size has been set, so these two lines must keep their order.
        BaseCameraSize = mainCamera.Size;
        CameraMoveObj.SetCanvasOriginalRenderMode(UICanvas, UIBackCanvas, EnemysManagerObj);
        CameraMoveObj.m_EffectCameraMng.SetBattleMain(this);
    }

    /// <summary>
    /// With a factor of 0.5, CompareButtom 1 and start 2, height 7 gives 0.5 * (7 - 1 - 2) = 2, and
    /// any height below 3 gives a negative growth. With a camera size of 10 and a maximum of 14 the
    /// growth stops at 4. For the opponent's view the maximum is scaled by 10.12 / 10, which makes
    /// the limit 4.048.
    /// </summary>
    private float GrowthAt(float height)
    {
        var stage = modelData.StageData!;
        var scale = IsMatchOpponentOrvel ? DEFAULT_MATCHSUB_CAMERA_SIZE / stage.camera_size : 1;
        var growth = stage.camera_size_up_factor * (height - MainCameraSizeUp_CompareButtom - stage.camera_size_up_start);
        return MathF.Min(growth, scale * stage.camera_size_up_max - MainCameraSize);
    }

    private void Widen(float growth, float wait)
    {
        // Once the size clock has passed the wait, the growth is taken over without a blend.
        if (_sizeTime <= wait)
        {
            _sizeTime += CAMERAMOVE_BASETIMESTEP;
            growth = float.Lerp(_lastGrowth, growth, MathF.Min(1, _scrollTime / wait));
        }
        CameraMoveObj.SetCameraSizeALL(MainCameraSize + growth);
        _lastGrowth = growth;
    }

    private void Rise(float target, float wait)
    {
        var height = target;
        if (_scrollTime <= wait)
        {
            _scrollTime += CAMERAMOVE_BASETIMESTEP;
            // The blend starts from the previous step's height, so it compounds. From 0 to 10 with
            // a wait of 50 steps, the first step reaches 0.2, and the second covers 4 percent of
            // the remaining 9.8 and reaches 0.592.
            height = float.Lerp(_lastHeight, target, MathF.Min(1, _scrollTime / wait));
        }
        var step = height - _lastHeight;
        // A tiny step counts as arrival: from 4.999 to 5 at half share the step is 0.0005, so the
        // height jumps to 5 and the move ends. The first step is exempt, because its small share
        // makes even a long way look short.
        if (_scrollTime > CAMERAMOVE_BASETIMESTEP && _scrollTime <= wait && step != 0 && MathF.Abs(step) < MOVE_THRESHOLD)
        {
            height = target;
            _scrollTime = 0;
            CameraMoveObj.IsLineMove = false;
        }
        _lastHeight = height;
        CameraMoveObj.SetCameraPositionALL(mainCameraPositionBase with { Y = height });
    }
}
