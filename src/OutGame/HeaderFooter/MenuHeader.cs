/*
 * Keeps the header in step with the player's data. While enabled, it has SetData_PlayerData
 * registered with OutGameUserData, which fills rank, name, title, orbs, stamina and money. OnFrame
 * reads the stamina again at intervals and lets MindDay watch for a quiet moment to announce a new
 * day. Most taps go through AfterScreen; the stamina button checks the lock itself.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The bar at the top of the screens: who the player is and what he owns.</summary>
public class MenuHeader : MenuBar
{
    private const string PREFIX = "[MenuHeader]";
    private const int TEXT_SLASH_SIZE = 24;

    /// <summary>In seconds: what tells the player one thing after another has shorter breaks.</summary>
    private const float LongestBreak = 2;

    /// <summary>
    /// The longest time that the shown stamina goes without a new look at the player's data while
    /// frames run.
    /// </summary>
    private static readonly TimeSpan StaminaInterval = TimeSpan.FromMinutes(5);

    private ExtendsText _playerRank = null!;
    private ExtendsText _playerName = null!;
    private Image _playerBadge = null!;
    private ExtendsText _moneyText = null!;
    private ExtendsText _orbText = null!;
    private ExtendsText _staminaText = null!;
    private SceneObject _staminaFreeMark = null!;
    private List<SceneObject> _InfoList = [];

    /// <summary>
    /// Lies in the past, so the first frame reads the stamina unless that has been done already.
    /// </summary>
    private DateTimeOffset _nextCheckTime = DefineDateTime.UNIXEPOCH;
    /// <summary>
    /// The stamina last written. The start value matches no real stamina, so the first call writes
    /// the text.
    /// </summary>
    private int showStamina = int.MinValue;
    /// <summary>
    /// The latest load of the title picture, kept so that IsInputLock can tell whether it still
    /// runs.
    /// </summary>
    private Task? _init;
    /// <summary>
    /// Seconds of unbroken rest so far, counted by MindDay.
    /// </summary>
    private float _rested;

    /// <summary>The stamina that the header shows has changed.</summary>
    public static event Action? UpDateStaminaEvent;

    /// <summary>
    /// Input stays locked while the title picture loads. Before the first load _init is null and
    /// adds no lock.
    /// </summary>
    public override bool IsInputLock => base.IsInputLock || _init is { IsCompleted: false };

    private static OutGameUserData Player => OutGameUserData.Instance;

    public override void Settle(InitMenuData data)
    {
        Object.IsOn = !data.m_DisplayOffHeader;
        DisplayStatus(!data.m_DisplayOffHeaderStatus);
        base.Settle(data);
    }

    /// <summary>Shows or hides the player's data, but not the bar.</summary>
    public void DisplayStatus(bool isActive)
    {
        foreach (var status in _InfoList)
            status.IsOn = isActive;
    }

    public void SetData_PlayerData()
    {
        _playerRank.Text = $"{Player.PlayerRank}";
        _playerName.Text = Player.PlayerName;
        _orbText.Text = $"{Player.PlayerOrb_Disp:N0}";
        // Started without waiting, so stamina and money appear while the title picture still
        // loads.
        _init = Init_Header();
        SetData_Stamina();
        SetData_Item();
    }

    public void SetData_Item() => _moneyText.Text = $"{Player.PlayerMoney_Disp:N0}";

    public void SetData_Stamina()
    {
        // Each call puts off the next check by the full interval, whoever makes it.
        _nextCheckTime = Clock.Wall.GetUtcNow() + StaminaInterval;
        _staminaFreeMark.IsOn = Player.IsDailyRecovery();
        var (stamina, most) = (Player.PlayerStamina, Player.PlayerStamina_Max);
        // Stops here if the stamina is the same, so listeners of UpDateStaminaEvent aren't called
        // for every routine check.
        if (stamina == showStamina)
            return;
        showStamina = stamina;
        // Only a stamina above the maximum is coloured: 130 of 100 is, 100 of 100 isn't.
        _staminaText.Text = stamina > most
            ? $"<color={DefineFontColor.ORVEL_OVERFLOW_STAMINA.Hex}>{stamina}</color><size={TEXT_SLASH_SIZE}>/</size>{most}"
            : $"{stamina}<size={TEXT_SLASH_SIZE}>/</size>{most}";
        UpDateStaminaEvent?.Invoke();
    }

    /// <summary>Shows the title that the player wears.</summary>
    public async Task Init_Header()
    {
        var path = DefineTexture.PLAYER_TITLE_SPRITEATLAS_PATH;
        var icon = MasterDataStore.Instance.GetPlayerBadgeMaster(Player.PlayerTitleID)?.player_title_icon;
        var name = icon == null ? "" : DefineTexture.PLAYER_TITLE_SPRITE_NAME(icon.Value);
        // The header may be gone by the time the atlas arrives, hence the IsAlive check before the
        // sprite is set. A missing atlas or sprite is logged, and the badge keeps the picture it
        // had.
        var atlas = await AssetBundleManager.Instance.LoadAsset_ToTask<SpriteAtlas>(path, static (asset, _, message, _) =>
            Log.Error($"{PREFIX}読み込みに失敗しました \nerrorMsg => {message}\npath => {asset}"));
        if (atlas == null)
            Log.Error($"{PREFIX}読み込みに失敗しました\nSpriteAtlasが存在しません\n{path}");
        else if (atlas.Find(name) is not { } sprite)
            Log.Error($"{PREFIX}読み込みに失敗しました\nSpriteが存在しません\n{path}\n{name}");
        else if (_playerBadge.IsAlive())
            _playerBadge.Sprite = sprite;
    }

    public void OnClickProfileButton() => AfterScreen(() => OpenMenu<Menu_Profile>());

    public void OnClickCrystalShopButton() => AfterScreen(() => Earnings.TellOfOrbs().Forget(this));

    public void OnClickCoinsButton() => AfterScreen(() => Earnings.TellOfCoins().Forget(this));

    public void OnClickStaminaButton()
    {
        // Done here and not through AfterScreen, so that a tap on a locked header still answers,
        // with a sound of its own.
        AudioManager.InstanceOrNone?.Play(IsLock ? DefineAudio.ASSETNAME_SE_SYSTEM_BACKNG : DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
        if (IsLock)
            return;
        // Recovery is offered only below the maximum; a full or overfull stamina brings a notice
        // instead.
        if (Player.PlayerStamina < Player.PlayerStamina_Max)
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_RecoveryStamina_Select>();
        else
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_OneButton>(_ => MenuMoveCallback?.Invoke(), DefineOutGameUI.DIALOG_STAMINA_RECOBERY_MAX_OVER);
    }

    /// <summary>
    /// Init and Leave get the same method of the same object, so the two delegates are equal and
    /// the registration can be found again.
    /// </summary>
    protected override void OnEnabled() => Player.Init(SetData_PlayerData);

    protected override void OnDisabled() => Player.Leave(SetData_PlayerData);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Clock.Wall.GetUtcNow() >= _nextCheckTime)
            SetData_Stamina();
        MindDay();
    }

    /// <summary>Tells of a new day as soon as the player has finished what he is doing, and never in the middle of something.</summary>
    private void MindDay()
    {
        // Rest means that all of this holds at once: a new day has come, no tutorial runs, the
        // screen isn't guarded, and the controller is free with a Menubase on top.
        var isResting = NewDay.HasCome && !Tutorial.Instance.IsInTutorial && !TouchGuardManager.Instance.IsGuardScreen
            && MenuController.Instance is { IsFree: true, TopScreen: Menubase };
        // One busy frame starts the count over: after 1.5 seconds of rest and an interruption, a
        // full 2 seconds are needed again. Real frame time is what adds up.
        _rested = isResting ? _rested + Clock.RealFrameTime : 0;
        if (_rested < LongestBreak)
            return;
        // Cleared before the greeting, or the next frame would ask for it again at once.
        _rested = 0;
        AfterScreen(() =>
        {
            MenuMoveCallback?.Invoke();
            NewDay.Greet();
        });
    }
}
