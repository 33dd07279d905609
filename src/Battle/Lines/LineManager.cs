using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// The two lines over the stage, and the measure of all heights. Reaching the attack line lets the party strike; reaching
/// the goal line locks what stands.
/// </summary>
public partial class LineManager : Component
{
    /// <summary>A meter in world units.</summary>
    public const float OneMeter = 0.064f;

    /// <summary>The object by which the scene marks height lies ten meters above the ground.</summary>
    private const float ZeroMetorHosei = -10 * OneMeter;

    private RisingLine _goal = new(0, 0, 0), _attack = new(0, 0, 0);
    private bool _isLineReached;

    protected OrvelBattleMain _battlemainobj { get; private set; } = null!;

    public SceneObject lineCheckBase { get; set; } = null!;

    /// <summary>Stands at the current line.</summary>
    public SceneObject lineCheckMoveY { get; set; } = null!;

    /// <summary>Keeps its place in the picture while camera and line rise.</summary>
    public SceneObject MovePos { get; set; } = null!;

    /// <summary>How high it was over the camera at first; -1 until it has been measured.</summary>
    public float DistanceLineToCameraFirst { get; private set; } = -1;

    public bool initFinished { get; private set; }

    public int RizeCount_Goal
    {
        get => _goal.RizeCount;
        set => _goal.RizeCount = value;
    }

    public int RizeCount_Attack
    {
        get => _attack.RizeCount;
        set => _attack.RizeCount = value;
    }

    public void Init(OrvelBattleMain driver)
    {
        _battlemainobj = driver;
        var stage = driver.modelData.StageData!;
        _goal = new RisingLine(stage.goal_line_height, stage.goal_line_rize, stage.goal_line_rize_add);
        _attack = new RisingLine(stage.attack_line_height, stage.attack_line_rize, stage.attack_line_rize_add);
        ResetLine();
        initFinished = true;
    }

    public void ResetLine()
    {
        _isLineReached = false;
        RizeCount_Goal = RizeCount_Attack = 0;
        PosUpdate();
        UpdateHeightText();
    }

    public void RiseLine_Goal() => Rise(_goal);

    public void RiseLine_Attack() => Rise(_attack);

    /// <summary>Lowers the attack line after the structure has lost height. True when it has moved.</summary>
    public bool RefleshRizeLine()
    {
        _isLineReached = false;
        var next = _attack.CountReached(GetNowOrvelHeightMeter()) + 1;
        if (RizeCount_Attack <= next)
            return false;
        RizeCount_Attack = next;
        RizeCount_Goal = _goal.CountReached(_attack.Height - 1);
        PosUpdate();
        UnvisibleLine(false);
        VisibleLine();
        return true;
    }

    /// <summary>The goal line is the one to reach next.</summary>
    public bool isGoalLineMode() => _goal.Height <= _attack.Height;

    public static float GetOneMeter() => OneMeter;

    public float GetZeroMeterHeight() => lineCheckBase.WorldPosition.Y + ZeroMetorHosei;

    public int GetNowOrvelHeightMeter() => initFinished ? ToMeter(_battlemainobj.stabledNowBlockY) : 0;

    public int GetMaxOrvelHeightMeter() => ToMeter(_battlemainobj.stabledMaxBlockY);

    public int GetHeightMeter_Attack() => _attack.Height;

    public bool isHitOrvelObject_Goal() => IsReached(_goal);

    public bool isHitOrvelObject_Attack() => IsReached(_attack);

    /// <summary>How many attack lines the structure has passed at once.</summary>
    public int GetAttackLineOverCount() => _attack.CountReached(GetNowOrvelHeightMeter()) - RizeCount_Attack;

    /// <summary>Height of the highest attack line that the structure has reached.</summary>
    public int CheckOrvelOverLineAttackMetor() => _attack.HeightReached(GetNowOrvelHeightMeter());

    /// <summary>Whether a goal line has stood, or stands, at this height.</summary>
    public bool CheckGoalLineMeter(int meter) => _goal.IsLevel(meter);

    /// <summary>Measures once how high the line stands over the camera.</summary>
    public void SetDistanceCameraToLine()
    {
        if (DistanceLineToCameraFirst < 0)
            DistanceLineToCameraFirst = MovePos.WorldPosition.Y - _battlemainobj.mainCameraPositionBase.Y;
    }

    public Vector2 GetLineScreenPoint() => _battlemainobj.mainCamera.ToScreen(lineCheckMoveY.WorldPosition);

    private void Rise(RisingLine line)
    {
        _isLineReached = false;
        line.RizeCount++;
    }

    /// <summary>Once reached, the line counts as reached until it moves, whatever falls off meanwhile.</summary>
    private bool IsReached(RisingLine line)
    {
        _isLineReached |= GetNowOrvelHeightMeter() >= line.Height;
        if (_isLineReached)
            PlayVoiceOrvelHeight(line.Height);
        return _isLineReached;
    }

    /// <summary>Whole meters; the smallest share is forgiven, so that a block of exactly a meter counts as one.</summary>
    private int ToMeter(float y) => (int)((MathF.Max(y, GetZeroMeterHeight()) - GetZeroMeterHeight()) / OneMeter + 1e-3f);

    private void PlayVoiceOrvelHeight(int meter) => _battlemainobj.Cheer(meter switch
    {
        <= 99 => DefineAudio.VOICE_ID_QUESTBATTLE_ORVELHEIGHT_1,
        <= 174 => DefineAudio.VOICE_ID_QUESTBATTLE_ORVELHEIGHT_2,
        _ => DefineAudio.VOICE_ID_QUESTBATTLE_ORVELHEIGHT_3,
    }, HeightVoicePriority);
}
