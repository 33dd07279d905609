/*
 * Fills the reward icons and the texts about limits, dates and conditions that the inviter's and
 * the invitee's dialogs both show. SetData takes them from the campaign record and from its
 * rewards in the master data.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What an invitation brings both friends, and who can be invited.</summary>
public sealed class InviteTerms : Component
{
    private Icon_Reward[] _rewards = [];
    private Label maxInviterCountText = null!;
    private Label maxInviteeCountText = null!;
    private Label termText = null!;

    public void SetData(_SD_InviteEventMaster campaign)
    {
        // Just the first reward counts, and each icon shows it; with an empty list the icons and
        // both count texts keep what they had.
        if (MasterDataStore.Instance.GetInviteRewards(campaign.ID) is [var first, ..])
        {
            var reward = new Icon_Reward.Data(first.master_id, (DefineEtc.ITEM_CATEGORY)first.category_id, first.count);
            foreach (var icon in _rewards)
                icon.SetData(reward);
            maxInviterCountText.Text = $"最大{campaign.invite_max_count}人分まで\n{reward.Name}\nがもらえる！";
            maxInviteeCountText.Text = $"最大1回まで\n{reward.Name}\nがもらえる！";
        }
        var (start, end) = (DefineDateTime.AddUnixTime_Seconds(campaign.beginner_start_at), DefineDateTime.AddUnixTime_Seconds(campaign.beginner_end_at));
        // An end that counts as far away drops the line with the dates.
        termText.Text = (DefineDateTime.IsFarAway(campaign.beginner_end_at) ? "" : $"{start:yyyy/MM/dd}～{end:yyyy/MM/dd HH:mm}の間に始めて\n")
            + "まだ招待を受けていないプレイヤーが招待の対象です。\nコードは、おなじサーバーで遊ぶ人だけが つかえます。";
    }
}
