/*
 * Runs the show of one draw from loading to cleaning up. Play fetches the film and the effects of
 * all cards before it calls ready, waits for the fade, and plays the film, then the characters in
 * card order. Film, emblems and characters share one Skip, whose flag is read before each
 * character. A film or effect that could not be made is passed over.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The show of a draw: the film, then one character after another. Whoever skips it still meets those who are new.</summary>
/// <param name="promised">The place of a card that was promised to be good.</param>
public sealed class GachaManager(IReadOnlyList<GachaCard> cards, int? promised)
{
    private bool _isSkipped;

    /// <param name="ready">Lifts the curtain; behind it the film is fetched, and it is there when the first gap opens.</param>
    public async Task Play(Action ready)
    {
        // Held until the whole show is over, also when an await throws.
        using var guard = new TouchGuardScope();
        var film = await MissionStaticMethods.Make<GachaEffectDirection>(DefinePaths.GACHA_DIRECTION);
        film?.SetData(cards.Select(static card => card.Rarity), promised, Skip);
        var effects = new List<CharaGetEffectSet>();
        foreach (var card in cards)
            effects.Add(await Prepare(card));
        ready();
        await Delay.Until(static () => FadeManager.Instance is { IsFadeOut_Loading: true } or { IsActive_ManagedFadeManager: false });
        if (film != null)
        {
            film.Play();
            await MissionStaticMethods.Watch(film, () => film.IsFinish, film.OnClickSkipButton);
        }
        await PlayCharaGetEffect(effects, film);
    }

    private static async Task<GachaGetCharaEffect?> Shown(CharaGetEffectSet set, Action covered)
    {
        // The emblem, if there is one, covers what was there before; the character then covers the
        // emblem, which can go only after that.
        if (set.emblem is { } emblem)
        {
            emblem.Object.IsOn = true;
            emblem.Play();
            covered();
            await MissionStaticMethods.Watch(emblem, () => emblem.bReadyToExit, emblem.OnClickSkipButton);
        }
        if (set.chara is { } effect)
        {
            await Delay.Until(() => !effect.IsLoading);
            effect.Object.IsOn = true;
            effect.Play();
            covered();
            set.emblem?.FinalizeEffect();
            await MissionStaticMethods.Watch(effect, () => effect.bIsFinished, effect.OnClickSkipButton);
        }
        return set.chara;
    }

    /// <summary>Each effect stays until the next one covers it.</summary>
    private async Task PlayCharaGetEffect(List<CharaGetEffectSet> effects, GachaEffectDirection? film)
    {
        GachaGetCharaEffect? before = null;
        foreach (var set in effects)
        {
            // Read anew for each card, so a skip during one character drops the later known ones
            // but not the new.
            if (_isSkipped && !set.isNew)
                continue;
            // While Shown runs, before still holds the previous character, as it is assigned only
            // afterwards. The callback may come twice, for emblem and character; the nulls make
            // the second call do nothing.
            before = await Shown(set, () =>
            {
                film?.FinalizeEffect();
                before?.FinalizeEffect();
                (film, before) = (null, null);
            });
        }
        film?.FinalizeEffect();
        // What is still alive here is the last character shown and whatever was skipped and never
        // covered.
        foreach (var (chara, emblem, _) in effects)
        {
            if (chara.IsAlive())
                chara.FinalizeEffect();
            if (emblem.IsAlive())
                emblem.FinalizeEffect();
        }
    }

    private async Task<CharaGetEffectSet> Prepare(GachaCard card)
    {
        var chara = await MissionStaticMethods.Make<GachaGetCharaEffect>(DefinePaths.CHARACTER_GET_DIRETION);
        chara?.SetData(card.CharacterId, card.Rarity, card.IsNew, Skip, autoLoadVoice: true);
        // Null for fewer than three stars.
        var emblem = await GachaEmblemEffect.Make(card.CharacterId, card.Rarity, Skip);
        return new CharaGetEffectSet(chara, emblem, card.IsNew);
    }

    private void Skip() => _isSkipped = true;

    private sealed record CharaGetEffectSet(GachaGetCharaEffect? chara, GachaEmblemEffect? emblem, bool isNew);
}
