using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>The member's card in the colour of its attribute, with the skill's icon and the ring that fills as it charges.</summary>
public sealed class PartyMemberCharaAttributeParts : Component
{
    /// <summary>The gauge covers its way in so many frames, however long it is.</summary>
    private const int FramesOfMove = 15;
    private const float SmallestStep = 1 / 1500f;

    private static readonly Color Inactive = new(0.5f, 0.5f, 0.5f);

    /// <summary>By the attribute.</summary>
    private readonly List<Sprite> _cards = [], _badges = [], _rings = [];
    private readonly Image _card = null!, _badge = null!, _ring = null!, _icon = null!;

    /// <summary>Seen when the skill is full.</summary>
    private readonly List<SceneObject> _ready = [];
    private readonly SceneObject _charging = null!, _ban = null!;
    private readonly Dimmer _dimmer = null!;
    private OrvelBattleMain _battle = null!;
    private float _target, _step;
    private bool _isSkillIconActive = true, _isWon;

    public bool IsMoving => _ring.FillAmount != _target;

    /// <summary>The skill is full, and nothing stops it.</summary>
    public bool IsReady { get; private set; }

    public void SetUp(OrvelBattleMain battle, int attribute, _SD_CharaSkillMaster skill)
    {
        _battle = battle;
        (_card.Sprite, _badge.Sprite, _ring.Sprite) = (_cards[attribute - 1], _badges[attribute - 1], _rings[attribute - 1]);
        if (skill.ID != 0)
            _icon.Sprite = Resources.Sprites.Find(DefinePaths.ACTIVESKILL_ICON_SPRITEATLAS_SpriteName(skill.skill_icon_id));
        _ring.FillAmount = 0;
        ShowReady();
    }

    /// <summary>Moves the ring to its new share.</summary>
    public void SetCharge(float share)
    {
        _target = Math.Clamp(share, 0, 1);
        var step = (_target - _ring.FillAmount) / FramesOfMove;
        _step = MathF.CopySign(MathF.Max(MathF.Abs(step), SmallestStep), step);
    }

    /// <summary>A sealed skill turns grey.</summary>
    public void EnableSkillIconActive(bool isActive)
    {
        if (isActive == _isSkillIconActive)
            return;
        _isSkillIconActive = isActive;
        _ban.IsOn = !isActive;
        _icon.Color = _ring.Color = isActive ? Color.White : Inactive;
        ShowReady();
    }

    public void PlaySkillBanIconShake()
    {
        if (_ban.IsOn)
            Tween.Shake(_ban, new(10, 0), 0.3f);
    }

    /// <summary>The card is bright again, and nothing shows any more that the skill is ready.</summary>
    public void Celebrate(float seconds)
    {
        _isWon = true;
        foreach (var part in _ready)
        {
            // Its shine would come back after the fading.
            part.Get<ClipPlayer>()?.Stop();
            Tween.Fade(part, 0, seconds);
        }
    }

    protected override void OnFrame()
    {
        _dimmer.IsLit = _isWon || _battle.HoldsBlock;
        if (!IsMoving)
            return;
        _ring.FillAmount = MathF.Abs(_target - _ring.FillAmount) <= MathF.Abs(_step) ? _target : _ring.FillAmount + _step;
        if (!IsMoving)
            ShowReady();
    }

    private void ShowReady()
    {
        var isReady = _ring.FillAmount >= 1 && _isSkillIconActive;
        if (isReady && !IsReady)
            _battle.PlaySEMain(DefineAudio.ASSETNAME_SE_SKILL_MAX);
        IsReady = isReady;
        foreach (var part in _ready)
            part.IsOn = isReady;
        _charging.IsOn = !isReady;
    }
}
