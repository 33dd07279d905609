/*
 * Removes the earlier ground, takes a new one from the block pool, sets it beside and above the
 * highest block, and lowers it to its landing point if that is close enough.
 */
using System.Numerics;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Lets new ground grow beside the top of the structure, right on what lies there; the one before goes.</summary>
public sealed class BattleLogicCharaSkillObjectSkillMakeGround : BattleLogicCharaSkillObjectBase
{
    private const float WayAside = 0.004576f, WayUp = 0.4576f;

    public override void Run(PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect)
    {
        var blocks = OrvelBattleMainObj.blockController;
        // Stands before the prefab check, so the old ground goes even if no new one can be made.
        blocks.Skill_MakeGroundRemoveOld();
        if (OrvelBattleMainObj.fieldStatusManagerObj.FieldStatusViewManagerObj?.SkillMakeGroundPrefab is not { } prefab)
            return;
        var origin = OrvelBattleMainObj.AddgeneOrvelObjectPosition;
        var top = blocks.GetOrvelMaxPos(isBackGroundIncluded: true, isDisturbBlockIncluded: true) ?? origin;
        // A top left of the origin shifts the ground right, otherwise left. A `skill_param` of 100
        // shifts it by 0.4576.
        var towardsMiddle = top.X < origin.X ? 1 : -1;
        var ground = blocks.BlockPool.Get(prefab, new Vector2(top.X + towardsMiddle * effect.skill_param * WayAside, top.Y + WayUp));
        // The ground moves down by WayUp at most; with a deeper landing it stays at the height
        // where it was made.
        if (OrvelBattleMainObj.physicsSimulateController.FindLanding(prefab, ground) is var landing && ground.Object.WorldPosition.Y - landing.Y <= WayUp)
            ground.Object.WorldPosition = landing;
        blocks.Skill_MakeGroundGenelate(ground);
    }
}
