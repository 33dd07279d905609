using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>How a block nestles against its neighbours; tricks are judged by it.</summary>
public sealed partial class OrvelObject
{
    private const float HEXFIT_MINLENGTH = 0.412f, HEXFIT_HARFLENGTH = 0.485f, HEXFIT_MAXLENGTH = 0.59f;

    /// <summary>For each cell, the cells that lie snugly against it.</summary>
    private int[] _fits = [];

    /// <summary>Two of them at one cell make a fit.</summary>
    public bool isFitOKLineCount() => Array.Exists(_fits, static x => x >= 2);

    /// <summary>On what a disturbance has left there is no balance.</summary>
    public bool isBalanceIgnore() => HitObjectList.Exists(static x => x.IsAlive() && x.Get<DisturbOrvelObject>() != null);

    public void CheckHexLength(OrvelObject other, ref FitCount count) => Compare(other.Object, other.hexCenterList, ref count);

    public void CheckHexLengthBaseGround(BaseGroundObject ground, ref FitCount count) => Compare(ground.Object, ground.hexCenterList, ref count);

    public void ResetFits() => Array.Clear(_fits);

    private void Compare(SceneObject other, Vector2[] cells, ref FitCount count)
    {
        for (var i = 0; i < hexCenterList.Length; i++)
        {
            var own = Object.ToWorld(hexCenterList[i]);
            foreach (var cell in cells)
            {
                var distance = Vector2.Distance(own, other.ToWorld(cell));
                if (distance >= HEXFIT_MAXLENGTH)
                    continue;
                count.Balances++;
                count.TouchingCells |= 1 << i;
                if (distance is < HEXFIT_MINLENGTH or >= HEXFIT_HARFLENGTH)
                    continue;
                count.Fits++;
                _fits[i]++;
            }
        }
    }
}
