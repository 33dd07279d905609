using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>When the goal line is reached, the whole party shows itself before it strikes.</summary>
public sealed class AllAttack_CutIn_CharacterManager : Component
{
    private readonly ClipPlayer _clips = null!;

    /// <summary>By the place in the formation.</summary>
    private readonly List<SceneObject> _strips = [];
    private OrvelBattleMain _battle = null!;
    private bool _isReady;

    public void SetUp(OrvelBattleMain driver)
    {
        _battle = driver;
        foreach (var member in driver.PartyMembersManagerObj.partyCharas)
        {
            var strip = _strips[member.manageNum];
            strip.IsOn = true;
            strip.Child("ground")!.Get<Image>()!.Color = DefineFontColor.ATTRIBUTE_COLOR[member.GetCharaSDData.attribute];
            strip.Below<Figure>(withInactive: true)!.SetModelAndInitSkin(member.Skeleton, isSkinEffectOn: member.EvolutionCount > 0);
        }
    }

    /// <summary>Such a strike begins; the members wait for the cut-in.</summary>
    public void PlayReady() => _isReady = true;

    public void PlayStart()
    {
        Object.IsOn = true;
        _clips.Play(DefinePaths.INGAME_EFFECT_PREFABNAME_ALLATTACK_CUTIN);
        _battle.PlaySEMain(DefineAudio.ASSETNAME_SE_100M_RUSH_CUTIN);
    }

    public bool isPlaying() => _clips.IsPlaying;

    /// <summary>The members may jump.</summary>
    public bool isCharaMoveOK() => !_isReady;

    /// <summary>Told by the clip.</summary>
    public void OnAnimationEvent_CharaMoveStart() => _isReady = false;

    public void RedBGActive() => _battle.CameraMoveObj.m_EffectCameraMng.SetActive_Red_BGImage(true);

    protected override void OnLateFrame()
    {
        if (isPlaying())
            return;
        _isReady = false;
        Object.IsOn = false;
    }
}
