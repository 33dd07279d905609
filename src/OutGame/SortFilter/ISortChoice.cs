namespace Orvel.OutGame;

/// <summary>By what a list is sorted, and which way.</summary>
public interface ISortChoice
{
    /// <summary>The place of the key among those of the list.</summary>
    int sortType { get; set; }

    bool isUp { get; set; }
}
