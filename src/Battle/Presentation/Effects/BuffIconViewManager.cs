using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The icons of what helps and harms somebody, a few at a time; when there are more, the pages take turns.</summary>
public sealed partial class BuffIconViewManager : Component
{
    private const float PageTime = 1.9f;

    private readonly List<Image> _slots = [];

    /// <summary>In the order in which they came.</summary>
    private readonly List<int> _shown = [];
    private readonly ClipPlayer? _turning;
    private int _page;
    private float _pageTime;

    private int Pages => (_shown.Count + _slots.Count - 1) / _slots.Count;

    public static void BuffIconViewListAllOff(List<bool> icons)
    {
        icons.Clear();
        icons.AddRange(new bool[BUFFICON_NUM_MAX]);
    }

    /// <summary>Shows exactly the icons that are on.</summary>
    public void Show(List<bool> icons)
    {
        if (_shown.Count(x => icons[x]) == icons.Count(static x => x) && _shown.TrueForAll(x => icons[x]))
            return;
        _shown.RemoveAll(x => !icons[x]);
        for (var i = 0; i < icons.Count; i++)
            if (icons[i] && !_shown.Contains(i))
                _shown.Add(i);
        (_page, _pageTime) = (0, 0);
        Draw();
    }

    protected override void OnFirstFrame() => Draw();

    protected override void OnFrame()
    {
        if (Pages <= 1)
            return;
        _pageTime += Clock.FrameTime;
        if (_pageTime < PageTime)
            return;
        (_page, _pageTime) = ((_page + 1) % Pages, 0);
        Draw();
        _turning?.Play();
    }

    private void Draw()
    {
        for (var i = 0; i < _slots.Count; i++)
        {
            var at = _page * _slots.Count + i;
            _slots[i].Object.IsOn = at < _shown.Count;
            if (at < _shown.Count)
                _slots[i].Sprite = Resources.Sprites.Find(ICONNAMELIST[_shown[at]]);
        }
    }
}
