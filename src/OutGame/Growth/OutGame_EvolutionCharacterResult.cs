using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A character has evolved: light and crystals of its attribute, and what it has gained.</summary>
[Screen(DefineOutGameUI.CHARACTER_EVOLUTION_RESULT, IsCurtained = true)]
public sealed class OutGame_EvolutionCharacterResult : GrowthResult
{
    private AttributeModel<SceneObject> _grounds;
    private AttributeModel<SceneObject> _shocks;

    protected override int VoiceID => DefineAudio.VOICE_ID_CHARAEVOLUTION;

    protected override bool BeginsWithEffect => false;

    public override void Init()
    {
        base.Init();
        foreach (var other in _grounds.Concat(_shocks))
            other.IsOn = false;
        _grounds[After.attribute].IsOn = _shocks[After.attribute].IsOn = true;
    }

    protected override void ShowEnd()
    {
        if (Figure.Skin != SkeletalGraphicUtility.GetSkinName(SkeletalGraphicUtility.SkinType.EffectOn))
            EvoEffectON();
    }

    /// <summary>The figure begins to glow; for the clip.</summary>
    public void EvoEffectON()
    {
        Figure.SetInitSkin(isSkinEffectOn: true);
        Figure.SetPlayAnimation(SkeletalGraphicUtility.Idle, isLoop: true);
    }
}
