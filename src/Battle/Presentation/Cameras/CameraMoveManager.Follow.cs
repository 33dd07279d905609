using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The main camera follows the structure to its next line.</summary>
public sealed partial class CameraMoveManager
{
    /// <summary>Growth of the picture for each unit of height, and its limits.</summary>
    private readonly float _sizeUpFactor = 0.334f, _smallestSize = 5.5f, _largestSize = 8.2f;

    private float _initialSize;

    /// <summary>The run of the enemies has come to where the camera may follow.</summary>
    public bool IsMainCameraCorrection { get; set; }

    /// <summary>The follow goes on; a step that arrives lowers it.</summary>
    public bool IsLineMove { get; set; }

    /// <summary>The size from which on the line keeps its place in the picture.</summary>
    public void SetInitMainCamTrans(float size) => _initialSize = size;

    /// <summary>Starts the follow, unless one runs; whoever waits for it waits for the driver's <see cref="OrvelBattleMain.isCameraMove"/>.</summary>
    /// <param name="enemyRunAwayDelay">More than 0 lets the enemies run first, and the camera take its time.</param>
    public void MoveToAttackLineAsyncStart(float enemyRunAwayDelay)
    {
        if (_battlemainobj.isCameraMove)
            return;
        _battlemainobj.isCameraMove = true;
        Start(FallToOrvelTopPos(enemyRunAwayDelay > 0));
    }

    /// <summary>The height at which the next line is where it was at first.</summary>
    public float GetNextLineHeight(float cameraSize)
    {
        var lines = _battlemainobj.LineManagerObj;
        return lines.MovePos.WorldPosition.Y - lines.DistanceLineToCameraFirst * cameraSize / (_initialSize > 0 ? _initialSize : _battlemainobj.MainCameraSize);
    }

    /// <summary>The height at which a follow will end.</summary>
    public float GetNextLineHeight()
    {
        var size = _smallestSize + GrowthAt(GetNextLineHeight(0));
        return GetNextLineHeight(Math.Clamp(_smallestSize + GrowthAt(GetNextLineHeight(size)), _smallestSize, _largestSize));
    }

    private float GrowthAt(float height) =>
        (height - _battlemainobj.MainCameraSizeUp_CompareButtom - _battlemainobj.modelData.StageData!.camera_size_up_start) * _sizeUpFactor;

    private IEnumerator FallToOrvelTopPos(bool afterEnemies)
    {
        try
        {
            while (IsFocusCenterProcess)
                yield return null;
            _battlemainobj.MainCameraSizeUp_CompareTop = _battlemainobj.blockController.GetFallPosY();
            _battlemainobj.MainCameraTransformUpdate_LastParamTempSave();
            while (afterEnemies && !IsMainCameraCorrection)
                yield return null;
            _battlemainobj.MainCameraSizeUp_CompareTop = _battlemainobj.blockController.GetFallPosY();
            IsLineMove = true;
            _battlemainobj.Init_MainCameraTransformUpdate_SumParam();
            _battlemainobj.MainCameraTransformUpdate_LastParamTempLoad();
            yield return Follow(afterEnemies ? OrvelBattleMain.CAMERASIZESUM_HOSEI_WAIT_FORENEMYRUNAWAY : OrvelBattleMain.CAMERASIZESUM_HOSEI_WAIT);
        }
        finally { _battlemainobj.isCameraMove = IsLineMove = false; }
    }

    /// <summary>Takes a step for each thirtieth of a scaled second, until one changes nothing.</summary>
    private IEnumerator Follow(float duration)
    {
        for (var time = OrvelBattleMain.CAMERAMOVE_BASETIMESTEP; ; time += Clock.FrameTime)
        {
            for (; time > OrvelBattleMain.CAMERAMOVE_BASETIMESTEP / 2; time -= OrvelBattleMain.CAMERAMOVE_BASETIMESTEP)
            {
                var (position, size) = (_battlemainobj.mainCameraPositionBase, _battlemainobj.SettedMainCameraSize);
                _battlemainobj.MainCameraTransformUpdate(duration);
                if (!IsMoveCameraCheck(size, position))
                    yield break;
            }
            yield return null;
        }
    }

    private bool IsMoveCameraCheck(float size, Vector2 position) =>
        IsLineMove && (_battlemainobj.mainCameraPositionBase != position || _battlemainobj.SettedMainCameraSize != size);
}
