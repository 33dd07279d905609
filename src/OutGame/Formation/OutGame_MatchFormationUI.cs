using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using MatchType = Orvel.OutGame.SettingParameter.MatchType;

namespace Orvel.OutGame;

/// <summary>The party for a duel with another player. Everybody is shown at the level at which duels are fought.</summary>
[Screen(DefineOutGameUI.MATCH_FORMATION, IsCurtained = true)]
public sealed class OutGame_MatchFormationUI : OutGame_FormationUI
{
    /// <summary>In bytes: what the opponent's party may still have to bring.</summary>
    private const long ESTIMATED_OPPONENT_SKELETONS_CAPACITY = 24 << 20;

    private static readonly InitMenuData.BackGroundData DuelBackground = new(DefinePaths.GetWhiteBGpath, IsFourSlice: false, IsSprite: true, DefinePaths.PNG_EXTENSION);

    private readonly List<SceneObject> buttonTexts = [];

    private Button buttonGo = null!;
    private MatchType matchType;
    private Action? onMatchButtonClicked;

    /// <summary>The party in the middle.</summary>
    public FormationSet.FormationSetData GetFormationData => formationSelectUI.currentData;

    /// <summary>Nothing leads away from a friend's room but its own buttons.</summary>
    protected override InitMenuData HeaderFooterSetting
    {
        get
        {
            var (setting, isFriend) = (base.HeaderFooterSetting, matchType == MatchType.Friend);
            setting.m_BackGroundData = isFriend ? OutGame_FriendMatchRoom.Background : DuelBackground;
            (setting.m_DisplayOffBackKey, setting.m_DisplayOffHeader, setting.m_DisplayOffFooter) = (isFriend, isFriend, isFriend);
            return setting;
        }
    }

    protected override DefineAudio.BGM_ID BGM_ID => DefineAudio.BGM_ID.OUT_MATCH;

    /// <param name="go">The party is chosen and saved.</param>
    public void SetData(MatchType type, Action go) => (matchType, onMatchButtonClicked) = (type, go);

    public override void Init()
    {
        foreach (var (type, text) in buttonTexts.Index())
            text.IsOn = type == (int)matchType;
        if (matchType == MatchType.Friend)
            buttonGo.Object.Rectangle!.OffsetMin = buttonGo.Object.Rectangle.OffsetMin with { X = -buttonGo.Object.Rectangle.OffsetMax.X };
        base.Init();
    }

    /// <summary>Whether somebody is missing: a duel is fought by six.</summary>
    public bool CheckFormation() => GetFormationData.user_characterIDs.Any(static id => !PlayerDataStore.DataStore.Charas.ContainsKey(id));

    public void OnClickButton()
    {
        if (CanButtonAction())
            Start(SaveAndGo());
    }

    private IEnumerator SaveAndGo()
    {
        using var guard = new TouchGuardScope();
        var check = DownLoadSystems.CheckDiskFreeSpace(ESTIMATED_OPPONENT_SKELETONS_CAPACITY);
        yield return check;
        if (!check.Result)
            yield break;
        var saving = Save();
        while (saving.MoveNext())
            yield return null;
        onMatchButtonClicked?.Invoke();
    }
}
