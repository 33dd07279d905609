namespace Orvel.Server.Rules;

static class Lot
{
    /// <summary>Draws one of the things, each as likely as its weight.</summary>
    /// <param name="weight">By the place of the thing.</param>
    public static T Draw<T>(Random dice, IReadOnlyList<T> things, Func<int, double> weight)
    {
        var weights = Enumerable.Range(0, things.Count).Select(weight).ToArray();
        var point = dice.NextDouble() * weights.Sum();
        for (var place = 0; place < things.Count - 1; place++)
        {
            point -= weights[place];
            if (point < 0)
                return things[place];
        }
        return things[^1];
    }
}
