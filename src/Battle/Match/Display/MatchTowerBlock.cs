using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A block of the other side, or what has fallen on its tower: it glides to where it was last told to be, and arrives as more is told.</summary>
internal sealed class MatchTowerBlock
{
    private readonly OrvelObjectBase _block;
    private Vector2 _from;
    private float _fromAngle;
    private double _since;

    public MatchTowerBlock(OrvelObjectBase block, SharedBlock told)
    {
        (_block, Told, _from, _fromAngle) = (block, told, told.Place, told.Angle);
        block.Body.IsLive = false;
        ShowLooks();
        Glide();
    }

    public SharedBlock Told { get; private set; }

    public bool Is(SharedBlock told) => Told.Id == told.Id && Told.SpawnKindNum == told.SpawnKindNum;

    /// <summary>It went down beside the ground.</summary>
    public bool HasFallen => Told.Y < 0;

    public Vector2 WorldPosition => _block.Object.WorldPosition;

    public void Follow(SharedBlock told)
    {
        var (before, after) = (Told.Looks, told.Looks);
        (_from, _fromAngle, _since, Told) = (_block.Object.Position, _block.Object.Angle, Clock.RealTime - Clock.RealFrameTime, told);
        if ((after & ~BlockLook.Flash) != (before & ~BlockLook.Flash))
            ShowLooks();
        if (after.HasFlag(BlockLook.Flash) && !before.HasFlag(BlockLook.Flash))
            (_block as OrvelObject)?.Flash();
    }

    /// <summary>Once a frame.</summary>
    public void Glide()
    {
        var share = (float)Math.Min(1, (Clock.RealTime - _since) / MatchPlayOrvelBattleMain.WAIT_SEND_ORVELOBJ);
        _block.Object.Position = Vector2.Lerp(_from, Told.Place, share);
        _block.Object.Angle = _fromAngle + MathF.IEEERemainder(Told.Angle - _fromAngle, 360) * share;
    }

    public void End() => _block.Object.Destroy();

    private void ShowLooks() => (_block as OrvelObject)?.ShowOnly(Told.Looks & ~BlockLook.Flash);
}
