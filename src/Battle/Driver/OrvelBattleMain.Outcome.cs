using System.Collections;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>How a battle ends, and how one wave follows another.</summary>
public abstract partial class OrvelBattleMain
{
    private const int BossResultVoice = DefineAudio.VOICE_ID_QUESTBATTLE_RESULT_BOSS, ResultVoice = DefineAudio.VOICE_ID_QUESTBATTLE_RESULT_NORMAL;
    private const int PartySize = 6;

    /// <summary>The check of the hit points runs; once the battle is decided it never ends.</summary>
    public bool isGameOverHPCheckSequence { get; private set; }

    /// <summary>The last check has begun a change of wave; the enemies then don't act.</summary>
    public bool isWaveChangeTurn { get; private set; }

    private bool _isWaveChanging;

    public bool isWaveChangeView() => _isWaveChanging;

    public bool isEnemyTurnUpdate() => !isWaveChangeTurn;

    public void CheckGameOverHPStart()
    {
        isGameOverHPCheckSequence = true;
        Start(CheckGameOverHPASync());
    }

    /// <summary>The same check at once, without waiting.</summary>
    public void CheckGameOverHPMoment()
    {
        ShowGameOverIfHp0();
        if (!isSettled)
            CheckEnemyDefeat();
    }

    public virtual void ShowGameOverIfHp0()
    {
        if (PartyMembersManagerObj.GetNowHP() < 1 && !isSettled)
            uiController.SetLose();
    }

    public bool isHPMove() => PartyMembersManagerObj.isHPBarMove() || (!IsCoop && EnemysManagerObj.isHPBarMove());

    /// <summary>A beaten wave wins the battle or makes way for the next one.</summary>
    public void CheckEnemyDefeat()
    {
        if (isMatchMode)
            return;
        isWaveChangeTurn = false;
        if (EnemysManagerObj.isDefeatWave() && !isSettled && !_isWaveChanging)
        {
            SetWaveHistory_FinishDataAllActor();
            if (InGameTutorialManagerObj.CheckBattleWaveDefeat())
                return;
            if (EnemysManagerObj.isNextWave())
            {
                _isWaveChanging = isWaveChangeTurn = true;
                Start(WaveChangeASync());
            }
            else
                uiController.SetWin();
        }
        else if (targetedEnemy >= 0 && EnemysManagerObj.GetEnemyByManageNum(targetedEnemy) is { } target && target.GetNowHP() < 1)
            uiController.ResetTargetedEnemy();
    }

    protected virtual bool CheckGameEndTurnLimit() => false;

    public void ChoiseResultVoiceID(out int charaGraId, out int voiceId)
    {
        charaGraId = GetPartyRandomGraID(0);
        voiceId = EnemysManagerObj.IsDefeatBossWave() ? BossResultVoice : ResultVoice;
    }

    /// <summary>By places of the party; an empty place gives none.</summary>
    public List<PartyMemberCharaManager?> GetResultExpMembers() =>
        [.. Enumerable.Range(0, PartySize).Select(PartyMembersManagerObj.GetMember)];

    /// <summary>What is shown before a boss appears.</summary>
    public virtual IEnumerator? IntroduceBoss() => null;

    private IEnumerator CheckGameOverHPASync()
    {
        ShowGameOverIfHp0();
        while (uiController.isLoseUIView())
            yield return null;
        CheckEnemyDefeat();
        while (isWaveChangeView() || isSettled || uiController.isWinUIView)
            yield return null;
        isGameOverHPCheckSequence = false;
    }

    private IEnumerator WaveChangeASync()
    {
        try
        {
            while (EnemysManagerObj.isHPBarMove() || EnemysManagerObj.IsBossFinishing)
                yield return null;
            yield return Start(GameStartObj.StartWaveProgressAnimation(EnemysManagerObj.NowWaveCount() + 1, EnemysManagerObj.wavecountmax));
            fieldStatusManagerObj.WaveClearRemoveFieldStatus();
            yield return Start(EnemysManagerObj.NextSetWave());
            uimanager.UpdateWaveNum(EnemysManagerObj.NowWaveCount(), EnemysManagerObj.wavecountmax);
        }
        finally { _isWaveChanging = false; }
    }
}
