using System.Globalization;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The banner of one trick. A star leaves it for the counter.</summary>
public sealed class SuperPlayCutin : Component, IForShow
{
    /// <summary>Further banners hang higher by so much.</summary>
    public const float CUTIN_POS_OFFSETY = 154;

    private readonly Image _ground = null!;
    private readonly Label _name = null!, _points = null!;
    private readonly ClipPlayer _clips = null!;
    private readonly SuperPlayCutinAddObject _starPrefab = null!;

    /// <summary>In the order of their numbers.</summary>
    private readonly List<TrickLook> _looks = [];
    private TrickPlayPointViewManager _counter = null!;

    internal void Play(int effect, int points, TrickPlayPointViewManager counter)
    {
        _counter = counter;
        if (_looks.FindLast(x => x.Effect <= effect) is { } look)
            (_ground.Sprite, _name.Text) = (look.Ground, look.NameOf(effect));
        _points.Text = "+" + points.ToString(CultureInfo.InvariantCulture);
        _clips.Play(DefinePaths.INGAME_EFFECT_PREFABNAME_TRICKPLAY_CUTIN);
    }

    /// <summary>Told by the clip.</summary>
    public void TrickObjectStart()
    {
        _starPrefab.Copy(Object.Parent).Fly(Object.WorldPosition, _counter);
        _counter.StarStarted();
    }

    protected override void OnLateFrame()
    {
        if (!_clips.IsPlaying)
            Object.Destroy();
    }
}
