using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// A character, an enemy or anything else that moves by a skeleton, in the world or on a canvas. Its origin, the point between
/// the feet, lies on the object's own; a rectangle only says where it can be touched.
/// </summary>
public sealed class Figure : Element, IMotionPlayer, IAnimated
{
    /// <summary>Where files put a figure into a rectangle: on the middle of its lower side.</summary>
    internal static readonly Vector2 Footing = new(0.5f, 0);

    /// <summary>Times are sums of many small steps.</summary>
    private const float Tolerance = 1e-4f;

    private readonly List<MotionTrack> _tracks = [];
    private Skeleton? _skeleton;
    private string _skin = Skeleton.DefaultSkin;
    private string? _motion;
    private FigurePose? _pose;
    private Outfit? _outfit;
    private bool _isRunning, _isStale;
    private float _stillFor;

    /// <summary>What the figure is made of. Setting it starts anew, even with the same one.</summary>
    public Skeleton? Skeleton
    {
        get => _skeleton;
        set
        {
            _skeleton = value;
            Restart();
        }
    }

    /// <summary>A skin that the skeleton lacks counts as the default one.</summary>
    public string Skin
    {
        get => _skin;
        set
        {
            _skin = value;
            _outfit?.Wear(value);
        }
    }

    /// <summary>Repeats whenever the figure is switched on and nothing else plays.</summary>
    public string? Motion
    {
        get => _motion;
        set
        {
            var isFree = Playing == null || Playing.Name == _motion;
            _motion = value;
            if (IsAwake && isFree)
                PlayOwnMotion();
        }
    }

    public float Speed { get; set; } = 1;

    public bool IsFrozen { get; set; }

    /// <summary>Figures are drawn looking to the right.</summary>
    public bool IsMirrored { get; set; }

    public bool IsUpsideDown { get; set; }

    /// <summary>A motion has ended, or a round of one that repeats.</summary>
    public Signal<MotionRun> Ended { get; } = new();

    /// <summary>A sound, a shake or a burst of particles is due; only such things hang on cues.</summary>
    public Signal<string> Cue { get; } = new();

    /// <summary>The motion that plays, or stands at its end.</summary>
    public MotionRun? Playing => _tracks.Count > 0 ? _tracks[0].Current : null;

    /// <summary>What can be seen at the moment.</summary>
    public override Area Bounds
    {
        get
        {
            if (_skeleton == null)
                return default;
            Area? bounds = null;
            var bones = TakePose().Place(1);
            foreach (var attachment in _outfit!.Shown)
                foreach (var part in attachment?.Parts ?? [])
                {
                    var seen = part.Seen.Transformed(part.Space * bones[part.Bone].Space);
                    bounds = bounds?.Joined(seen) ?? seen;
                }
            return bounds?.Transformed(OwnSpace) ?? default;
        }
    }

    public override Vector2 OwnSize => Bounds.Size;

    /// <summary>How far motions have carried the whole figure from its place.</summary>
    public Vector2 Way => _skeleton == null ? Vector2.Zero : Vector2.TransformNormal(TakePose().Way, OwnSpace);

    /// <summary>Holds the figure also at the moments between two frames.</summary>
    private Area Surroundings => Bounds is var bounds ? new Area(bounds.Min - bounds.Size / 2, bounds.Size * 2) : default;

    private Matrix3x2 OwnSpace => Matrix3x2.CreateScale(new Vector2(IsMirrored ? -1 : 1, IsUpsideDown ? -1 : 1) * Object.DrawingUnit);

    /// <summary>Motions on higher tracks take over the bones that they move.</summary>
    public MotionTrack Track(int number)
    {
        while (_tracks.Count <= number)
            _tracks.Add(new MotionTrack(this));
        return _tracks[number];
    }

    /// <inheritdoc cref="MotionTrack.Play"/>
    public MotionRun? Play(string motion, bool? loops = null) => Track(0).Play(motion, loops);

    /// <inheritdoc cref="MotionTrack.Queue"/>
    public MotionRun? Queue(string motion, bool? loops = null) => Track(0).Queue(motion, loops);

    /// <summary>Seconds that a motion lasts; 0 for one that the figure lacks.</summary>
    public float LengthOf(string motion) => _skeleton?.FindMotion(motion)?.Clip.Length ?? 0;

    public bool HasMotion(string name) => _skeleton?.HasMotion(name) == true;

    void IMotionPlayer.PlayMotion(string name, float at)
    {
        if (Play(name) is { } run && at > 0)
            run.Time = at;
    }

    /// <summary>Stands still for some scaled seconds, as when a blow meets.</summary>
    public void StandStill(float seconds) => _stillFor = MathF.Max(_stillFor, seconds);

