using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>What a film lets the player hope for. It may promise too little.</summary>
/// <param name="Star">The star that falls at the beginning.</param>
/// <param name="ShownRarity">What the best stone seems to be worth at first.</param>
public sealed record GachaOmen(GachaOmen.EGachaShoootingStarType Star, int ShownRarity)
{
    public enum EGachaShoootingStarType
    {
        /// <summary>Silver.</summary>
        TYPE_A = 0,

        /// <summary>Gold.</summary>
        TYPE_B = 1,

        /// <summary>Gold, above a tower.</summary>
        TYPE_C = 2,

        /// <summary>A rainbow, and a friend who sees it too.</summary>
        TYPE_D = 3,
    }

    /// <param name="rarities">Of all cards, the best first.</param>
    /// <param name="hoped">Of the cards that nobody had promised.</param>
    public static GachaOmen Choose(IReadOnlyList<int> rarities, IReadOnlyCollection<int> hoped)
    {
        var (best, good) = (hoped.Count(static rarity => rarity == 3), hoped.Count(static rarity => rarity == 2));
        var star = StarFor(best, good, RandomSource.Shared.Next(0, 100));
        var doubt = best == 1 && star != EGachaShoootingStarType.TYPE_D ? RandomSource.Shared.Next(0, 100) : 100;
        return new GachaOmen(star, doubt < 5 ? 1 : doubt < 15 ? 2 : rarities[0]);
    }

    private static EGachaShoootingStarType StarFor(int best, int good, int roll) => (best, good) switch
    {
        (0, >= 3) => roll < 10 ? EGachaShoootingStarType.TYPE_A : roll < 31 ? EGachaShoootingStarType.TYPE_B : EGachaShoootingStarType.TYPE_C,
        (0, _) => roll < 20 ? EGachaShoootingStarType.TYPE_B : EGachaShoootingStarType.TYPE_A,
        _ => roll < 5 ? EGachaShoootingStarType.TYPE_A : roll < 21 ? EGachaShoootingStarType.TYPE_D : roll < 61 ? EGachaShoootingStarType.TYPE_C : EGachaShoootingStarType.TYPE_B,
    };
}
