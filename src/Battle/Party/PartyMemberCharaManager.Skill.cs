using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The active skill: it charges while the party plays, and a tap uses it.</summary>
public sealed partial class PartyMemberCharaManager
{
    private const int CutinVoice = DefineAudio.VOICE_ID_QUESTBATTLE_SKILLCUTIN1;

    private readonly InMainGameButton _skillButton = null!;
    private readonly PartyMemberCharaAttributeParts _attributeParts = null!;
    private readonly ClipPlayer _skillClips = null!;
    private bool _isSkillDetailOpen;

    /// <summary>The charge, from 0 to what the skill needs.</summary>
    public int specialAttackCount { get; private set; }

    /// <summary>Turn of the last use; −1 before the first.</summary>
    public int skillUseTurn { get; private set; } = -1;

    /// <summary>Uses in this battle.</summary>
    public int skillUseCount { get; private set; }

    /// <summary>The skill is called, and its charge not yet spent.</summary>
    public bool isSkillUseWait { get; private set; }

    public bool IsWaitingForMatchSPAnimation_Start { get; private set; }

    internal SceneObject SkillButton => _skillButton.Object;

    public bool isSkillButtonDown => _skillButton.onButtonDown;

    /// <summary>0 where the member has no skill to charge.</summary>
    public int GetSpecialAttackCountMax() =>
        Battle.isChallengeQuest || !Battle.InGameTutorialManagerObj.GetFormationCharaCanUseSkill(manageNum) ? 0 : GetCharaSkillData.action_usecount;

    public bool isUseActiveSkill() => GetSpecialAttackCountMax() is > 0 and var max && specialAttackCount >= max;

    /// <summary>Charges without showing it yet.</summary>
    public void AddSpecialAttackCount(int add) => specialAttackCount = Math.Clamp(specialAttackCount + add, 0, Math.Max(0, GetSpecialAttackCountMax()));

    public void ChargeSkill(int add)
    {
        AddSpecialAttackCount(add);
        ShowSkillCharge();
    }

    /// <summary>Turns that the skill takes longer; it comes earlier when they are negative.</summary>
    public void AddSkillTurn(int add) => ChargeSkill(-add);

    /// <summary>Lets the gauge go to what the charge is now.</summary>
    public void ShowSkillCharge()
    {
        if (GetSpecialAttackCountMax() is > 0 and var max)
            _attributeParts.SetCharge((float)specialAttackCount / max);
    }

    public bool isSPGaugeMove() => _attributeParts.IsMoving;

    public void skillButtonDownReflesh() => _skillButton.onButtonDown = false;

    /// <summary>The call: the icon lights up, then the cut-in comes.</summary>
    public void SkillUseCountAnimation()
    {
        Battle.PlaySEMain(DefineAudio.ASSETNAME_SE_SKILL_INIT);
        _skillClips.Play("Skill_ActiveEffect");
        Battle.PlayVoiceMain_CheckFastMode(GetCharaSDData.gra_id, CutinVoice);
    }

    /// <summary>The call in a match: the icon flashes, and the strike begins.</summary>
    public void MatchSkillUseCountAnimation()
    {
        IsWaitingForMatchSPAnimation_Start = true;
        _skillClips.Play("Skill_ActiveEffect_Match");
    }

    /// <summary>Told by the clip.</summary>
    public void MatchSPAnimation_Start() => IsWaitingForMatchSPAnimation_Start = false;

    /// <summary>After the cut-in the figure jumps, and the charge is spent.</summary>
    public void SkillUse()
    {
        isSkillUseWait = true;
        _skillClips.Play("Active_Skill_CharaMotion");
    }

    public void SkillUseCountUp() => skillUseCount++;

    public void AddSpecialAttackUseCount() => specialAttackCount = 0;

    /// <summary>Told by the clip of the skill's icon.</summary>
    public void CanvasUIBack_SkillBGFadeIn() => Battle.playerActionController.BlackBG_CanvasUIBack_AnimationStart();

    public void SkillCutinStart()
    {
        Battle.PlaySEMain(AttackType.CutInSound(GetCharaSDData.attribute));
        Battle.playerActionController.Skill_CutIn_Character_AnimationStart();
    }

    /// <summary>Told by the clip of the skill's use.</summary>
    public void SkillUseMotionStart() => _miniChara.SetMotion_SkillUse();

    public void SkillActivation()
    {
        isSkillUseWait = false;
        specialAttackCount = 0;
        skillUseTurn = Battle.TurnCount;
        ShowSkillCharge();
    }

    protected override void OnFrame()
    {
        if (!_isSkillDetailOpen || _skillButton is { isPointTap: true, onButtonDown: true } || Battle.uimanager.CheckDialogLoading)
            return;
        _isSkillDetailOpen = false;
        Battle.uimanager.CloseDialog(DefinePaths.INGAME_DIALOG_SKILLDETAILVIEW);
    }

    private void InitSkill()
    {
        _attributeParts.SetUp(Battle, GetCharaSDData.attribute, GetCharaSkillData);
        _skillButton.Object.IsOn = GetCharaData.activeSkill_DataID > 0;
        _skillButton.SetUpPointerUpCheck(SkillTapEvent);
        _skillButton.SetUpLongTap(SkillLongTapEvent);
        ShowSkillCharge();
    }

    private void SkillTapEvent()
    {
        if (!_isSkillDetailOpen)
            Battle.OnActiveSkillUse(manageNum);
    }

    /// <summary>Explains the skill as long as the finger stays.</summary>
    private void SkillLongTapEvent()
    {
        if (Battle.isTutorial() || !Battle.CanUseSkillorSupport() || Battle.uimanager.isTouchDisplayIgnoreStatus() || Battle.OrvelBattleTouchManagerObj.IsInGameMenuOpen())
            return;
        _isSkillDetailOpen = true;
        Battle.uimanager.OpenSkillDetail(this);
    }
}