    public bool HasAttachment(string slot, string name) => _skeleton?.FindSlot(slot) is >= 0 and var found && _outfit!.Has(found, name);

    /// <summary>What a slot shows; none for nothing.</summary>
    public string? AttachmentIn(string slot) => _skeleton?.FindSlot(slot) is >= 0 and var found ? _outfit!.NameIn(found) : null;

    /// <summary>
    /// Shows an attachment, or nothing, whatever motions say; a slot that is given its first attachment follows them again.
    /// False when there is no such thing.
    /// </summary>
    public bool Show(string slot, string? attachment)
    {
        if (_skeleton?.FindSlot(slot) is not (>= 0 and var found) || (attachment != null && !_outfit!.Has(found, attachment)))
            return false;
        _outfit!.ShowByCode(found, attachment);
        return true;
    }

    /// <summary>Draws the rectangle round what can be seen; the figure stays where it is.</summary>
    public override void UseOwnSize()
    {
        var bounds = Bounds;
        if (Object.Rectangle is not { } rectangle || bounds.Size == Vector2.Zero)
            return;
        rectangle.Pivot = -bounds.Min / bounds.Size;
        rectangle.Size = bounds.Size;
    }

    /// <summary>Every slot shows its first attachment; bones that no motion moves go back to where the skeleton has them.</summary>
    public void ResetPose()
    {
        _outfit?.Reset();
        if (!_tracks.Exists(static x => x.Current != null))
            _pose?.Reset();
        Refresh();
    }

    /// <summary>Ends all motions and shows the skeleton with its skin as if for the first time.</summary>
    public void Restart()
    {
        foreach (var track in _tracks)
            track.Clear();
        _pose = _skeleton == null ? null : new FigurePose(_skeleton);
        _outfit = _skeleton == null ? null : new Outfit(_skeleton, _skin);
        if (IsAwake)
            PlayOwnMotion();
    }

    /// <summary>Also while the figure is switched off: somebody may wait for the end of its motion.</summary>
    public bool Advance(float scaledTime, float realTime)
    {
        if (Object.IsGone || IsGone)
            return false;
        var time = IsFrozen || _stillFor > Tolerance ? 0 : scaledTime * Speed;
        _stillFor = MathF.Max(0, _stillFor - scaledTime);
        _pose?.Step(time);
        for (var i = 0; i < _tracks.Count; i++)
            _tracks[i].Advance(time);
        _isStale = true;
        if (IsAwake && _skeleton != null)
            TakePose();
        return true;
    }

    protected override void OnEnabled()
    {
        _pose?.Jump();
        if (Playing == null)
            PlayOwnMotion();
    }

    protected internal override void Draw(Painter painter)
    {
        if (_skeleton == null)
            return;
        var isFading = painter.Tint.A is > 0 and < 1;
        if (isFading)
            painter.BeginWhole(Surroundings);
        var bones = TakePose().Place(painter.Share);
        painter.Push(OwnSpace);
        DrawParts(painter, bones, inFront: false);
        DrawParts(painter, bones, inFront: true);
        painter.Pop();
        if (isFading)
            painter.EndWhole();
    }

    /// <summary>The pose is taken anew from the motions before it is next shown.</summary>
    internal void Refresh()
    {
        _isStale = true;
        if (_isRunning)
            return;
        _isRunning = true;
        Animations.Add(this);
    }

    internal void StartMixing() => _pose?.Mix();

    private void PlayOwnMotion()
    {
        if (_motion != null && _skeleton != null)
            Play(_motion, loops: true);
    }

    private FigurePose TakePose()
    {
        if (_isStale)
        {
            _isStale = false;
            foreach (var track in _tracks)
                if (track.Current is { } run)
                    foreach (var (slot, keys) in run.Motion.Changes)
                        if (keys.At(run.Time) is >= 0 and var key)
                            _outfit!.ShowByMotion(slot, keys.Keys[key].Word);
            _pose!.Take(_tracks);
        }
        return _pose!;
    }

    private void DrawParts(Painter painter, ReadOnlySpan<BoneView> bones, bool inFront)
    {
        foreach (var attachment in _outfit!.Shown)
        {
            if (attachment == null)
                continue;
            foreach (var part in attachment.Parts)
            {
                ref readonly var bone = ref bones[part.Bone];
                if (bone.IsInFront != inFront || bone.Alpha <= 0)
                    continue;
                painter.Push(part.Space * bone.Space);
                painter.Sprite(part.Sprite, part.Place, Fill.Whole, part.Color.WithAlpha(part.Color.A * bone.Alpha));
                painter.Pop();
            }
        }
    }
}
