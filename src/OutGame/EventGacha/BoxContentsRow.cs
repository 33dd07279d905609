/*
 * Draws headings and prizes with the same row: IsHeading turns the heading on and the prize places
 * off, or the reverse.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A kind of prizes and how many there are, or two prizes.</summary>
public sealed class BoxContentsRow : Row<BoxContentsLine>
{
    private static readonly string[] Names = ["ふつう", "あたり", "めだま"];

    private readonly List<EventBoxContentsItem> _places = [];
    private readonly List<SceneObject> _grounds = [];

    private SceneObject _heading = null!;
    private Label _name = null!, TotalItemCountText = null!;

    protected override void Show(BoxContentsLine line)
    {
        _heading.IsOn = line.IsHeading;
        // The rarity is an index here and must lie between 0 and 2.
        _name.Text = Names[line.Rarity];
        // The line needs at least one content, as the first decides the wording for all; counts of
        // 3 and 5 give 8.
        TotalItemCountText.Text = $"{(line.Contents[0].IsOwnBox ? "残り" : "合計")} {line.Contents.Sum(static content => content.Count)}";
        for (var i = 0; i < _grounds.Count; i++)
            _grounds[i].IsOn = i == line.Rarity;
        for (var i = 0; i < _places.Count; i++)
        {
            // A row with a single prize leaves the second place off.
            _places[i].Object.IsOn = !line.IsHeading && i < line.Contents.Length;
            if (_places[i].Object.IsOn)
                _places[i].Show(line.Contents[i]);
        }
    }
}
