/*
 * Holds up to three bombs, each paired with its field status. Setup must run first, since adding,
 * aligning and exploding use the battle that it stores. ReserveClear and ReserveExplosion only
 * queue a status; UpdateAllBombsAsync later works off both queues, clears before explosions, and
 * lets the remaining bombs close up. A bomb can be destroyed while still listed, so ForAll and
 * Remove check that it is alive.
 */
using Orvel.Engine;
using R3;

namespace Orvel.InGame;

/// <summary>Keeps the bombs in their order and lets them count down, vanish or explode between the party's turn and the enemies'.</summary>
public sealed class ThemeBombManager
{
    private const int MAX_BOMB_COUNT = 3;
    private const float BOMB_FADE_OUT_DURATION = 1 / 6f, BOMB_SLIDE_DURATION = 1 / 3f;

    /// <summary>The oldest first.</summary>
    private readonly List<(FieldStatusManager.FieldStatus Status, ThemeBomb Bomb)> _bombs = [];
    private readonly List<FieldStatusManager.FieldStatus> _done = [], _due = [];
    private OrvelBattleMain _battle = null!;

    private IReadOnlyList<SceneObject> Places => _battle.uimanager.ThemeBombPlaces;

    /// <summary>The notes show while the player holds a block, and make way for it.</summary>
    internal void Setup(OrvelBattleMain battle)
    {
        _battle = battle;
        var touches = battle.OrvelBattleTouchManagerObj;
        battle.OnBlockGeneratedObservable.Subscribe(_ => ForAll(static bomb => bomb.ShowDetails()));
        touches.OnBlockFallObservable.Subscribe(_ => ForAll(static bomb => bomb.HideDetails()));
        touches.OnBlockMoveObservable.Subscribe(_ => ForAll(static bomb => bomb.TransparentDetails()));
        touches.OnBlockRotatedObservable.Subscribe(_ => ForAll(static bomb => bomb.TransparentDetails()));
        battle.uiController.OnViewOnOffEtcEvent += isOn => ForAll(bomb => bomb.ViewOnOff(isOn));
    }

    /// <summary>A fourth bomb pushes the oldest one out, which then does nothing any more.</summary>
    public async Task AddNewBombAsync(FieldStatusManager.FieldStatus status, ThemeBomb bomb)
    {
        if (_bombs.Count == MAX_BOMB_COUNT)
        {
            var (oldStatus, oldBomb) = _bombs[0];
            _bombs.RemoveAt(0);
            // Set before the remove event runs, so its handlers can already see the mark.
            oldStatus.IsNoEffect = true;
            _battle.fieldStatusManagerObj.RemoveFieldStatus(oldStatus);
            _battle.fieldStatusManagerObj.DoRemoveEvent(oldStatus);
            // Not awaited: the old bomb fades while the others move up.
            oldBomb.FadeOut(BOMB_FADE_OUT_DURATION).Forget(this);
        }
        _bombs.Add((status, bomb));
        await AlignBombsAsync(bomb);
    }

    /// <summary>The task is done; the bomb vanishes at the next count.</summary>
    public void ReserveClear(FieldStatusManager.FieldStatus status) => _done.Add(status);

    public void ReserveExplosion(FieldStatusManager.FieldStatus status) => _due.Add(status);

    public async Task UpdateAllBombsAsync()
    {
        // Running clips end first, because the countdown plays on the same ClipPlayer.
        await Task.WhenAll(_bombs.ConvertAll(static x => x.Bomb.WaitForAnimation()));
        // Cleared bombs leave the list here, so they no longer count down below.
        foreach (var status in Take(_done))
            if (Remove(status) is { } bomb)
                await bomb.Clear();
        await Task.WhenAll(_bombs.ConvertAll(static x => x.Bomb.CountDown()));
        foreach (var status in Take(_due))
            await Explode(status);
        await AlignBombsAsync(null);
    }

    /// <summary>The wave is over, or the player continues: nothing explodes.</summary>
    public void RemoveAllBombs()
    {
        ForAll(static bomb => bomb.FadeOut(BOMB_FADE_OUT_DURATION).Forget(bomb));
        _bombs.Clear();
        _done.Clear();
        _due.Clear();
    }

    /// <summary>One that cannot be seen hurts all the same.</summary>
    private async Task Explode(FieldStatusManager.FieldStatus status)
    {
        // Hurt can be called by the explosion's clip and again after it; the flag lets the penalty
        // fall once.
        var isHurt = false;
        if (Remove(status) is { } bomb)
            await bomb.Explode(StrikeParty, Hurt);
        // Covers a bomb that is gone, or whose clip never called Hurt.
        Hurt();

        void StrikeParty() => _battle.uimanager.SkillEffectToPlayerPositionManager.PlaySkillEffect(SkillEffectToPlayerPositionManager.SkillType.theme_bomb_character);

        void Hurt()
        {
            if (!isHurt)
                _battle.DisturbPenalty(status.SettedEffectPower);
            isHurt = true;
        }
    }

    /// <summary>
    /// The index in the list is the place: when the oldest of three leaves, the bomb at 1 slides to
    /// Places[0]. With null, nothing appears and all slide.
    /// </summary>
    private Task AlignBombsAsync(ThemeBomb? added) => Task.WhenAll(_bombs.Select((x, i) =>
        x.Bomb == added ? x.Bomb.Appear(Places[i]) : x.Bomb.SlideTo(Places[i], BOMB_SLIDE_DURATION)));

    private ThemeBomb? Remove(FieldStatusManager.FieldStatus status)
    {
        var place = _bombs.FindIndex(x => x.Status == status);
        if (place < 0)
            return null;
        var bomb = _bombs[place].Bomb;
        _bombs.RemoveAt(place);
        // The entry is dropped either way; null means not listed or already destroyed.
        return bomb.IsAlive() ? bomb : null;
    }

    private void ForAll(Action<ThemeBomb> act)
    {
        // Loops over a copy, so act may change the list.
        foreach (var (_, bomb) in _bombs.ToArray())
            if (bomb.IsAlive())
                act(bomb);
    }

    private static FieldStatusManager.FieldStatus[] Take(List<FieldStatusManager.FieldStatus> reserved)
    {
        // Emptied before the caller awaits: a status reserved during a clip waits for the next
        // update instead of disturbing the loop.
        var taken = reserved.ToArray();
        reserved.Clear();
        return taken;
    }
}
