/*
 * Keeps the picture of the opponent up to date. SetUp comes first: it fills in the name and faces,
 * builds the tower and hooks up two events of the battle. OnTowerSeen then feeds the tower
 * directly, while Changed leads to Show, which passes the shared status on to gauges, faces and
 * icons. Late frames move the point count, the zoom and the tower's part of the screen.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The window onto the other side: its tower, its party, and how it is doing.</summary>
public sealed class MatchOpponentView : Component
{
    private const float FocusSize = 1.1f, FocusTime = 0.3f;

    private readonly Label _name = null!, _tricks = null!;
    private readonly ClipPlayer _trickClips = null!;
    private readonly MatchGauge _hp = null!;
    private readonly List<MatchOpponentFace> _members = [];
    private readonly List<Image> _disturbances = [];
    private readonly SceneObject _window = null!;

    private MatchPlayOrvelBattleMain _battle = null!;
    private MatchTower _tower = null!;
    private int _points, _shownPoints;
    private float _focus;

    public Sprite? LeaderFace => _members[0].Sprite;

    public void SetUp(MatchPlayOrvelBattleMain battle)
    {
        _battle = battle;
        _name.Text = battle.OtherSide.Name.AsPlain();
        var members = battle.OtherSide.Graphics;
        foreach (var (i, member) in _members.Index())
            if (member.Object.IsOn = i < members.Length)
                member.SetUp(members[i]);
        _tower = MatchTower.Make(battle);
        _tower.Object.IsOn = false; // until the window opens
        battle.OnTowerSeen += _tower.Follow;
        battle.Opponent.Changed += Show;
    }

    /// <summary>The tower's camera draws where the window is.</summary>
    protected override void OnLateFrame()
    {
        // Frames may come before SetUp, when there is no tower yet.
        if (_tower == null)
            return;
        _tower.Object.IsOn = _battle.AreDisplaysShown;
        CountPoints();
        Focus();
        var canvas = this.Above<Canvas>()!;
        var area = _window.Rectangle!;
        // Corners can swap order on the way to the screen, so Min and Abs rebuild the area.
        // Dividing makes it a share of the screen: 480 of 1920 pixels is 0.25.
        var (from, to) = (canvas.ToScreen(_window.ToWorld(area.Area.Min)), canvas.ToScreen(_window.ToWorld(area.Area.Max)));
        _tower.ShowIn(new Area(Vector2.Min(from, to) / Screen.Size, Vector2.Abs(to - from) / Screen.Size));
    }

    /// <summary>
    /// The tower is no child of this object, so it has to be turned off by hand.
    /// </summary>
    protected override void OnDisabled() => _tower?.Object.IsOn = false;

    private void Show()
    {
        var status = _battle.Opponent.Status;
        // Without the cast, whole-number division would give 0 for 50 of 100.
        _hp.Share = (float)status.hp / status.maxHp;
        foreach (var (view, member) in _members.Zip(status.members ?? []))
            view.Show(member);
        foreach (var (i, icon) in _disturbances.Index())
            if (icon.Object.IsOn = i < status.disturbances.Count)
                icon.Sprite = MatchDisturbNameController.IconOf(status.disturbances[i]);
        // Other changes of the status end here, so the clip plays for new points only.
        if (status.trickPoint == _points)
            return;
        _points = status.trickPoint;
        _trickClips.Play();
    }

    /// <summary>The points count up, fast at first.</summary>
    private void CountPoints()
    {
        // Rounding up keeps a rising count moving by at least 1: towards 12 it shows 3, 5, 7, 8
        // and so on.
        if (_shownPoints != _points)
            _tricks.Text = DefineTexts.TrickPointText(_shownPoints += (int)MathF.Ceiling((_points - _shownPoints) / 5f));
    }

    /// <summary>It comes nearer while one's own party strikes.</summary>
    private void Focus()
    {
        var step = Clock.FrameTime / FocusTime;
        var focus = Math.Clamp(_focus + (_battle.playerActionController.isPlayerAttackAction ? step : -step), 0, 1);
        if (focus == _focus)
            return; // its clips scale it too
        _focus = focus;
        Object.Scale = new Vector2(float.Lerp(1, FocusSize, focus));
    }
}
