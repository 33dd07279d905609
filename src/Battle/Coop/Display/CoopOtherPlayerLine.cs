/*
 * Each frame OnFrame turns the player's height into a canvas place, kept in Height, and redraws
 * his health, meters and face. It moves nothing sideways or up itself: CoopLineManager reads
 * Height in its late frame, spreads the markers that crowd each other, and hands the result back
 * through GlideTo. SetUp has to come first, as without a battle whose initFinished is set no frame
 * does anything.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Shows beside the own tower how high another player stands, what he can still bear, and how he takes it.</summary>
public sealed class CoopOtherPlayerLine : Component
{
    /// <summary>So many meters below and above the own line it stays.</summary>
    private const float LINE_MIN_Y = 60, LINE_MAX_Y = 20;

    private const float Glide = 0.15f, lineScaleRatio = 1.2f, lineScaleAnimationTime = 0.2f;
    private const double faceResetTime = 2;

    private readonly SceneObject scaleTrans = null!;
    private readonly Label meterText = null!;
    private readonly Image hpBar = null!;
    private readonly Figure skeletonGraphic = null!;
    private readonly StampIconPresenter stampIcon = null!;

    private CoopOrvelBattleMain? _battle;
    private CoopPlayerData _player = null!;
    private int _toldHeight, _toldDamage;
    private float _meters;
    private double _faceEnd;

    /// <summary>Where the top of his tower is on the canvas.</summary>
    public float Height { get; private set; }

    public void SetUp(CoopOrvelBattleMain battle, CoopPlayerData player)
    {
        (_battle, _player) = (battle, player);
        skeletonGraphic.ShowMiniature(player);
    }

    /// <summary>Over the lines of the others, who may stand as high.</summary>
    public void ShowStamp(int stamp)
    {
        Object.MoveToFront();
        stampIcon.Pop(stamp);
    }

    /// <summary>
    /// Called once a frame, it covers 15% of the way that is left: 100 units off becomes 85, then
    /// 72.25. X stays as it is.
    /// </summary>
    internal void GlideTo(float height) =>
        Object.WorldPosition = Object.WorldPosition with { Y = float.Lerp(Object.WorldPosition.Y, height, Glide) };

    protected override void OnFrame()
    {
        if (_battle is not { initFinished: true })
            return;
        // Hidden by scale, not switched off: the steps below still run, so height, health and told
        // values keep up until it is seen again.
        Object.Scale = _battle.LineManagerObj.IsLineShown && !_battle.isSettled ? Vector2.One : Vector2.Zero;
        var line = _battle.LineManagerObj.lineCheckMoveY.WorldPosition.Y;
        // With the line at 100 m, a player at 10 m is shown at 40 m and one at 150 m at 120 m; the
        // label still gives his real meters.
        var top = Math.Clamp(_player.heightPos, line - LINE_MIN_Y * LineManager.OneMeter, line + LINE_MAX_Y * LineManager.OneMeter);
        Height = this.Above<Canvas>()!.FromScreen(_battle.mainCamera.ToScreen(new Vector2(0, top))).Y;
        ShowHp();
        Follow();
        _meters = float.Lerp(_meters, _player.heightMeter, Glide);
        meterText.Text = $"{MathF.Round(_meters)}";
    }

    private void ShowHp()
    {
        // 30 of 120 fills a quarter; below zero counts as empty, which also turns the figure grey.
        var share = Math.Clamp(_player.currentHp / (float)_player.maxHp, 0, 1);
        hpBar.FillAmount = share;
        skeletonGraphic.Color = share > 0 ? Color.White : new Color(0.5f, 0.5f, 0.5f);
    }

    /// <summary>His face tells what has just happened to him.</summary>
    private void Follow()
    {
        // Only the first case that fits counts, so a change of height hides a blow dealt in the
        // same frame. At no health the hurt face is renewed each frame and cannot run out. A
        // _faceEnd of 0 means that the normal face is already back.
        if (_player.heightMeter != _toldHeight)
        {
            ShowFace(_player.heightMeter > _toldHeight ? "face_joy" : "face_hurt");
            Tween.Scale(scaleTrans, new Vector2(lineScaleRatio), lineScaleAnimationTime).Then(() => Tween.Scale(scaleTrans, Vector2.One, lineScaleAnimationTime));
        }
        else if (_player.totalDamage != _toldDamage)
            ShowFace("face_attack");
        else if (_player.currentHp < 1)
            ShowFace("face_hurt");
        else if (_faceEnd != 0 && Clock.Time > _faceEnd)
            (_, _faceEnd) = (skeletonGraphic.Show("face", "face_normal"), 0);
        (_toldHeight, _toldDamage) = (_player.heightMeter, _player.totalDamage);
    }

    private void ShowFace(string face)
    {
        skeletonGraphic.Show("face", face);
        _faceEnd = Clock.Time + faceResetTime;
    }
}
