/*
 * Plays the film as a row of cuts, each with its own object in EffectPrefab. SetData sorts the
 * rarities and lets GachaOmen choose the star and the first look of the best stone; it has to come
 * before Play, which reads that omen. After Play, OnFrame starts the next cut once the current one
 * has run, while taps jump ahead through the same StartCut. The end is only signalled by IsFinish;
 * the owner watches it and calls FinalizeEffect.
 */
using Orvel.Engine;
using Orvel.Game;
using Star = Orvel.OutGame.GachaOmen.EGachaShoootingStarType;

namespace Orvel.OutGame;

/// <summary>
/// The film of a draw, eight cuts: a star falls, stones come out of a gate in the sky and show what they are worth, and fall
/// to the ground. A tap shortens it, another one ends it.
/// </summary>
public sealed class GachaEffectDirection : Component
{
    /// <summary>
    /// These are places in EffectPrefab as well as the playing order, since OnFrame goes on with
    /// _cut + 1.
    /// </summary>
    private const int Sky = 0, Call = 1, Burst = 2, Gate = 3, Stones = 4, Fall = 5, Meteors = 6, Landing = 7;
    private const int Boy = 10100100, Girl = 10100200, Rocka = 11900100;
    private const float OpenGate = 0.8f;

    /// <summary>
    /// VidsStart is indexed by the star, 0 to 2; TYPE_D would be 3 and never gets that far, as
    /// StartCut leaves the heroine out.
    /// </summary>
    private static readonly int[] VidsStart = [1010, 1020, 1030], VidsKakutei = [1040, 1050, 1060];

    private readonly List<SceneObject> EffectPrefab = [];
    private readonly List<SceneObject> _boys = [], _girls = [], _rockas = [];
    private readonly List<GachaRarityLook> EmblemStones = [], _meteors = [], _landings = [];

    private GachaRarityLook EmblemStone_Solo = null!, Cut8Explosion = null!;
    private SceneObject Cut1Orvel = null!, _silver = null!, _gold = null!, _rainbow = null!;
    private GachaEffect_Cut04 Cut04Ref = null!;
    private SceneObject skipImage = null!;

    private int[] _rarities = [];
    private GachaOmen _omen = null!;
    private Action _skipped = static () => { };
    private bool _isBoy;
    /// <summary>
    /// Below zero until Play, which keeps OnFrame idle.
    /// </summary>
    private int _cut = -1;

    public bool IsFinish { get; private set; }

    private bool IsSingle => _rarities.Length == 1;

    private bool IsHeroine => _omen.Star == Star.TYPE_D;

    /// <param name="promised">The place of a card that was promised to be good.</param>
    /// <param name="skipped">The player wants to see neither this nor characters whom he knows.</param>
    public void SetData(IEnumerable<int> rarities, int? promised, Action skipped)
    {
        int[] drawn = [.. rarities];
        // Best first, so that _rarities[0] decides the landing and the explosion. At least one
        // card is needed.
        _rarities = [.. drawn.OrderDescending()];
        // The promised place counts in the order drawn, so it is left out before sorting: 1, 3, 2
        // with place 1 promised leaves 1 and 2 to hope for. Without a promise all cards count.
        _omen = GachaOmen.Choose(_rarities, [.. drawn.Where((_, place) => place != promised)]);
        _skipped = skipped;
        _isBoy = PlayerDataStore.DataStore.Player.gender == (int)DefineEtc.PLAYER_GENDER.MALE;
    }

    public void Play()
    {
        Object.IsOn = true;
        foreach (var boy in _boys)
            boy.IsOn = _isBoy;
        foreach (var girl in _girls)
            girl.IsOn = !_isBoy;
        foreach (var rocka in _rockas)
            rocka.IsOn = IsHeroine;
        StartCut(Sky);
    }

