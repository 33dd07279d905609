using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A character who stands on a screen and can walk there.</summary>
public sealed class OutGame_MiniCharaController : Component
{
    private const string Walk = "walk";

    private Figure figure = null!;
    private SceneObject story = null!;

    /// <summary>In canvas units.</summary>
    public float moveSpeedPerSecond { get; set; } = 300;

    /// <summary>The character's master; 0 before one has come.</summary>
    public int MasterID { get; private set; }

    /// <summary>None while it is loading, or cannot be had.</summary>
    public Skeleton? Skeleton => figure.Skeleton;

    /// <summary>A mark above the head tells that there is a story to hear.</summary>
    public bool HasStory { set => story.IsOn = value; }

    public string IdleMotion { get; set; } = "idle";

    /// <summary>False for a character without graphics, who stays hidden.</summary>
    public async Task<bool> Load(int masterID)
    {
        MasterID = masterID;
        Object.IsOn = false;
        if (MasterDataStore.Instance.GetCharaData(masterID) is not { } master)
            return false;
        if (await CharaPanelPrefabData.GetSkeleton(ItemIcon.LookOf(master.gra_id), Object, EndToken) is not { } skeleton)
            return false;
        figure.Skeleton = skeleton;
        figure.Play(IdleMotion, loops: true);
        return Object.IsOn = true;
    }

    public void SetLocalPosition(float x, float y) => Object.Position = new Vector2(x, y);

    public void LookAt(bool isRight) => figure.IsMirrored = !isRight;

    /// <summary>Ends when the character has begun to walk.</summary>
    public async Task AsyncMotionWalk(CancellationToken token, bool isLooping)
    {
        figure.Play(Walk, isLooping);
        await Delay.NextFrame(token);
    }

    public float GetWalkMotionTime() => figure.Skeleton == null ? 0 : figure.LengthOf(Walk);

    /// <summary>Walks to where another object stands.</summary>
    public Task Move(SceneObject target, CancellationToken token) => Move(target, moveSpeedPerSecond, token);

    /// <inheritdoc cref="Move(SceneObject, CancellationToken)"/>
    public Task Move(SceneObject target, float speedPerSecond, CancellationToken token) =>
        Move(Object.Parent!.FromWorld(target.WorldPosition), speedPerSecond, token);

    /// <inheritdoc cref="Move(SceneObject, CancellationToken)"/>
    public async Task Move(Vector2 place, float speedPerSecond, CancellationToken token)
    {
        LookAt(isRight: place.X >= Object.Position.X);
        while (Object.Position != place)
        {
            await Delay.NextFrame(token);
            var way = place - Object.Position;
            var step = speedPerSecond * Clock.FrameTime;
            Object.Position = way.Length() <= step ? place : Object.Position + Vector2.Normalize(way) * step;
        }
    }

    /// <summary>Stands again as before.</summary>
    public void Rest() => figure.Play(IdleMotion, loops: true);

    public void Play(string motion)
    {
        figure.Play(motion, loops: false);
        figure.Queue(IdleMotion, loops: true);
    }
}
