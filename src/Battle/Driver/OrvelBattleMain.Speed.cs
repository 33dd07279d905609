using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The speed of what runs by itself; while the player holds a block, time always runs normally.</summary>
public abstract partial class OrvelBattleMain
{
    private readonly TimeFactor _speed = Clock.Factor("battle");

    /// <summary>Of several battles side by side only the player's own changes how fast time runs.</summary>
    public bool IsOwnBattle { get; private set; }

    /// <summary>The presentation runs at the chosen speed.</summary>
    public bool isfastMode { get; private set; }

    /// <summary>What the player has chosen.</summary>
    public float fasttimeScale_after { get; protected set; } = 1;

    public virtual void InitTimeScale() { }

    /// <summary>0 for normal speed, 1 and 2 for the two fast ones.</summary>
    public virtual int GetTimeScaleFlag() => 0;

    public virtual void ToggleTimeScale() { }

    public void FinishInGameTimeScale()
    {
        fasttimeScale_after = 1;
        SetTimeScale(isFast: false, 1);
    }

    public void SetTimeScale(bool isFast, float speed)
    {
        isfastMode = isFast;
        if (IsOwnBattle)
            _speed.Value = speed;
    }
}
