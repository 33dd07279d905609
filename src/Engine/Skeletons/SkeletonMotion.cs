namespace Orvel.Engine;

/// <summary>A motion on the bones of one skeleton. What the motion names and the skeleton lacks is left out.</summary>
internal sealed class SkeletonMotion
{
    /// <summary>What a motion calls all bones that have a share of looseness.</summary>
    public const string Loose = "loose";

    private readonly List<BoneTrack> _tracks = [];

    public SkeletonMotion(string name, Clip clip, Skeleton skeleton)
    {
        (Name, Clip) = (name, clip);
        foreach (var track in clip.Tracks)
            if (track.Words is { } words && skeleton.FindSlot(track.Target) is var slot and >= 0)
                Changes.Add((slot, words));
            else if (track.Words == null)
                AddBones(track, skeleton);
    }

    /// <summary>The name by which the skeleton knows the motion.</summary>
    public string Name { get; }

    public Clip Clip { get; }

    /// <summary>Slots that show other attachments from a moment on.</summary>
    public List<(int Slot, WordKeys Keys)> Changes { get; } = [];

    /// <param name="replaces">Takes the place of what motions on lower tracks do to the same bones.</param>
    public void AddTo(Span<BonePose> pose, float time, bool replaces)
    {
        if (replaces)
            foreach (var track in _tracks)
                track.Clear(ref pose[track.Bone]);
        foreach (var track in _tracks)
            track.AddTo(ref pose[track.Bone], Later(time, track.Lag));
    }

    private void AddBones(ClipTrack track, Skeleton skeleton)
    {
        var property = Enum.Parse<BoneProperty>(track.Property, ignoreCase: true);
        for (var i = 0; i < skeleton.Bones.Length; i++)
        {
            var bone = skeleton.Bones[i];
            var share = track.Target == Loose ? bone.Looseness : bone.Name == track.Target ? bone.Share : 0;
            if (share > 0)
                _tracks.Add(new BoneTrack(i, property, track.Curves[0], track.Curves[^1], track.Lag, share));
        }
    }

    /// <summary>In a loop, what begins later shows the end of the round before.</summary>
    private float Later(float time, float lag) => time < lag && Clip.Loops ? time - lag + Clip.Length : time - lag;
}
