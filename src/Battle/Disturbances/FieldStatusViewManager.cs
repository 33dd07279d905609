/*
 * Creates and keeps what field statuses show: one object per status in _objects, and a single
 * wind, fog and horizontal laser in their own fields. StartObject and ResetObject both go through
 * Make, which copies the matching prefab onto the main camera and stores it; EndObject takes it
 * out again and lets it leave in its own way. Setup has to run first, because making anything
 * reads battlemainobj. Stored views can be destroyed elsewhere, so calls that change one ask
 * IsAlive before they touch it.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using static Orvel.InGame.EnemyDisturbEffectManager;

namespace Orvel.InGame;

/// <summary>Lets field statuses be seen: what they put over the field, wind, fog and lightning, and where something strikes.</summary>
public sealed class FieldStatusViewManager : Component
{
    /// <summary>
    /// Seconds until Burst removes a blast again.
    /// </summary>
    private const float BlastTime = 2;

    private readonly SceneObject? _blockFallPillar, _fireExplosion, _laserHit;

    /// <summary>One for each kind of status that puts something over the field.</summary>
    private readonly List<DisturbObject> _objectPrefabs = [];
    private readonly DisturbHorizonLaserMother? _laserPrefab;
    /// <summary>
    /// Used in turn by number: with 3 places, number 4 falls from index 1. An empty list gives
    /// Vector2.Zero, and the number must not be negative.
    /// </summary>
    private readonly List<SceneObject> _fallPlaces = [];
    private readonly TsunamiManager? _wavePrefab;

    /// <summary>
    /// The key is the status and not its StatusType, so lookups need the status that Make was
    /// given.
    /// </summary>
    private readonly Dictionary<FieldStatusManager.FieldStatus, DisturbObject> _objects = [];
    private DisturbEffectControllerBase? _wind;
    private DisturbFogEffectController? _fog;
    private DisturbHorizonLaserMother? _laser;
    private OrvelBattleMain battlemainobj = null!;

    /// <summary>The block that a skill makes to stand on.</summary>
    public OrvelObject? SkillMakeGroundPrefab { get; set; }

    /// <summary>What enemies drop.</summary>
    public DisturbOrvelObject? DisturbRockPrefab { get; set; }
    public DisturbOrvelObject? DisturbIceRockPrefab { get; set; }
    public DisturbOrvelObject? DisturbFireBallPrefab { get; set; }
    public OrvelObject? DisturbCometPrefab { get; set; }

    private EnemyDisturbEffectManager Effects => battlemainobj.uimanager.EnemyDisturbEffectManager;

    /// <summary>
    /// A type without a case of its own gets the rock.
    /// </summary>
    public DisturbOrvelObject? FindFalling(int statusType) => statusType switch
    {
        FieldStatusManager.FieldStatus.FIELDSTATUS_ICE_AVALANCHE => DisturbIceRockPrefab,
        FieldStatusManager.FieldStatus.FIELDSTATUS_FALLFIREBALL => DisturbFireBallPrefab,
        _ => DisturbRockPrefab,
    };

    /// <summary>Where the n-th thing falls from, beside the main camera.</summary>
    public Vector2 GetDisturbRockSpawnPosOne(int number) => _fallPlaces.Count == 0 ? Vector2.Zero : _fallPlaces[number % _fallPlaces.Count].Position;

    internal void Setup(OrvelBattleMain battleMain) => battlemainobj = battleMain;

    /// <summary>Puts the thing of a status over the field.</summary>
    /// <param name="whenThere">Called once the turn may go on; at once where nothing comes.</param>
    public void StartObject(FieldStatusManager.FieldStatus status, Action? whenThere)
    {
        // Make may find no prefab, and a turn that waits for the callback would then stand still
        // if it were not called here.
        if (Make(status) is { } made)
            made.SetStart(status, battlemainobj, whenThere);
        else
            whenThere?.Invoke();
    }

    /// <summary>The field is shown anew.</summary>
    public void ResetObject(FieldStatusManager.FieldStatus status) => Make(status)?.SetReset(status, battlemainobj);

    public void EndObject(FieldStatusManager.FieldStatus status)
    {
        // The entry goes before SetEnd, so later calls no longer reach an object that is fading or
        // bursting, and ending the same status again does nothing.
        if (_objects.Remove(status, out var placed) && placed.IsAlive())
            placed.SetEnd();
    }

    /// <summary>On another player's screen a block has met it.</summary>
    public void ShareHit(FieldStatusManager.FieldStatus status, OrvelObject block)
    {
        if (_objects.TryGetValue(status, out var placed) && placed.IsAlive())
            placed.ShareHit(block);
    }

    /// <summary>
    /// Null if the status has no object or one of another type. Liveness is not checked here.
    /// </summary>
    public T? FindObject<T>(FieldStatusManager.FieldStatus status) where T : DisturbObject => _objects.GetValueOrDefault(status) as T;

    public void ViewAll_InBattlePause(bool isPause)
    {
        // The cast gives null for other kinds of objects, so a pause reaches the lock-on sights
        // alone.
        foreach (var placed in _objects.Values)
            if (placed.IsAlive())
                (placed as DisturbLockOnBlockSpawner)?.ViewPause(isPause);
    }

    public void SetEnableBumperCollision(bool on)
    {
        // Asking for true is only a wish: a bumper that has thrown its block or is ending keeps
        // its collider off.
        foreach (var placed in _objects.Values)
            if (placed.IsAlive())
                (placed as BumperObject)?.SetEnableCollision(on);
    }

    public void StartFog(Action? bgEndCallback)
    {
        // Fog that is still there is stopped first, as the next line overwrites the only reference
        // to it.
        HideFog();
        _fog = Effects.Play<DisturbFogEffectController>(EnemyDisturb.Fog, isOneShot: false, bgEndCallback);
        // Without a callback nobody waits for the fog to draw in, so it stands there at once.
        _fog.Appear(atOnce: bgEndCallback == null);
    }

    public void HideFog()
    {
        if (_fog.IsAlive())
            Stop(_fog, seconds: 1);
        // Dropped while the fog may still take its second to go, so SetFogPos and SwitchFogLayer
        // leave it alone from here on.
        _fog = null;
    }

    /// <summary>The fog climbs with the structure.</summary>
    public void SetFogPos(Vector2 place, bool atOnce)
    {
        if (!_fog.IsAlive())
            return;
        // Height alone counts, and place.X is ignored. Setting Top leaves the way there to the
        // fog's controller; PlaceAtTop is called only for atOnce.
        _fog.Top = place.Y;
        if (atOnce)
            _fog.PlaceAtTop();
    }

    /// <summary>For an attack the structure changes over to another camera, and what hides it goes along.</summary>
    public void SwitchFogLayer(ObjectLayer layer)
    {
        if (_fog.IsAlive())
            OrvelBattleMain.SetLayerRecursively(_fog.Object, layer);
    }

    public void DisturbCrossWindViewOnOFF(bool isOn, Action? bgEndCallback)
    {
        // Stopped when switching on too, so that two winds never blow from here. The callback is
        // handed on only when a new wind starts, which is silent in match mode.
        if (_wind.IsAlive())
            Stop(_wind);
        _wind = isOn ? Effects.Play(EnemyDisturb.Wind, isOneShot: false, bgEndCallback, !battlemainobj.isMatchMode) : null;
    }

    /// <summary>Blows the other way.</summary>
    public void DisturbCrossWind_SetFlip(bool isFlipped)
    {
        if (_wind.IsAlive())
            _wind.IsFlipped = isFlipped;
    }

    /// <summary>
    /// Leaves the laser paused with its clock at 0; DisturbHorizonLaser_ViewPause(false) then sets
    /// it going, lit first.
    /// </summary>
    public void DisturbHorizonLaser_InitSet(float offTime, float onTime) => Laser()?.Initialize(offTime, onTime);

    public void DisturbHorizonLaser_SetPos(Vector2 place) => Laser()?.SetLaserSpawnPos(place);

    public void DisturbHorizonLaser_ViewPause(bool isPause)
    {
        // Reads the field instead of Laser(), since a pause must not bring a laser into being.
        if (_laser.IsAlive())
            _laser.SetPause(isPause);
    }

    public void DisturbHorizonLaserViewOnOFF(bool isOn)
    {
        // Switching on makes the laser if need be. Switching off only hides it, so its times and
        // place are still there next time.
        if (isOn)
            Laser()?.Object.IsOn = true;
        else if (_laser.IsAlive())
            _laser.Object.IsOn = false;
    }

    public void ShareHorizonLaserHit(OrvelObject block)
    {
        if (_laser.IsAlive())
            _laser.ShareHit(block);
    }

    /// <summary>Lets a wave roll over the field.</summary>
    public IEnumerator RollWave(float power, bool flip)
    {
        if (_wavePrefab?.Copy(battlemainobj.mainCamera.Object) is not { } wave)
            yield break;
        // Roll runs on the wave itself, so the wave may be destroyed only once it has ended.
        yield return wave.Start(wave.Roll(battlemainobj, power, flip));
        wave.Object.Destroy();
    }

    public void PlayLaserHitEffect(Vector2 place) => Burst(_laserHit, place);

    public void SpawnBlockFireExplosion(Vector2 place) => Burst(_fireExplosion, place);

    /// <summary>Stands at the lower edge of a camera's picture, wherever it goes.</summary>
    public void SetBlockFallPillarEffect(Vector2 position, Camera camera)
    {
        if (_blockFallPillar?.Copy(camera.Object) is not { } pillar)
            return;
        // X comes from the caller and Y from the view's zero point. The scale keeps the pillar's
        // size in the picture: a camera at twice BaseCameraSize gives 2.
        pillar.WorldPosition = new(position.X, camera.FromView(Vector2.Zero).Y);
        pillar.Scale = new(camera.Size / battlemainobj.BaseCameraSize);
    }

    private DisturbObject? Make(FieldStatusManager.FieldStatus status)
    {
        // The first prefab with the same StatusType is taken. The copy needs the camera as its
        // parent, because DisturbObject works out its place from Object.Parent.
        if (_objectPrefabs.Find(x => x.StatusType == status.StatusType)?.Copy(battlemainobj.mainCamera.Object) is not { } made)
        {
            Log.Warning($"Nothing lies over the field for the status {status.StatusType}: no prefab in _objectPrefabs has it.");
            return null;
        }
        return _objects[status] = made;
    }

    /// <summary>
    /// Makes the laser at first need, and anew if the old one has been destroyed. Without a prefab
    /// the result is null, so callers use "?.".
    /// </summary>
    private DisturbHorizonLaserMother? Laser()
    {
        if (_laser.IsAlive() || _laserPrefab == null)
            return _laser;
        _laser = _laserPrefab.Copy(battlemainobj.mainCamera.Object);
        // Has to come before the laser's first frame, which reads the battle.
        _laser.SetUp(battlemainobj);
        return _laser;
    }

    private void Burst(SceneObject? effect, Vector2 place)
    {
        if (effect?.Copy(battlemainobj.mainCamera.Object) is not { } burst)
            return;
        // A world position, although the burst hangs on the camera and moves with it afterwards.
        burst.WorldPosition = place;
        burst.Destroy(after: BlastTime);
    }
}
