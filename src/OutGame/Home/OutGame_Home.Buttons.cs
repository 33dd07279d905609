/*
 * Answers the taps on the buttons of home and decides which buttons are to be seen. Handlers for
 * plain menus go through Open, while those for dialogs, the news page and the trial ask IsFree
 * themselves; either way a tap is dropped while the header and footer are locked. ShowButtons sets
 * the buttons from the masters and campaigns as they stand when it is called.
 */
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

public sealed partial class OutGame_Home
{
    /// <summary>
    /// Evaluated anew at each use, so a campaign that has ended since the button was shown is
    /// missing from the dialog.
    /// </summary>
    private static IEnumerable<QuestCampaignModel> Campaigns => SessionData.Instance.quest_Campaigns.Values.Where(static x => x.CheckActiveCampaign());

    public void OnQuest() => Open<OutGame_QuestArea>();

    public void OnEvent() => Open<OutGame_QuestArea>(static areas => areas.SetData(QuestCategory_DEF.EVENT));

    public void OnMatch() => Open<OutGame_MatchTop>();

    public void OnTrial()
    {
        if (IsFree)
            OutGame_TrialOrvelPresenter.Open();
    }

    public void OnMissions() => Open<OutGame_MissionUI>();

    public void OnPresents() => Open<OutGame_PresentBoxUI>();

    public void OnGameMenu() => Open<OutGame_GameMenuTop>();

    public void OnInvite() => Open<InviteTopMenuPresenter>();

    public void OnSecretWord()
    {
        if (IsFree)
            Manager_MenuAndDialog.Instance.CreateDialog<SecretWordDialog>();
    }

    public void OnNews()
    {
        if (IsFree)
            Dialog_WebView.Open(ApiCrypto.NewsUrl, DefineTexts.INFO_TITLE);
    }

    public void OnCampaign()
    {
        if (IsFree)
            Manager_MenuAndDialog.Instance.DummyDialog("キャンペーン", string.Join("\n\n", Campaigns.Select(Describe)));
    }

    /// <summary>Nothing else is being opened.</summary>
    private static bool IsFree => !MenuController.Instance.HeaderFooterLock;

    private static void Open<T>(Action<T>? prepare = null) where T : Menubase
    {
        if (IsFree)
            Manager_MenuAndDialog.Instance.CreateMenu(prepare);
    }

    private static string Describe(QuestCampaignModel campaign)
    {
        var area = MasterDataStore.Instance.GetQuestAreaData(campaign.master.quest_area_master_id);
        // An end that is far away is left out rather than shown as a date.
        var end = DefineDateTime.IsFarAway(campaign.master.end_at) ? "" : $"\n{DefineDateTime.AddUnixTime_Seconds(campaign.master.end_at):M/d HH:mm}まで";
        return $"『{area?.quest_area_name}』\n{campaign.Gifts}{end}";
    }

    private void ShowButtons()
    {
        var now = ServerClock.Instance.GetNowUnixSeconds();
        inviteButton.IsOn = MasterDataStore.Instance.GetActiveInviteEvent(now) != null;
        // Must follow the line above, whose result it reads: an active invite event keeps the
        // secret word button hidden, even if both events are running.
        secretWordButton.IsOn = !inviteButton.IsOn && MasterDataStore.Instance.HasActiveSecretWordEvent(now);
        campaignButton.IsOn = Campaigns.Any();
        trialLock.IsOn = !OutGame_TrialOrvelPresenter.IsReached;
    }
}
