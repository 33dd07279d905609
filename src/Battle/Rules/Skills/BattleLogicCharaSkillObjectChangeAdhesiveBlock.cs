/*
 * Starts the common block-change animation with a callback that plays the sound and makes the
 * current block adhesive for `extend_turn` turns, then calls the block controller's own skill step
 * without waiting for the callback.
 */
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Makes the held block sticky for some turns: whatever touches it stays.</summary>
public sealed class BattleLogicCharaSkillObjectChangeAdhesiveBlock : BattleLogicCharaSkillObjectBase
{
    public override void Run(PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect)
    {
        var blocks = OrvelBattleMainObj.blockController;
        OrvelBattleMainObj.uimanager.PlayerSkillEffectAnimManager.PlayBlockChangeCommon(() =>
        {
            OrvelBattleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_GIMMICK_RAIN);
            // Looked up only when the callback runs; if there is no block then, only the sound
            // comes.
            blocks.GeneOrvelObject?.SetAdhesiveBlock(effect.extend_turn);
        });
        blocks.Skill_ChangeAdhesiveBlock();
    }
}
