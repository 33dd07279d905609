/*
 * Adds one copy of the template for each first reward held by the result manager, which must have
 * its data before Setup runs.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Presents the rewards of a first clear.</summary>
public sealed class InGameResult_FirstClearManager : InGameDialogBase
{
    private readonly FirstClearReward _rewardTemplate = null!;

    public override void Setup(OrvelBattleMain battle)
    {
        base.Setup(battle);
        var rewards = battle.uimanager.GetGameResultManager.FirstRewards.Select(static x => x.Item).ToArray();
        foreach (var reward in rewards)
            _rewardTemplate.AddCopy().SetData(reward);
        // The first reward alone decides the sound. There must be one, and ShowPages checks for
        // that before it opens the first-clear dialog.
        battle.PlaySEMain(rewards[0].master_id == DefineMasterID.ITEM_ORB_FREE ? "se_out_orb_get" : "se_out_first_reward");
    }

    public void OnButtoOK() => Choose();

    public override void BackKey() => OnButtoOK();
}
