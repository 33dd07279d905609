using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What is seen and cleared when enemies fall.</summary>
public sealed partial class EnemysManager
{
    private const float WhiteOutStart = 0.5f, WhiteOutStill = 1, WhiteOutEnd = 1.5f;

    private readonly Prefab _landing = null!;
    private readonly ClipPlayer _whiteFlash = null!;

    /// <summary>Nobody stays without the boss, and with the last wave the field is cleared for the result.</summary>
    internal void EnemyDefeated()
    {
        if (!isDefeatWave())
            return;
        foreach (var enemy in EnemyList)
            enemy.GiveUpWithBoss();
        if (isLastWave())
            battlemainobj.ClearField();
    }

    /// <summary>A column of light where a beaten enemy has left the picture.</summary>
    internal void ShowLanding(EnemyForEffect body) => _landing.Make().WorldPosition = body.Object.WorldPosition;

    internal void FlashWhite() => _whiteFlash.Play();

    /// <summary>A boss vanishes in the light.</summary>
    internal void WhiteOut()
    {
        if (FadeManager.InstanceOrNone is { } fades)
            Start(WhiteOut(fades));
    }

    /// <summary>If the battle is won with it, the result takes the white away when it is ready.</summary>
    private IEnumerator WhiteOut(FadeManager fades)
    {
        fades.WhiteFadeIn(WhiteOutStart);
        yield return Wait.Seconds(WhiteOutStart + WhiteOutStill);
        if (!battlemainobj.uimanager.isWinUIView)
            fades.WhiteFadeOut(WhiteOutEnd);
    }
}
