using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Going on after a defeat: the turn in which it happened is closed, and the next one hands out a block.</summary>
public abstract partial class OrvelBattleMain
{
    public void ContinueSoloStart() => Start(ContinueSoloASync());

    /// <summary>Takes the lost battle up again. What it costs is the dialogs' matter.</summary>
    public void SetContinue()
    {
        ResetForContinue();
        blockController.RockBlockAll(isSettled);
        blockController.BlowOffDisturbances();
        uiController.SetAutoMode(false);
        Restart();
        fieldStatusManagerObj.ThemeBombManager.RemoveAllBombs();
        RemoveChargeAttackEffectAsync(null, null).Forget(this);
    }

    /// <summary>In a tutorial battle the party simply stands up again.</summary>
    public void SetTutorialAutoContinue()
    {
        InGameTutorialManagerObj.CheckHP0();
        ResetForContinue();
        Restart();
    }

    /// <summary>Closes the turn that the defeat has cut short.</summary>
    public void continuedCancelSetting()
    {
        isContinuedTurn = false;
        TurnActorNetworkNumber = TURNACTORNUM_SOLO;
        foreach (var member in PartyMembersManagerObj.partyCharas)
        {
            member.abilityEffectManagerObj.EffectTurnUpdate(this);
            member.UpdateBuffIconView();
        }
        TurnCount++;
        uimanager.UpdateTurnNum(TurnCount);
        orvelObjectLogManager.AddSavePositionLog(this, isSoloMode: true);
        blockController.IsBlockStableProcessing = false;
        uiController.SetFastMode(false);
    }

    /// <summary>The defeat came while a skill was used: the held block stays in play.</summary>
    public void SkillUseGameOverContinueSetting()
    {
        isContinuedTurn = false;
        blockController.IsGene = true;
        blockController.IsGeneReady = false;
        orvelObjectLogManager.AddSavePositionLog(this, isSoloMode: true);
        uiController.SetFastMode(false);
    }

    private IEnumerator ContinueSoloASync()
    {
        SetContinue();
        yield break;
    }

    private void ResetForContinue()
    {
        uimanager.CloseLose();
        uimanager.SetContinueReset();
        PartyMembersManagerObj.SetContinueReset();
        EnemysManagerObj.SetContinueReset();
    }

    private void Restart()
    {
        blockController.RefreshRestart();
        CheckGameOverObj.isGameOver = false;
        isFieldResetTurn = isContinuedTurn = true;
        SetSettled(false);
        fieldStatusManagerObj.SetContinueReset();
        blockController.ResetNextBlock();    // a skill may have bound the announced one
        ContinueCount++;
        PlaySEMain(DefineAudio.ASSETNAME_SE_GAME_CONTINUE);
    }
}
