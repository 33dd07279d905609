using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What a falling block must not touch: it goes off, hurts the party, and mostly takes the block along.</summary>
public abstract class HitObject : DisturbObject, IContactListener
{
    /// <summary>The block stays; by the status' first setting.</summary>
    public const int OPTIONSETTING_MINE_BLOCKREMOVE_YES = 0, OPTIONSETTING_MINE_BLOCKREMOVE_NO = 1;

    protected const float BlastTime = 5;

    /// <summary>Seen only while it fades away.</summary>
    private readonly SceneObject? _picture;

    public SceneObject? BombEffect { get; set; }

    private bool _isSpent;

    /// <summary>It has gone off.</summary>
    public virtual bool isHit => _isSpent;

    /// <summary>What is seen of it; the object itself is only where it can be touched.</summary>
    protected abstract DisturbEffectControllerBase? Look { get; }

    /// <summary>The block is lost.</summary>
    public bool CheckRemoveBlock() => !Manage_fieldStatus.KeepsBlock;

    public void OnAreaEntered(Touch touch) => Meet(touch.Other);

    public void OnInsideArea(Touch touch) => Meet(touch.Other);

    public override void ShareHit(OrvelObject block) => GoOff(block);

    internal void Meet(Collider other)
    {
        if (isAppeared && !isEnd && !isHit && other.Object.Above<OrvelObject>() is { } block && IsFalling(block))
            GoOff(block);
    }

    /// <summary>Once; its status ends with it.</summary>
    protected virtual void HitFunc(OrvelObject block)
    {
        _isSpent = true;
        Blast();
        Statuses.RemoveFieldStatus(Manage_fieldStatus);
        RemoveLook();
        Object.Destroy(after: BlastTime);
    }

    protected void Blast()
    {
        BombEffect?.IsOn = false;
        BombEffect?.IsOn = true;
        battlemainobj.DisturbPenalty(Manage_fieldStatus.SettedEffectPower);
    }

    protected override void Leave()
    {
        if (_isSpent)
            return;
        RemoveLook();
        _picture?.IsOn = true;
        base.Leave();
    }

    protected override void OnFrame()
    {
        if (Look.IsAlive())
            Object.Position = Look.Object.Position;
    }

    protected override void OnDestroyed() => RemoveLook();

    private void GoOff(OrvelObject block)
    {
        if (CheckRemoveBlock())
            battlemainobj.blockController.RemoveBlockByField(block, 0);
        HitFunc(block);
    }

    private void RemoveLook()
    {
        if (Look.IsAlive())
            Look.Object.Destroy();
    }
}
