/*
 * Shows the opponent's side of a match on top of the ordinary battle displays. SetUp fills in
 * names and pictures and ties the effects to the battle's events, which from then on set off
 * attacks, skills, disturbances and the opening. OnFrame polls the rest: the warning while a
 * disturbance comes in, and the flag for the other tower's height. ShowOutcome plays the end for
 * winner or loser. SetUp must come before the first frame, since OnFrame reads the battle it
 * stores.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>What a match adds to the displays of a battle: the other side, and what the two do to each other.</summary>
public sealed class MatchDisplays : Component
{
    /// <summary>
    /// Added up, the opponent's window opens 1.7 seconds after the opening starts.
    /// </summary>
    private const float VersusTime = 1.4f, CrystalTime = 0.3f;
    private const int AngryVoice = DefineAudio.VOICE_ID_QUESTBATTLE_DISTURB_RECEIVE, LaughingVoice = DefineAudio.VOICE_ID_QUESTBATTLE_DISTURB_SEND;

    private readonly Label _name = null!;
    private readonly Image _rank = null!, _face = null!;
    private readonly SceneObject _me = null!, _height = null!, _beyond = null!;
    private readonly Label _heightText = null!;

    /// <summary>Between the held block and HP: what is higher or lower is told at its edge.</summary>
    private readonly SceneObject _field = null!;
    private readonly MatchOpponentView _opponent = null!;
    private readonly MatchDisturbNameController _disturbFrom = null!, _disturbTo = null!;
    private readonly MatchAttackFromEnemyEventController _receiving = null!;
    private readonly MatchPlayerAttackEffectController _attack = null!, _ownAttack = null!;
    private readonly MatchPlayerSkillEffectController _skill = null!;
    private readonly MatchGlassCrackWinController _crack = null!;
    private readonly SceneObject _start = null!, _crystal = null!, _warning = null!;
    private readonly InGameStampButtonManager _stamps = null!;
    private readonly StampIconPresenter _ownStamp = null!, _opponentStamp = null!;
    private readonly MatchTrialView _trials = null!;
    private readonly MatchUiEffectController _win = null!, _lose = null!;

    private MatchPlayOrvelBattleMain _battle = null!;

    /// <summary>A touch is meant for something here.</summary>
    public bool IsTouched => _stamps.IsTouched;

    /// <param name="header">Of the battle's displays.</param>
    public void SetUp(MatchPlayOrvelBattleMain battle, SceneObject header)
    {
        _battle = battle;
        _me.SetParent(header);
        _stamps.Object.SetParent(header);
        _warning.SetParent(Object.Parent);
        _warning.MoveToBack();
        _name.Text = battle.Side.Name.AsPlain();
        _rank.Sprite = MatchRankDisplay.IconOf(battle.Side.RankPoint);
        _opponent.SetUp(battle);
        _face.Sprite = _opponent.LeaderFace;
        // This sets how many strikers there are; without it the count stays 0 and Play would show
        // none of them.
        _receiving.SetUp(battle.OtherSide.Graphics);
        // Set up just once: the handlers are added, not replaced, so a second call would start the
        // effects twice for one event.
        battle.OnStruck += (blow, land) =>
        {
            _attack.Play(TypeOf(blow));
            // The landing is handed on, not called here. It runs when the clip reports the strike,
            // or at once if the clip cannot start, or when the controller is disabled, so the blow
            // is not lost in those cases.
            _receiving.Play(blow.attackerCharaNum, blow.isGoalTurn, land);
        };
        battle.OnStrikeCalled += type =>
        {
            _ownAttack.Play(type);
            _stamps.CloseList();
        };
        battle.OnStrike += ShowDisturbance;
        battle.OnDisturbanceComing += effect =>
        {
            _disturbFrom.RequestRoulette(effect);
            Speak(AngryVoice);
        };
        battle.OnDisturbanceLanded += _ => _disturbFrom.Finish();
        battle.OnSentDisturbanceLanded += _ => _disturbTo.Finish();
        battle.OnOpponentSkill += _skill.Play;
        battle.Opening += () => Start(Open());
        _stamps.Object.IsOn = !battle.isMatchAIMode;
        if (battle.Settings.isTestAI && battle.opponentOrvelBattleMain?.matchPlayAIManager is { } computer)
        {
            _trials.Object.IsOn = true;
            _trials.SetUp(computer, battle.Settings);
        }
        // An id other than the opponent's counts as one's own side.
        RoomStamps.Tell(this, (player, stamp) => (player == battle.OtherSide.PlayerId ? _opponentStamp : _ownStamp).Pop(stamp));
    }

    public bool CloseStamps() => _stamps.CloseList();

    public void ReleaseButtons() => _stamps.Release();

    public async Task ShowOutcome(bool isWinner)
    {
        _stamps.Object.IsOn = _disturbFrom.Object.IsOn = _disturbTo.Object.IsOn = false;
        if (!isWinner)
        {
            await _lose.Play();
            return;
        }
        // The effects are awaited one by one: the party's clear motion begins when the crack is
        // over, and the returned task ends with the win effect.
        await _crack.Play();
        _battle.PartyMembersManagerObj.StartClearMotion();
        await _win.Play();
    }

    protected override void OnFrame()
    {
        _warning.IsOn = _disturbFrom.IsPlaying && !_battle.isSettled;
        ShowHeight(_battle.Opponent.Status);
    }

    /// <summary>The two meet, and out of a crystal the window onto the other side opens.</summary>
    private IEnumerator Open()
    {
        _start.IsOn = true;
        yield return Wait.Seconds(VersusTime);
        _crystal.IsOn = true;
        yield return Wait.Seconds(CrystalTime);
        _opponent.Object.IsOn = true;
    }

    /// <summary>
    /// A skill outranks the goal turn: a blow with both set gets the Skill effect, while _receiving
    /// still brings the whole party over, as it is given isGoalTurn directly.
    /// </summary>
    private static MatchPlayerAttackEffectController.AttackType TypeOf(MatchPlayAttackData blow) =>
        blow.isSkill ? MatchPlayerAttackEffectController.AttackType.Skill
        : blow.isGoalTurn ? MatchPlayerAttackEffectController.AttackType.All
        : MatchPlayerAttackEffectController.AttackType.Normal;

    /// <summary>That goes with the blow.</summary>
    private void ShowDisturbance(MatchPlayAttackData blow)
    {
        // Id 0 stands for a blow without a disturbance, so neither roulette nor voice starts.
        if (blow.gimmickEffect_id == 0)
            return;
        _disturbTo.RequestRoulette(blow.gimmickEffect_id);
        Speak(LaughingVoice);
    }

    private void Speak(int voice) => _battle.PlayVoiceMain(_battle.GetPartyRandomGraID(0), voice);

    /// <summary>A flag stands beside one's own tower as high as the other one is, and points to what is out of sight.</summary>
    private void ShowHeight(ShareGameData_MatchPlayStatus opponent)
    {
        _height.IsOn = opponent.height > 0 && _battle is { IsStartDirecting: false, isSettled: false };
        _heightText.Text = $"{opponent.height}m";
        // Only Y is used of the result, so X can be 0. The flag's place comes from top, whereas
        // the label shows height; these are separate values.
        var screen = _battle.mainCamera.ToScreen(new Vector2(0, opponent.top));
        var (lowest, highest) = (_field.ToWorld(_field.Rectangle!.Area.Min).Y, _field.ToWorld(_field.Rectangle.Area.Max).Y);
        var top = this.Above<Canvas>()!.FromScreen(screen).Y;
        // With edges at 100 and 700, a top of 900 puts the flag at 700 and shows _beyond flipped;
        // a top of 50 puts it at 100 with _beyond unflipped. A top of exactly 700 is still in
        // sight, so _beyond stays off.
        _height.WorldPosition = _height.WorldPosition with { Y = Math.Clamp(top, lowest, highest) };
        _beyond.IsOn = top < lowest || top > highest;
        _beyond.Scale = new Vector2(1, top > highest ? -1 : 1);
    }
}
