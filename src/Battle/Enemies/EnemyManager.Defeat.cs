using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The enemy's end: most are knocked out of the picture, a boss gives up with a great show.</summary>
public sealed partial class EnemyManager
{
    private const float TimeOfBlow = 0.15f, FlightTime = 0.4f, FlightLength = 9, PillarTime = 0.8f, LongestPain = 1, FallTime = 0.35f;
    private const float UpToTheRight = 45, UpToTheLeft = 135;

    private static readonly Vector2 LowInPicture = new(0, -1.1f);

    private bool _isEnded;

    /// <summary>Its end is under way, or over.</summary>
    public bool _isDefeating { get; private set; }

    /// <summary>Where the blow sends it, in degrees.</summary>
    public float m_FliedAngle { get; set; }

    /// <summary>A boss has fallen, and the show of its end is not over.</summary>
    public bool isBossBreakAnimPlaying => _isDefeating && !_isEnded;

    /// <param name="attackermanagenum">Who has felled it; −1 when it was nobody of the party.</param>
    public void SetStatusDefeat(int attackermanagenum)
    {
        if (_isDefeating || !isHP0())
            return;
        if (IsBoss && attackermanagenum >= 0 && GetEnemyData.chara_id != 0)
            battlemainobj.PlayVoiceMain(GetEnemyData.chara_id, DefeatVoice + VoiceStep * GetEnemyData.appearance_num);
        Leave();
        _wave.EnemyDefeated();
    }

    /// <summary>Makes sure that a fallen boss ends.</summary>
    public void BeginBossBreak() => SetStatusDefeat(-1);

    /// <summary>Its boss has fallen, and it leaves with it.</summary>
    internal void GiveUpWithBoss()
    {
        if (_isDefeating)
            return;
        (_hp, m_FliedAngle) = (0, positionSettingData.BasePosition.X < 0 ? UpToTheLeft : UpToTheRight);
        Leave();
    }

    private void Leave()
    {
        _isDefeating = true;
        ShowHpAtOnce();
        SetUI(false);
        _targetButton.Object.IsOn = false;
        Start(IsBoss ? GiveUp() : FlyOff());
    }

    private IEnumerator FlyOff()
    {
        try
        {
            if (EnemyForEffectObj is not { } body)
                yield break;
            body.Play("damage", stays: true);
            body.PlayEffect(EnemyEffect.smoke);
            yield return Wait.Seconds(TimeOfBlow);
            var way = new Vector2(MathF.Cos(float.DegreesToRadians(m_FliedAngle)), MathF.Sin(float.DegreesToRadians(m_FliedAngle))) * FlightLength * ViewScale;
            for (var time = 0f; time < FlightTime; time += Clock.RealFrameTime)
            {
                body.Object.WorldPosition += way * (Clock.RealFrameTime / FlightTime);
                body.Object.Angle += 1080 * Clock.RealFrameTime;
                yield return null;
            }
            battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_ENEMY_DEFEAT_ZAKO);
            _wave.ShowLanding(body);
            body.Object.IsOn = false;
            yield return Wait.Seconds(PillarTime);
        }
        finally { _isEnded = true; }
    }

    private IEnumerator GiveUp()
    {
        _wave.IsBossFinishing = true;
        try
        {
            if (EnemyForEffectObj is not { } body)
                yield break;
            body.Play("damage", stays: true);
            for (var time = 0f; time < LongestPain && battlemainobj.CameraMoveObj.IsFocusCenterProcess; time += Clock.FrameTime)
                yield return null;
            var isBreaking = body.BossType == EnemyForEffect.BossTypeDef.TypeA;
            if (!isBreaking)
                Start(Sink(body));
            yield return Wait.Seconds(FallTime);
            battlemainobj.PlaySEMain(isBreaking ? DefineAudio.ASSETNAME_SE_ENEMY_DEFEAT_BOSS2 : DefineAudio.ASSETNAME_SE_ENEMY_DEFEAT_BOSS);
            body.PlayBossBreakAnim();
            while (body.isPlayingBossBreakAnim)
                yield return null;
            body.Object.IsOn = false;
        }
        finally { (_wave.IsBossFinishing, _isEnded) = (false, true); }
    }

    /// <summary>Down to where it has a long way into the sky. There it stays in the picture, although the camera goes back.</summary>
    private IEnumerator Sink(EnemyForEffect body)
    {
        var view = _wave.CameraOf(body).Object;
        var (from, to) = (body.Object.WorldPosition - view.WorldPosition, LowInPicture * ViewScale);
        for (var time = 0f; body.Object.IsOn; time += Clock.FrameTime)
        {
            body.Object.WorldPosition = view.WorldPosition + Vector2.Lerp(from, to, MathF.Pow(Math.Min(1, time / FallTime), 2));
            yield return null;
        }
    }
}
