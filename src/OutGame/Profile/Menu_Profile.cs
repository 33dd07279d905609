using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Who the player is. He can change his name, his title and which of the two heroes he is.</summary>
[Screen(DefineOutGameUI.PROFILE, IsCurtained = true)]
public sealed class Menu_Profile : Menubase
{
    private const int FirstSeason = 1;
    private const string RankIcons = DefinePaths.RANKMATCH_RANKICON_SPRITEATLAS_PATH;

    private static readonly InitMenuData.BackGroundData Background = new(DefinePaths.GetWhiteBGpath, IsFourSlice: false, IsSprite: true, DefinePaths.PNG_EXTENSION);

    private Label userIdText = null!;
    private Image titleImage = null!;
    private SceneObject titleBadge = null!;
    private ExtendsInputFieldOrvel playerNameInputField = null!;
    private Label rankText = null!;
    private Label nextExpText = null!;
    private Image _expFill = null!;
    private Image matchRankClassIconImage = null!;
    private SceneObject[] _heroes = [];
    private SceneObject[] _heroMarks = [];
    private Task _change = Task.CompletedTask;

    private static Player Player => PlayerDataStore.DataStore.Player;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_DisplayOffHeaderStatus = true,
            m_BackGroundData = Background,
            m_FooterHeaderMoveRoutine = FinishChange,
            m_Music = DefineAudio.BGM_ID.NONE,
        });
        playerNameInputField.onEndEdit.Add(Rename);
        ShowRank();
        ShowPlayer();
        MenuController.Instance.EndLoading(this);
    }

    /// <summary>Also when the player comes back from his titles.</summary>
    public override void Show()
    {
        base.Show();
        titleBadge.IsOn = SeenTitles.HasNew;
        titleImage.ShowTitle(Player.player_badge_master_id).Forget(this);
    }

    public void OnTitleButtonClicked() => Manager_MenuAndDialog.Instance.CreateMenu<Menu_PlayerTitle>();

    public void OnPlayRecordsButtonClicked() => Manager_MenuAndDialog.Instance.CreateDialog<Dialog_PlayerDiary>();

    public void OnStampsButtonClicked() => Manager_MenuAndDialog.Instance.CreateDialog<Dialog_StampEdit>();

    /// <param name="gender">As the server counts: トルニ is the first one, トーレ the second.</param>
    public void OnHero(int gender)
    {
        if (gender != Player.gender)
            Change(new UpdatePlayerRequest(gender: gender));
    }

    private void Rename(string name)
    {
        if (string.IsNullOrWhiteSpace(name) || name == Player.name)
            ShowPlayer();
        else
            Change(new UpdatePlayerRequest(player_name: name));
    }

    private void Change(UpdatePlayerRequest change) => (_change = Update(change)).Forget(this);

    /// <summary>Whoever goes, or ends the game, takes along what he has changed.</summary>
    private IEnumerator FinishChange()
    {
        while (!_change.IsCompleted)
            yield return null;
    }

    /// <summary>
    /// Whatever comes of it, the screen then shows what the server knows. The touch that has ended the writing may mean a
    /// button, so it goes first.
    /// </summary>
    private async Task Update(UpdatePlayerRequest change)
    {
        await Delay.Until(static () => Input.Touches.IsEmpty);
        using (new TouchGuardScope(buttonFlag: true))
            await Endpoints.UpdatePlayerApi.SendAsync(change, null, ApiRequestHandling.ALL);
        if (this.IsAlive())
            ShowPlayer();
    }

    private void ShowPlayer()
    {
        playerNameInputField.SetSilently(Player.name);
        for (var i = 0; i < _heroes.Length; i++)
            _heroes[i].IsOn = _heroMarks[i].IsOn = i == (Player.IsGenderTwo ? 1 : 0);
    }

    private void ShowRank()
    {
        var masters = MasterDataStore.Instance;
        var (low, high) = (masters.GetNextLvUpExp_ForPlayer(Player.rank - 1), masters.GetNextLvUpExp_ForPlayer(Player.rank));
        (userIdText.Text, rankText.Text) = ($"ID {Player.uid}", $"Rank {Player.rank}");
        nextExpText.Text = $"<size=24>あと</size>{Math.Max(0, high - Player.exp):N0}";
        _expFill.FillAmount = high > low ? Math.Max(0, (float)(Player.exp - low) / (high - low)) : 1;
        var icon = DefinePaths.RANKICON_SPRITEATLAS_SpriteName_FromRankMatchPoint(PlayerDataStore.DataStore.RankMatch.point, FirstSeason);
        matchRankClassIconImage.ShowSprite(RankIcons, icon).Forget(this);
    }
}
