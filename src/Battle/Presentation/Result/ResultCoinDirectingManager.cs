/*
 * Runs the coin total up within a second, clinking on the way. SetResult must come before
 * DrawFirst, because Show reads _data.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Counts the coins in.</summary>
public sealed class ResultCoinDirectingManager : ResultDirecting
{
    private const float SoundsApart = 0.03f;

    private readonly Label _get = null!, _coins = null!;

    private GameResultManager.CResultData _data = null!;
    private float _nextSound;

    protected override float Duration => 1;

    public void SetResult(GameResultManager.CResultData data)
    {
        _data = data;
        _get.Text = "+" + DefineTexts.Num2TextAddComma(data.CoinGet);
    }

    protected override void Show(float share)
    {
        // With 1,000 coins before and 250 gained, half the way shows 1,125; fractions of a coin
        // are cut off.
        _coins.Text = DefineTexts.Num2TextAddComma(_data.Coins + (long)(_data.CoinGet * share));
        if (share is > 0 and < 1)
            Clink();
    }

    private void Clink()
    {
        _nextSound -= Clock.FrameTime;
        if (_nextSound > 0)
            return;
        // Adding to the remainder instead of setting it anew carries a late frame over into the
        // next gap.
        _nextSound += SoundsApart;
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_RESULT_MONEY);
    }
}
