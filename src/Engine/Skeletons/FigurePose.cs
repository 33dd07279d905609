using System.Numerics;

namespace Orvel.Engine;

/// <summary>How the bones of a figure stand: now, a frame ago, and on their way from one motion into the next.</summary>
internal sealed class FigurePose(Skeleton skeleton)
{
    private const float MixTime = 3f / Clock.FramesPerSecond, Frame = 1f / Clock.FramesPerSecond;

    private readonly int _root = Math.Max(0, skeleton.FindBone("root"));
    private readonly BoneView[] _views = new BoneView[skeleton.Bones.Length];
    private readonly BonePose[] _left = MakeRest(skeleton);
    private BonePose[] _now = MakeRest(skeleton), _before = MakeRest(skeleton);
    private float _mixed = MixTime;
    private long _steppedAt = -1, _mixedAt = -1;
    private bool _isShown;

    /// <summary>Where motions have brought the bone that carries all others.</summary>
    public Vector2 Way => _now[_root].Move;

    /// <summary>All bones as the skeleton has them.</summary>
    public void Reset()
    {
        Array.Fill(_now, BonePose.Rest);
        _mixed = MixTime;
        Jump();
    }

    /// <summary>Forgets where the bones were, so that nothing glides from there.</summary>
    public void Jump()
    {
        _steppedAt = -1;
        _mixed = MixTime;
        _isShown = false;
    }

    /// <summary>What comes next begins from the present pose.</summary>
    public void Mix()
    {
        if (!_isShown)
            return;
        _now.CopyTo(_left, 0);
        (_mixed, _mixedAt) = (0, Animations.Pictures);
    }

    /// <summary>Begins a frame: the present pose becomes the one before.</summary>
    public void Step(float time)
    {
        (_now, _before) = (_before, _now);
        _before.CopyTo(_now, 0);
        _steppedAt = Clock.Frame;
        _isShown = true;
        if (_mixedAt != Animations.Pictures)
            _mixed += time;
    }

    /// <summary>Takes the pose from the motions that play; without any it stays.</summary>
    public void Take(List<MotionTrack> tracks)
    {
        var isFirst = true;
        foreach (var track in tracks)
        {
            if (track.Current is not { } run)
                continue;
            if (isFirst)
                Array.Fill(_now, BonePose.Rest);
            run.Motion.AddTo(_now, run.Time, replaces: !isFirst);
            isFirst = false;
        }
        if (isFirst || _mixed + Frame >= MixTime)
            return;
        var share = (_mixed + Frame) / MixTime;
        for (var i = 0; i < _now.Length; i++)
            _now[i] = BonePose.Blend(_left[i], _now[i], share);
    }

    /// <param name="share">The moment between the frame before (0) and this one (1).</param>
    public ReadOnlySpan<BoneView> Place(float share)
    {
        var isGliding = share < 1 && _steppedAt == Clock.Frame;
        for (var i = 0; i < _views.Length; i++)
        {
            var bone = skeleton.Bones[i];
            var pose = isGliding ? BonePose.Blend(_before[i], _now[i], share) : _now[i];
            _views[i] = new BoneView(bone.Space(pose), pose.Alpha, pose.IsInFront);
            if (bone.Parent >= 0)
                _views[i] = _views[i].On(_views[bone.Parent]);
        }
        return _views;
    }

    private static BonePose[] MakeRest(Skeleton skeleton)
    {
        var pose = new BonePose[skeleton.Bones.Length];
        Array.Fill(pose, BonePose.Rest);
        return pose;
    }
}
