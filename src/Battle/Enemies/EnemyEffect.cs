namespace Orvel.InGame;

/// <summary>What can light up round an enemy; its prefab has an object of each name. One that it lacks shows nothing.</summary>
public enum EnemyEffect
{
    hit,
    disturbEffect,
    buffActive, buffEffect,
    debuffActive, debuffEffect,
    recoveryActive, recoveryEffect,
    chargeStart, chargeLast, chargeFinish,
    smoke,
}
