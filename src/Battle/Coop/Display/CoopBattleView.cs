/*
 * Joins the widgets that a battle together adds to the screen, and passes the battle's news on to
 * them. SetUp has to come first: it stores the battle that the other methods read, makes the
 * countdown and listens for player data and stamps. After that OnFrame settles each frame which
 * widgets have to wait and which can be pressed, while the remaining methods answer single events
 * such as a fever call, a blow or a departure.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>What a battle together adds to the displays.</summary>
public sealed class CoopBattleView : Component
{
    private readonly CoopAllPlayerDataView _stats = null!;
    private readonly CoopTimeCount _time = null!;
    private readonly CoopFeverButtonView _fever = null!;
    private readonly CoopFeverTurnView _turns = null!;
    private readonly CoopFeverConditionNotificationView _notice = null!;
    private readonly CoopFarewellView _farewell = null!;
    private readonly CoopFeverStartView _starter = null!, _receiver = null!;
    private readonly CoopPlayerCutInController _cutIn = null!;
    private readonly ClipPlayer _down = null!;
    private readonly InGameStampButtonManager _stamps = null!;
    private readonly StampIconPresenter _ownStamp = null!;
    private readonly CoopLineManager _lines = null!;
    private readonly List<CoopOtherPlayerAttackEffectPlayer> _attacks = [];
    private readonly SceneObject _damages = null!;
    private readonly CoopOtherPlayerAttackEffectRegionSetting _regions = null!;
    private readonly CoopDamageText _damagePrefab = null!;
    private readonly AutoFallCount _fallCountPrefab = null!;

    private CoopOrvelBattleMain _battle = null!;
    private AutoFallCount _fallCount = null!;
    /// <summary>
    /// Set while ViewOnOff has slid the displays out, so that a fever starting meanwhile does not
    /// bring the turn count in alone.
    /// </summary>
    private bool _isOut;

    private static Vector2 BesideBlock => new(1.3f, 0.5f);

    /// <summary>Something fills the screen that must be answered or seen.</summary>
    public bool IsBlocking => _starter.Object.IsOn || _receiver.Object.IsOn || _cutIn.Object.IsOn;

    /// <summary>A touch is meant for something here.</summary>
    public bool IsTouched => _fever.IsPressed || _stamps.IsTouched;

    /// <summary>Something else is to be seen or done.</summary>
    private bool IsBusy => _notice.IsHeld || _notice.Object.IsOn || IsBlocking || _stamps.IsTouched || _battle.uimanager.isDialogOpen
        || _battle.uimanager.IsShowingQuestMessage() || _battle.OrvelBattleTouchManagerObj.IsInGameMenuOpen();

    private CoopFeverConditionManager Fever => _battle.FeverConditionManager;

    /// <param name="header">Of the battle's displays.</param>
    public void SetUp(CoopOrvelBattleMain battle, SceneObject header)
    {
        _battle = battle;
        _stamps.Object.SetParent(header);
        _time.Object.SetParent(header);
        _cutIn.SetUp(battle.PlayerDataList);
        // Calling for the fever and joining somebody else's call both end in the same method of
        // the condition manager.
        _fever.SetUp(Fever.Call);
        _receiver.SetUp(Fever.Call);
        _fallCount = _fallCountPrefab.Copy();
        _lines.SetUp(battle);
        // The player number is the index into _attacks, so the list needs an entry for each
        // number, counted from 0.
        foreach (var player in battle.PlayerDataList)
            _attacks[player.playerNumber].SetUp(player);
        // Whoever left before these displays were loaded is announced now; later departures come
        // in through TellOfLeaving.
        battle.PlayerDataList.FindAll(static x => x.multiPlayPlayer.IsLeft).ForEach(TellOfLeaving);
        battle.OnBotAndPlayerDataUpdateEvent += _ => _stats.Show(battle.PlayerDataList);
        RoomStamps.Tell(this, ShowStamp);
    }

    public void ReleaseButtons()
    {
        _fever.Release();
        _stamps.Release();
    }

    public Task ShowPlayers(string clip) => _cutIn.Play(clip);

    public async Task ShowDown()
    {
        _down.Object.IsOn = true;
        _down.Play("UI_Ingame_CoopDown");
        await _down.WaitForEnd();
        _down.Object.IsOn = false;
    }

    /// <param name="held">The block that will drop by itself.</param>
    public void ShowOperationTime(double? left, SceneObject? held)
    {
        _time.Show(left);
        // Rounded up, so 2.1 seconds read as 3, and 0 appears only once the time is used up;
        // without a time it is 0 as well.
        _fallCount.SetNum((int)Math.Ceiling(left ?? 0));
        if (held != null)
            _fallCount.SetParentForPositionOnly(held, BesideBlock);
    }

    public void ShowFeverAmount(int amount) => _fever.Show(amount);

    public void ShowFeverTurns(int turns) => _turns.UpdateLeftTurn(turns);

    public void TellCondition(_SD_CoopBattleFeverGaugeConditionMaster condition, string name, int score) => _notice.Enqueue(condition, name, score);

    public void TellOfLeaving(CoopPlayerData player) => _farewell.Tell(player);

    public void AskForFever(CoopPlayerData caller)
    {
        // Drops the notices still waiting, so that they do not follow the call; one that is
        // already playing runs to its end.
        _notice.Clear();
        (caller == _battle.MyPlayerData ? _starter : _receiver).Show(caller, Fever);
    }

    public void OpenStamps() => _stamps.OpenList();

    public bool CloseStamps() => _stamps.CloseList();

    /// <summary>
    /// Closes only the board that is open; with none open the task is complete at once, so a caller
    /// can await it in either case.
    /// </summary>
    public Task CloseFeverCall(bool isAccepted) => Task.WhenAll(
        new[] { _starter, _receiver }.Where(static x => x.Object.IsOn).Select(x => x.Close(isAccepted)));

    public void ShowFever(bool on) => Slide(_turns, on && !_isOut);

    public void ViewOnOff(bool on)
    {
        _isOut = !on;
        Slide(_stats, on);
        Slide(_fever, on);
        // The turn count comes back only if a fever is running at this moment, which covers one
        // that began or ended while the displays were out.
        Slide(_turns, on && Fever.IsFeverBuffActive);
        if (!on)
            CloseStamps();
    }

    public async Task ShowAttack(CoopPlayerData from, int damage, bool isSkill)
    {
        // Chosen once and used twice, so that the effect and the damage number appear at the same
        // spot.
        var place = _regions.GetRandomHitEffectPosition();
        // The number and the quake wait for the strike; when it returns false, both are left out.
        if (!await _attacks[from.playerNumber].Strike(_regions.GetRandomAttack(isSkill), place, isSkill))
            return;
        _damagePrefab.Copy(_damages).Show(place, damage, from.playerNumber);
        _battle.CoopTargetEnemy.SetDamageQuake(0);
    }

    protected override void OnFrame()
    {
        // Frames can run before SetUp has stored the battle, and everything below reads it.
        if (_battle == null)
            return;
        // while the party strikes there is something else to be seen
        _notice.IsHeld = _battle.playerActionController is { isPlayerAttackAction: true } or { isSkillPlaying: true };
        // IsBusy reads the notice's IsHeld, so that has to be set first. A farewell also waits
        // until the battle has started, and is held back once it is decided.
        _farewell.IsHeld = IsBusy || !_battle.IsCoopGameStarted || _battle.IsDecided;
        _fever.SetEnable(_battle.CanUseSkillorSupport());
        // Stamps can be used just when the menu button can; without a menu button they are
        // disabled.
        _stamps.SetEnable(_battle.OrvelBattleTouchManagerObj.menuOpenButton is { } menu && menu.GetEnable());
    }

    /// <summary>
    /// The view needs an Entrance on its object; without one this throws.
    /// </summary>
    private static void Slide(Component view, bool on) => view.Get<Entrance>()!.Show(on);

    private void ShowStamp(long player, int stamp)
    {
        // The position in the list serves as the seat, so the list has to be in seat order. The
        // computer's seats are skipped, and an unknown sender gives -1, for which no stamp is
        // shown.
        var seat = _battle.PlayerDataList.FindIndex(x => x.multiPlayPlayer.IsHuman && x.multiPlayPlayer.player_id == player);
        if (seat == _battle.MyPlayerNumber)
            _ownStamp.Pop(stamp);
        else if (seat >= 0)
            _lines.ShowStamp(seat, stamp);
    }
}
