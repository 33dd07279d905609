using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The banner with the skill of an enemy. Its clips tell when the enemy moves, when the deed begins and when blows land.</summary>
public sealed class EnemyDisturb_MainManager : Component
{
    private const string NormalAttack = "EnemyDisturb_NormalAttack";

    /// <summary>The faster the game, the longer its clip, so that the name can still be read.</summary>
    private static readonly string[] SkillClips = ["EnemyDisturb_CommonStart", "EnemyDisturb_CommonStart_x2", "EnemyDisturb_CommonStart_x3"];

    private readonly ClipPlayer _clips = null!;
    private readonly Image _skillIcon = null!;
    private readonly Label _skillName = null!, _enemyName = null!;
    private EnemyDisturbNameViewsManager _parent = null!;
    private EnemyManager _enemy = null!;
    private bool _isAttack, _isNameShown;
    private int _attackType;

    private OrvelBattleMain Battle => _parent.orvelbattleMainObj;

    internal void SetUp(EnemyDisturbNameViewsManager parent, EnemyManager enemy, bool isAttack, bool isNameShown)
    {
        (_parent, _enemy, _isAttack, _isNameShown) = (parent, enemy, isAttack, isNameShown);
        _skillName.Text = enemy.GetAttackName();
        _skillIcon.Sprite = Resources.Sprites.Find(DefinePaths.ABILITY_ICON_SpriteName(enemy.GetSkillData()?.icon_id ?? 0));
        _skillIcon.Object.IsOn = _skillIcon.Sprite != null;
        _enemyName.Text = DefineTexts.ENEMYATTACKNAMEVIEW_ENEMYNAMEFORMAT(enemy.GetEnemyData.name);
        _enemyName.Object.IsOn = Battle.EnemysManagerObj.GetEnemyAliveCount() > 1;
    }

    /// <summary>The name before goes first: an attack without one has nothing that would take it away.</summary>
    internal void Play()
    {
        _clips.Show(SkillClips[0], float.MaxValue);
        _clips.Play(!_isNameShown ? NormalAttack
            : SkillClips[Battle.isAutoMode ? SkillClips.Length - 1 : Math.Clamp(Battle.GetTimeScaleFlag(), 0, SkillClips.Length - 1)]);
    }

    /// <summary>The player goes on; whoever plays fast has read the name by now.</summary>
    internal void Finish() => _clips.Finish();

    public void EnemyDisturb_BlackBGStart() => Battle.enemyActionController.EnemyBlackBGStart();

    public void Disturb_CommonEffectStart()
    {
        if (_isAttack)
            _attackType = _enemy.SetMotionBaseSkel_ATTACK();
        else
            _enemy.SetMotionBaseSkel_SKILL();
    }

    public void DisturbMainStart() => _parent.DisturbStart();

    public void EnemyNormalAttackStart()
    {
        DisturbMainStart();
        _attackType = _enemy.SetMotionBaseSkel_ATTACK();
    }

    public void EnemyNormalAttackEffectStart() => _enemy.EnemyForEffectObj?.PlayAttackTypeEffect(_attackType);

    public void PlayerAllRangeEffectPlay() => Battle.uimanager.SkillEffectToPlayerPositionManager.PlayEnemyAttackEffect(_attackType);

    /// <summary>Under a banner nothing else tells when an attack is seen to strike.</summary>
    public void PlayerDamageEffectPlay()
    {
        if (_isAttack && _isNameShown)
        {
            EnemyNormalAttackEffectStart();
            PlayerAllRangeEffectPlay();
        }
        Battle.enemyActionController.PlayerDamageEffectPlay();
    }
}
