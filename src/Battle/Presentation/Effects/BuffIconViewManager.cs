using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The icons of what helps and harms somebody, a few at a time; when there are more, the pages take turns.</summary>
public sealed partial class BuffIconViewManager : Component
{
    private const float PageTime = 1.9f;
    private const string TurnClip = "buff_icons_turn";

    private readonly List<Image> _slots = [];

    /// <summary>In the order in which they came.</summary>
    private readonly List<int> _shown = [];

    /// <summary>Only a row that has turned has one.</summary>
    private ClipPlayer? _turning;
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
        EndTurn();
        Draw();
    }

    /// <summary>Told by the clip, when the icons before have left.</summary>
    public void Turn()
    {
        _page = (_page + 1) % Pages;
        Draw();
    }

    protected override void OnFirstFrame() => Draw();

    /// <summary>A turn that was cut short would leave the icons half faded.</summary>
    protected override void OnEnabled() => EndTurn();

    protected override void OnFrame()
    {
        if (Pages <= 1)
            return;
        _pageTime += Clock.FrameTime;
        if (_pageTime < PageTime)
            return;
        _pageTime = 0;
        (_turning ??= Object.Add<ClipPlayer>()).Play(TurnClip);
    }

    private void EndTurn() => _turning?.Show(TurnClip, float.MaxValue);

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
