using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Warns whoever comes back to a battle that has gone on without him. It goes by itself.</summary>
public sealed class AwayWarningWindowManager : InGameDialogBase
{
    private const float DISPLAY_DURATION = 5;

    private readonly Label countDownText = null!;
    private float _time;

    public override void Setup(OrvelBattleMain battle)
    {
        base.Setup(battle);
        CountDown();
    }

    public void OnButtonOK() => Choose();

    public override void BackKey() => OnButtonOK();

    protected override void OnFrame()
    {
        base.OnFrame();
        _time += Clock.RealFrameTime;
        CountDown();
        if (_time >= DISPLAY_DURATION)
            Hide();
    }

    private void CountDown() => countDownText.Text = DefineTexts.INGAME_AWAY_WARNING_COUNTDOWNFORMAT((int)MathF.Ceiling(MathF.Max(0, DISPLAY_DURATION - _time)));
}
