using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>
/// A character in full: who it is, what it can do, and the ways to make it grow. It also shows characters that the player does
/// not own, several of them to leaf through.
/// </summary>
[Screen(DefineOutGameUI.CHARACTER_DETAIL, IsCurtained = true)]
public sealed partial class OutGame_CharacterDetailUI : Menubase, ICountApprover
{
    private readonly List<SceneObject> m_myCharaActiveObjects = [];
    private readonly List<SceneObject> m_noneMyCharaActiveObjects = [];

    private Figure skeletonController = null!;
    private SwipeScroll m_charaSwiper = null!;
    private SceneObject _exchangeButton = null!;
    private CharacterDetail_StatusBoard m_statusBoard = null!;

    private CharacterCardData m_characterData = null!;
    private CharacterCardData[] m_detailDatas = [];
    private Action<CharacterCardData>? m_callBackData;
    private Func<Task<bool>>? _exchange;

    private Vector2? _figureScale;

    public int RunCount { get; set; }

    /// <summary>One of the player's own characters.</summary>
    /// <param name="callBack">Called when the player leaves, with the character as it is then.</param>
    public void SetData(CharacterCardData characterData, Action<CharacterCardData>? callBack = null) => (m_characterData, m_callBackData) = (characterData, callBack);

    /// <summary>A character as a player receives it.</summary>
    public void SetDataNoneMyCharacter_DefaultStatus(int masterId, int? gender = null) =>
        SetDataNoneMyCharacter_OtherData(CharacterDataCalculator.Calculat_DefaultParam(masterId, gender));

    /// <summary>Characters as they can become.</summary>
    public void SetDataNoneMyCharacter_MaxStatus(IEnumerable<int> masterIds, int? gender = null)
    {
        m_detailDatas = [.. masterIds.Select(id => CharacterDataCalculator.Calculat_MaxParam(id, gender))];
        m_characterData = m_detailDatas[0];
    }

    /// <summary>Somebody else's character, say.</summary>
    public void SetDataNoneMyCharacter_OtherData(CharacterCardData characterData) => m_characterData = characterData;

    /// <summary>The character can be had in exchange for something.</summary>
    /// <param name="exchange">Asks the player; when he agrees, the screen closes.</param>
    public void SetCallBack_ExchangeConfirm(Func<Task<bool>> exchange) => _exchange = exchange;

    public async Task OnClickExchangeConfirmButton()
    {
        if (this.IsApproval() && await _exchange!())
            BackKey();
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = new(DefinePaths.GetWhiteBGpath, IsFourSlice: false, IsSprite: true, DefinePaths.PNG_EXTENSION),
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.FORMATION,
            m_DisplayOffBackKey = true,
            m_DisplayOffFooter = true,
            m_DisplayOffHeader = true,
            m_Music = DefineAudio.BGM_ID.NONE,
        });
        m_myCharaActiveObjects.ForEach(x => x.IsOn = m_characterData.userID != 0);
        m_noneMyCharaActiveObjects.ForEach(x => x.IsOn = m_detailDatas.Length > 0 && _exchange == null);
        _exchangeButton.IsOn = _exchange != null;
        m_charaSwiper.Object.IsOn = m_detailDatas.Length > 1;
        m_charaSwiper.m_max_data = m_detailDatas.Length;
        m_charaSwiper.OnChangeEvent.Add(_ => SwipeChange());
        base.Init();
        Open().Forget(this);
    }

    public override void BackKey()
    {
        if (!this.IsApproval())
            return;
        if (currentState != DETAIL_STATE.DEFAULT)
        {
            CloseView();
            return;
        }
        m_callBackData?.Invoke(m_characterData);
        base.BackKey();
    }

    /// <summary>The character may have grown on the screen above.</summary>
    public override void BackCash_Call()
    {
        ShowGrowth();
        base.BackCash_Call();
    }

    protected override void OnDestroyed()
    {
        CharacterVoiceManager.TryDisposed(m_voiceCotrolls);
        base.OnDestroyed();
    }

    /// <summary>The curtain opens whatever happens: a picture may be missing, the way back may not.</summary>
    private async Task Open()
    {
        try { await ShowCharacter(m_characterData); }
        finally { MenuController.InstanceOrNone?.EndLoading(this); }
    }

    private async Task ShowCharacter(CharacterCardData character)
    {
        m_characterData = character;
        m_statusBoard.SetClientCharacterCardData(character);
        if (character.IsEvoluted)
            m_CharaPict.ShowPicture(DefinePaths.CHARA_DETAIL_STATICK_IMAGE_PATH(character.graId)).Forget(this);
        if (await Resources.Load<Skeleton>(DefinePaths.BIGCHARA_SKELETONDATA_PATH(character.graId)) is { } skeleton && this.IsAlive())
        {
            skeletonController.SetModelAndInitSkin(skeleton, character.IsEvoluted);
            skeletonController.SetPlayAnimation(SkeletalGraphicUtility.Idle, isLoop: true);
            skeletonController.StepBack(_figureScale ??= skeletonController.Object.Scale);
        }
    }

    private void ShowGrowth()
    {
        if (m_characterData.userID == 0)
            return;
        var owned = m_characterData.isMatchLevelMax ? CharacterDataCalculator.GetCurrentHaveCharacterLevelMaxData() : CharacterDataCalculator.GetCurrentHaveCharacterData();
        if (!owned.TryGetValue(m_characterData.userID, out var grown))
            return;
        if (grown.IsEvoluted != m_characterData.IsEvoluted)
            ShowCharacter(grown).Forget(this);
        else if (grown != m_characterData)
            m_statusBoard.SetClientCharacterCardData(m_characterData = grown);
    }
}
