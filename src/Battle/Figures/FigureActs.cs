using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What members and enemies have in common when they act or suffer.</summary>
internal static class FigureActs
{
    private const float HurtTime = 0.5f, FlashTime = 0.15f;

    /// <summary>Plays a motion once, then goes on as usual.</summary>
    public static void PlayOnce(this Figure figure, string motion, string usual)
    {
        figure.Play(motion, loops: false);
        figure.Queue(usual, loops: true);
    }

    /// <summary>Flashes white and stays for a moment in the colour of what hurts.</summary>
    public static void ShowHurt(this Figure figure, Color color)
    {
        Tween.Number(figure.Object, 0.9f, 0, FlashTime, x => figure.Whiteness = x);
        Tween.Number(figure.Object, 0, 1, HurtTime, x => figure.Tint = Color.Blend(color, Color.White, x * x));
    }
}
