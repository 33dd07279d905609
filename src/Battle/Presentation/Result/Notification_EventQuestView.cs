using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>Tells for a moment that rewards of an event can be fetched; nothing waits for it.</summary>
public sealed class Notification_EventQuestView : InGameDialogBase
{
    private const float VIEWTIME = 3;

    private readonly Icon_Reward _icon = null!;
    private readonly Label _message = null!;

    private float _time;

    public override bool IsShading => false;

    /// <param name="reward">The best of them.</param>
    public void SetData(_SD_EventCumulativeRewardMaster reward, int count)
    {
        _icon.SetData(new Icon_Reward.Data(reward.item_id, (ITEM_CATEGORY)reward.item_category, reward.item_num));
        _message.Text = DefineTexts.NOTIFICATION_EVENTQUEST_TOTALCOUNTTEXT(count);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        _time += Clock.FrameTime;
        if (_time > VIEWTIME)
            Hide();
    }
}
