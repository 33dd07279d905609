using MessagePack;

namespace Orvel.InGame;

/// <summary>The party has struck the other one.</summary>
/// <param name="gimmickEffect_id">A disturbance that comes with it; 0 for none.</param>
/// <param name="attackerCharaNum">Which of the party leads the strike.</param>
[MessagePackObject]
public sealed record MatchPlayAttackData([property: Key(0)] int attackDamage, [property: Key(1)] int attackDamageTextType, [property: Key(2)] bool isGoalTurn, [property: Key(3)] bool isSkill, [property: Key(4)] int gimmickEffect_id,
    [property: Key(5)] int attackerCharaNum = 0) : MatchRecord;
