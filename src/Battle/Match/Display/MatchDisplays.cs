using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>What a match adds to the displays of a battle: the other side, and what the two do to each other.</summary>
public sealed class MatchDisplays : Component
{
    private readonly Label _name = null!, _connection = null!;
    private readonly Image _rank = null!, _face = null!;
    private readonly SceneObject _connectionView = null!, _height = null!;
    private readonly Label _heightText = null!;
    private readonly MatchOpponentView _opponent = null!;
    private readonly MatchDisturbNameController _disturbFrom = null!, _disturbTo = null!;
    private readonly MatchAttackFromEnemyEventController _receiving = null!;
    private readonly MatchPlayerAttackEffectController _attack = null!;
    private readonly MatchPlayerSkillEffectController _skill = null!;
    private readonly MatchGlassCrackWinController _crack = null!;
    private readonly SceneObject _start = null!;
    private readonly MatchUiEffectController _win = null!, _lose = null!;

    private MatchPlayOrvelBattleMain _battle = null!;

    public void SetUp(MatchPlayOrvelBattleMain battle)
    {
        _battle = battle;
        _name.Text = battle.Side.Name.AsPlain();
        _rank.Sprite = MatchRankDisplay.IconOf(battle.Side.RankPoint);
        _opponent.SetUp(battle);
        _face.Sprite = _opponent.LeaderFace;
        battle.OnStruck += (blow, land) =>
        {
            _attack.Play(blow.isSkill ? MatchPlayerAttackEffectController.AttackType.Skill : blow.isGoalTurn ? MatchPlayerAttackEffectController.AttackType.All : MatchPlayerAttackEffectController.AttackType.Normal);
            _receiving.Play(land);
        };
        battle.OnDisturbanceComing += _disturbFrom.Play;
        battle.OnDisturbanceLanded += _ => _disturbFrom.Stop();
        battle.OnDisturbanceSent += _disturbTo.Play;
        battle.OnOpponentSkill += _skill.Play;
        battle.Opening += () => _start.IsOn = true;
    }

    public async Task ShowOutcome(bool isWinner)
    {
        if (!isWinner)
        {
            await _lose.Play();
            return;
        }
        await _crack.Play();
        _battle.PartyMembersManagerObj.StartClearMotion();
        await _win.Play();
    }

    protected override void OnFrame()
    {
        var message = _battle.ConnectionMessage;
        _connectionView.IsOn = message != "";
        _connection.Text = message;
        ShowHeight(_battle.Opponent.Status);
    }

    /// <summary>A flag stands beside one's own tower as high as the other one is.</summary>
    private void ShowHeight(ShareGameData_MatchPlayStatus opponent)
    {
        _height.IsOn = opponent.height > 0 && _battle is { IsStartDirecting: false, isSettled: false };
        _heightText.Text = $"{opponent.height}m";
        var screen = _battle.mainCamera.ToScreen(new Vector2(0, opponent.top));
        _height.WorldPosition = _height.WorldPosition with { Y = this.Above<Canvas>()!.FromScreen(screen).Y };
    }
}
