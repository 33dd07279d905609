using MessagePack;

namespace Orvel.InGame;

/// <summary>The party has struck the other one.</summary>
/// <param name="gimmickEffect_id">A disturbance that comes with it; 0 for none.</param>
[MessagePackObject]
public sealed record MatchPlayAttackData([property: Key(0)] int attackDamage, [property: Key(1)] int attackDamageTextType, [property: Key(2)] bool isGoalTurn, [property: Key(3)] bool isSkill, [property: Key(4)] int gimmickEffect_id) : MatchRecord;
