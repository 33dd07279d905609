using System.Numerics;
using Orvel.Engine;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Shows beside the own tower how high another player stands, and what he can still bear.</summary>
public sealed class CoopOtherPlayerLine : Component
{
    /// <summary>So many meters below and above the own line it stays.</summary>
    private const float LINE_MIN_Y = 60, LINE_MAX_Y = 20;

    private const float Glide = 0.15f;

    private readonly Label meterText = null!;
    private readonly Image hpBar = null!;
    private readonly Figure skeletonGraphic = null!;
    private readonly StampIconPresenter stampIcon = null!;

    private CoopOrvelBattleMain? _battle;
    private CoopPlayerData _player = null!;

    public void SetUp(CoopOrvelBattleMain battle, CoopPlayerData player)
    {
        (_battle, _player) = (battle, player);
        skeletonGraphic.ShowMiniature(player);
    }

    public void ShowStamp(int stamp) => stampIcon.Pop(stamp);

    protected override void OnFrame()
    {
        if (_battle is not { initFinished: true })
            return;
        Object.Scale = _player == _battle.MyPlayerData || _battle.IsStartDirecting || _battle.isSettled ? Vector2.Zero : Vector2.One;
        meterText.Text = $"{_player.heightMeter}";
        var share = Math.Clamp(_player.currentHp / (float)_player.maxHp, 0, 1);
        hpBar.FillAmount = share;
        skeletonGraphic.Color = share > 0 ? Color.White : new Color(0.5f, 0.5f, 0.5f);
        var line = _battle.LineManagerObj.lineCheckMoveY.WorldPosition.Y;
        var top = Math.Clamp(_player.heightPos, line - LINE_MIN_Y * LineManager.OneMeter, line + LINE_MAX_Y * LineManager.OneMeter);
        var height = this.Above<Canvas>()!.FromScreen(_battle.mainCamera.ToScreen(new Vector2(0, top))).Y;
        Object.WorldPosition = Object.WorldPosition with { Y = float.Lerp(Object.WorldPosition.Y, height, Glide) };
    }
}
