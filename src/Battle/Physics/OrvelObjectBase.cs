using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Something that can lie in the structure: a block, or what a disturbance has dropped on it.</summary>
public abstract class OrvelObjectBase : Component
{
    public const string INGAMEBLOCK_LAYER_VISIBLE = "Default";
    public const string INGAMEBLOCK_LAYER_UNVISIBLE = "Ignore Raycast";
    public const string INGAMEBLOCK_LAYER_NEXTBLOCK = "UI";

    private Body? _body;
    private Collider? _collider;

    /// <summary>Its number in this battle, in the order of coming.</summary>
    public int id { get; private set; }

    /// <summary>Its place in the structure when it came.</summary>
    public int spawnTableIndex { get; set; }

    /// <summary>A push that waits for the next fixed step.</summary>
    public Vector2 ImpulsePowerVec { get; protected set; }
    public bool isImpulsePowerAddedFixUpdateFrame { get; private set; }

    /// <summary>Online: another player's client moves it, or wants to hear of its contacts. Always false.</summary>
    public bool isShareReceivePos { get; set; }

    public Body Body => _body ??= this.Get<Body>()!;

    public Collider Collider => _collider ??= this.Get<Collider>()!;

    /// <summary>Above such a speed it moves; what only creeps is brought to rest.</summary>
    public virtual float StillSpeed => 0.0051f;

    /// <summary>Corners of its shape, in its own space.</summary>
    public IReadOnlyList<Vector2> Outline => Collider is PolygonCollider polygon ? polygon.Points : [];

    public void SetId(int set) => id = set;

    /// <summary>As if newly made; used ones come again.</summary>
    public virtual void Initialize() { }

    /// <summary>Throws the object at the next fixed step.</summary>
    public virtual void SetImpulsePower(Vector2 power) { }

    public void SwitchLayer(ObjectLayer layer) => OrvelBattleMain.SetLayerRecursively(Object, layer);

    /// <summary>A cut-in hides the structure; it fades in again.</summary>
    public void OrvelAlphaHidden(bool isHidden) => OrvelBattleUtility.Hide(Object, isHidden);

    /// <summary>Lets it move with the structure.</summary>
    public virtual void SetLive(OrvelObject? exceptSetted)
    {
        Body.IsLive = true;
        Object.Layer = ObjectLayer.Named(INGAMEBLOCK_LAYER_VISIBLE);
    }

    /// <summary>The structure has come to rest, and this with it.</summary>
    public virtual void Freeze()
    {
        Body.IsLive = false;
        Stop();
        Object.Layer = ObjectLayer.Named(INGAMEBLOCK_LAYER_VISIBLE);
    }

    public void Stop()
    {
        Body.Velocity = Vector2.Zero;
        Body.AngularVelocity = 0;
    }

    /// <summary>Gives the push that waits, or lets it go where nothing may be thrown any more.</summary>
    protected void TakeImpulse(bool isAllowed)
    {
        isImpulsePowerAddedFixUpdateFrame = isAllowed && ImpulsePowerVec != Vector2.Zero;
        if (isImpulsePowerAddedFixUpdateFrame)
        {
            Body.AngularVelocity = 0;
            Body.AddImpulse(ImpulsePowerVec);
        }
        ImpulsePowerVec = Vector2.Zero;
    }
}
