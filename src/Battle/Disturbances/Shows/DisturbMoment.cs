namespace Orvel.InGame;

/// <summary>What the show of a disturbance tells on its way.</summary>
public enum DisturbMoment
{
    /// <summary>It gathers over its targets.</summary>
    ActiveEffectStart,

    /// <summary>It strikes them.</summary>
    EffectStart,

    /// <summary>Icons and gauges may show what has become of it.</summary>
    BuffIconActive,
    HPGaugeRecoveryStart,

    /// <summary>The old block is hidden, so the new one can take its place.</summary>
    BlockChange,
    BlockChange_Flame,
    BlockChange_Slip,
    Dstb_Shake_start,
    AppearAnimationStart,
    ChargeEffectStart,
}
