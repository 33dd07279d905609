/*
 * Shows the held titles in rows, with the text of the selected one, and sends the player's choice
 * to the server. Init builds the records and selects the worn title before the list is filled;
 * later taps reach Select through scrollView.Chosen. The icons draw from the same Data objects
 * that Select changes, so it must refresh the list afterwards.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>The titles that the player holds, to choose the one that others see.</summary>
[Screen(DefineOutGameUI.PLAYER_TITLE, IsCurtained = true)]
public sealed class Menu_PlayerTitle : Menubase
{
    private const int IconsInRow = 2;

    private PlayerTitleList_ScrollView scrollView = null!;
    private SceneObject displayObjectDetails = null!;
    private SceneObject displayObjectNoDetails = null!;
    private Label titleNameText = null!;
    private Label titleDetailText = null!;
    private Label titleNumText = null!;
    private Button decideButton = null!;

    private PlayerTitleIcon.Data[] _titles = [];
    private PlayerTitleIcon.Data? _selected;

    private static int Worn => PlayerDataStore.DataStore.Player.player_badge_master_id;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_DisplayOffHeaderStatus = true, m_BackGroundData = InitMenuData.PaleBackground, m_Music = DefineAudio.BGM_ID.NONE });
        var seen = SeenTitles.Load();
        _titles =
        [
            .. PlayerDataStore.DataStore.Titles.Keys
                .Select(MasterDataStore.Instance.GetPlayerBadgeMaster).OfType<Masters._SD_PlayerBadgeMaster>()
                .Select(title => new PlayerTitleIcon.Data(title) { IsNew = !seen.Contains(title.ID) }),
        ];
        titleNumText.Text = $"称号所持:{_titles.Length}";
        displayObjectDetails.IsOn = _titles.Length > 0;
        displayObjectNoDetails.IsOn = _titles.Length == 0;
        // Set before the list is filled, because each row takes the handler when it is shown.
        scrollView.Chosen = Select;
        // Find gives null when the worn title isn't among the records; then nothing is selected
        // and the text stays empty.
        Select(Array.Find(_titles, static x => x.Master.ID == Worn));
        ShowList().Forget(this);
    }

    public async Task OnDecideButtonClicked()
    {
        // The button is off while no title is selected, and the null-forgiving _selected relies on
        // that.
        using (new TouchGuardScope(buttonFlag: true))
            await Endpoints.UpdatePlayerApi.SendAsync(new UpdatePlayerRequest(title_id: _selected!.Master.ID), null, ApiRequestHandling.ALL);
        BackKey();
    }

    private async Task ShowList()
    {
        // Five titles make rows of 2, 2 and 1. A row item needs at least IconsInRow icons, or
        // titles would be left out.
        await scrollView.SetData(_titles.Chunk(IconsInRow));
        MenuController.Instance.EndLoading(this);
    }

    private void Select(PlayerTitleIcon.Data? title)
    {
        _selected?.IsSelected = false;
        _selected = title;
        decideButton.IsInteractable = title != null && title.Master.ID != Worn;
        (titleNameText.Text, titleDetailText.Text) = (title?.Master.player_title_name ?? "", title?.Master.player_title_text ?? "");
        if (title == null)
            return;
        (title.IsSelected, title.IsNew) = (true, false);
        // Selecting counts as looking. Save replaces the stored set, so it gets all titles seen so
        // far and not just this one; the worn title is thus marked as seen on opening.
        SeenTitles.Save(_titles.Where(static x => !x.IsNew).Select(static x => x.Master.ID));
        scrollView.Refresh();
    }
}