    public void OnClickScreen()
    {
        if (_cut == Sky)
            StartCut(Call);
        else if (_cut is Call or Burst or Gate)
        {
            // The gate stays visible behind the stones, and the tap may come before it has opened,
            // so it is switched on and set to a later point of its clip first.
            ShowCut(Gate);
            EffectPrefab[Gate].Get<ClipPlayer>()!.Show("GachaDirection_004", OpenGate * 2);
            StartCut(Stones);
        }
        else
            IsFinish = true;
    }

    public void OnClickSkipButton()
    {
        // Unlike a tap that ends the film, this also tells the owner through _skipped.
        IsFinish = true;
        _skipped();
    }

    public void FinalizeEffect() => Object.Destroy();

    protected override void OnCreated() => Object.IsOn = false;

    protected override void OnFrame()
    {
        // The gate hands over on an event of its clip; the other cuts run until their clip stops.
        if (_cut < 0 || IsFinish || (_cut == Gate ? !Cut04Ref.bReadyToDissolve : EffectPrefab[_cut].Get<ClipPlayer>()!.IsPlaying))
            return;
        if (_cut == Landing)
            IsFinish = true;
        else
            StartCut(_cut + 1);
    }

    private void StartCut(int cut)
    {
        skipImage.IsOn = cut == Sky;
        // Switches the cut's object on before its clip is played.
        ShowCut(cut);
        var solo = IsSingle ? "_solo" : "";
        // The helpers called here also set the looks of their cut, then return the clip's name. A
        // single card of three stars lands with GachaDirection_008_solo_SSR; Gate takes the last
        // arm and gets GachaDirection_004.
        var clip = cut switch
        {
            Sky => FallingStar(),
            Stones => ShowStones($"GachaDirection_005{solo}"),
            Fall => "GachaDirection_006",
            Meteors => Show(_meteors, $"GachaDirection_007{solo}"),
            Landing => Land($"GachaDirection_008{solo}_{(_rarities[0] switch { 3 => "SSR", 2 => "SR", _ => "R" })}"),
            _ => $"GachaDirection_{cut + 1:D3}",
        };
        EffectPrefab[cut].Get<ClipPlayer>()!.Play(clip);
        if (cut == Call && !IsHeroine)
            AudioManager.InstanceOrNone?.PlayVoice(_isBoy ? Boy : Girl, VidsStart[(int)_omen.Star]);
    }

    /// <summary>The gate stays behind the stones.</summary>
    private void ShowCut(int cut)
    {
        _cut = cut;
        for (var i = 0; i < EffectPrefab.Count; i++)
            EffectPrefab[i].IsOn = i == cut || i == Gate && cut == Stones;
    }

    private string FallingStar()
    {
        _silver.IsOn = _omen.Star == Star.TYPE_A;
        // Gold also stays on under the rainbow.
        _gold.IsOn = !_silver.IsOn;
        _rainbow.IsOn = IsHeroine;
        Cut1Orvel.IsOn = _omen.Star is Star.TYPE_C or Star.TYPE_D;
        if (!IsHeroine)
            return "GachaDirection_001";
        AudioManager.InstanceOrNone?.PlayVoice(Rocka, VidsKakutei[RandomSource.Shared.Next(0, VidsKakutei.Length)]);
        return "GachaDirection_001_particles";
    }

    private string ShowStones(string clip)
    {
        EmblemStone_Solo.Show(IsSingle ? _rarities[0] : 0);
        // The first stone shows the omen's rarity, which may be lower than the true one; meteors
        // and landing use the real values. Places beyond the last card get 0, which shows nothing.
        for (var i = 0; i < EmblemStones.Count; i++)
            EmblemStones[i].Show(IsSingle ? 0 : i == 0 ? _omen.ShownRarity : _rarities.ElementAtOrDefault(i));
        return clip;
    }

    private string Show(List<GachaRarityLook> meteors, string clip)
    {
        for (var i = 0; i < meteors.Count; i++)
            meteors[i].Show(_rarities.ElementAtOrDefault(i));
        return clip;
    }

    private string Land(string clip)
    {
        Cut8Explosion.Show(_rarities[0]);
        return Show(_landings, clip);
    }
}
