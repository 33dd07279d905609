using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>Presents the reward of a first clear.</summary>
public sealed class InGameResult_FirstClearManager : InGameDialogBase
{
    private readonly Icon_Reward _icon = null!;
    private readonly Label _name = null!, _count = null!;

    public override void Setup(OrvelBattleMain battle)
    {
        base.Setup(battle);
        var reward = battle.uimanager.GetGameResultManager.FirstRewards.First().Item;
        var shown = new Icon_Reward.Data(reward.master_id, (ITEM_CATEGORY)reward.category_id, reward.count);
        _icon.SetData(shown);
        _name.Text = shown.Name;
        _count.Text = DefineTexts.Gat_ResultDropNumText(reward.count);
        battle.PlaySEMain(reward.master_id == DefineMasterID.ITEM_ORB_FREE ? "se_out_orb_get" : "se_out_first_reward");
    }

    public void OnButtoOK() => Choose();

    public override void BackKey() => OnButtoOK();
}
