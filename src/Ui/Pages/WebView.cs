using System.Xml;
using System.Xml.Linq;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Shows a page of the server: headings, paragraphs, points, pictures of the game, and links to further pages.</summary>
public class WebView : Component
{
    private const int TimeoutSeconds = 10;

    private readonly Stack<Uri> _visited = new();

    private ScrollArea _area = null!;
    private Label _heading = null!;
    private Label _paragraph = null!;
    private Label _point = null!;
    private Button _link = null!;
    private Image _picture = null!;

    /// <summary>What stands over the page. A heading that says it once more is left out.</summary>
    public string Title { get; set; } = "";

    public void Load(Uri address)
    {
        _visited.Push(address);
        Show(address).Forget(this);
    }

    /// <summary>Back to the page before; false when this is the first one.</summary>
    public bool GoBack()
    {
        if (_visited.Count < 2)
            return false;
        _visited.Pop();
        Show(_visited.Peek()).Forget(this);
        return true;
    }

    private async Task Show(Uri address)
    {
        var answer = await new WebRequest(HttpMethod.Get, address.AbsoluteUri) { TimeoutSeconds = TimeoutSeconds }.Send();
        if (!_visited.TryPeek(out var wanted) || wanted != address || !this.IsAlive())
            return;
        foreach (var part in _area.Content.Children.ToArray())
            part.Destroy();
        try
        {
            if (answer.Outcome != WebOutcome.Success)
                throw new XmlException(answer.Error);
            foreach (var part in XDocument.Parse(answer.Text).Descendants())
                Add(part, address);
        }
        catch (XmlException error)
        {
            Log.Warning($"{address}: {error.Message}");
            Add(_paragraph, "ページを よみこめませんでした。");
        }
        _area.VerticalPosition = 1;
    }

    private void Add(XElement part, Uri page)
    {
        switch (part.Name.LocalName)
        {
            case "h1" when part.Value != Title:
                Add(_heading, part.Value);
                break;
            case "p":
                Add(_paragraph, part.Value);
                break;
            case "img":
                var picture = _picture.Copy(_area.Content);
                Resources.Load<Sprite>(part.Attribute("src")?.Value ?? "", sprite => picture.Sprite = sprite, static fault => Log.Warning($"There is no picture '{fault.Path}'."));
                break;
            case "li" when part.Element("a") is { } link:
                var target = new Uri(page, link.Attribute("href")?.Value ?? "");
                var button = _link.Copy(_area.Content);
                button.Below<Label>()!.Text = part.Value;
                button.Clicked.Add(() => Follow(target));
                break;
            case "li":
                Add(_point, $"・{part.Value}");
                break;
        }
    }

    private void Add(Label form, string text) => form.Copy(_area.Content).Text = text;

    /// <summary>A link to a page from which the player has come leads back there: his way out never gets longer than it must.</summary>
    private void Follow(Uri address)
    {
        if (address.Host != _visited.Peek().Host)
        {
            Device.Open(address.AbsoluteUri);
            return;
        }
        if (_visited.Contains(address))
            while (_visited.Pop() != address) { }
        Load(address);
    }
}
