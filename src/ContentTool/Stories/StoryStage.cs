namespace Orvel.ContentTool;

/// <summary>Who stands where while a scene is being translated. Three frames show people; whoever moves takes the frame along.</summary>
internal sealed class StoryStage
{
    /// <summary>The places, and how far from the left edge each is.</summary>
    private static readonly Dictionary<string, int> Places = new() { ["Left"] = 300, ["Center"] = 540, ["Right"] = 784 };

    private readonly Spot[] _spots = [.. Places.Keys.Select(static x => new Spot(x))];

    public static string? FindPlace(string word) => Places.Keys.FirstOrDefault(x => x.Equals(word, StringComparison.OrdinalIgnoreCase));

    public Spot? SpotOf(StoryPerson person) => Array.Find(_spots, x => x.Person == person);

    public Spot? SpotAt(string place) => Array.Find(_spots, x => x.Person != null && x.Place == place);

    /// <summary>A frame for somebody who comes, if possible the one that belongs to the place.</summary>
    public Spot FreeSpot(string place) => _spots.Where(static x => x.Person == null).OrderBy(x => x.Frame != place).First();

    /// <summary>Puts a frame with who is in it to a place, and answers how far it has to go for that.</summary>
    public static int Move(Spot spot, string place)
    {
        var way = Places[place] - Places[spot.Place];
        spot.Place = place;
        return way;
    }

    public void Clear()
    {
        foreach (var spot in _spots)
            spot.Person = null;
    }

    internal sealed class Spot(string home)
    {
        public string Frame { get; } = home;

        /// <summary>Where the frame is; one that has moved stays there when it is empty.</summary>
        public string Place { get; set; } = home;

        public StoryPerson? Person { get; set; }
    }
}
