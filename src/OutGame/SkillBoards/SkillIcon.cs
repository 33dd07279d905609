using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>A piece of the skill board: what it grants, whether it can be opened, and what awakening it wants.</summary>
public sealed class SkillIcon : PieceIcon
{
    private const float PoppingSeconds = 0.4f;

    private Image _picture = null!;
    private Image m_releaseGlow = null!;
    private Image m_needRarity = null!;
    private SceneObject m_pieceLockIcon = null!;
    private Button m_pieceButton = null!;
    private Prefab m_effectTemplate_Short = null!;
    private Prefab m_effectTemplate_Loop = null!;

    /// <summary>The effects fit a small piece.</summary>
    private float _effectScale = 1;

    private SceneObject? m_growEffect;

    /// <summary>Pulses while the piece can be opened.</summary>
    public Image ReleaseGlow => m_releaseGlow;

    public void SetTapEvent(Action tap) => m_pieceButton.Clicked.Add(tap);

    public override void SetView(SkillPieceData piece, CharacterCardData character)
    {
        var isOutOfReach = character.rarity < piece.NecessaryAwake;
        m_pieceLockIcon.IsOn = m_needRarity.Object.IsOn = isOutOfReach;
        m_releaseGlow.Object.IsOn = piece.State == BoardUnlockState.Releasable;
        Show(_picture, DefineTexture.SKILL_BOARD_SPRITE_NAME(piece.Skill.PowerType, piece.State));
        Show(m_releaseGlow, DefineTexture.SKILL_RELEASE_GLOW_SPRITE_NAME(piece.Skill.PowerType));
        if (isOutOfReach)
            Show(m_needRarity, DefineTexture.SKILL_BOARD_NEED_RARITY_NAME(piece.NecessaryAwake));
    }

    /// <summary>The piece has just been opened. Its light stays until the next tap.</summary>
    public void PlayUnlockAnimation()
    {
        m_effectTemplate_Short.Make(Object).Scale = new Vector2(_effectScale);
        SetGlowEffectInactive();
        m_growEffect = m_effectTemplate_Loop.Make(Object);
        m_growEffect.Scale = new Vector2(_effectScale);
        m_growEffect.MoveToBack();
        _picture.Object.Scale = new Vector2(1.5f);
        Tween.Scale(_picture.Object, Vector2.One, PoppingSeconds).With(Ease.OutBack);
    }

    public void SetGlowEffectInactive()
    {
        m_growEffect?.Destroy();
        m_growEffect = null;
    }

    private void Show(Image image, string sprite) => image.ShowSprite(DefineTexture.SKILL_BOARD_SPRITEATLAS_PATH, sprite).Forget(this);
}
