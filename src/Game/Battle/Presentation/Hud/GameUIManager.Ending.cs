/*
 * Runs the end of a won battle as a chain of coroutines that OnWinOpen starts once. First the
 * field is prepared and the dialogs are closed, then a logged solo quest is reported to the server
 * and its log fetched, and last the scene is left. A game over that is set by the end of the
 * preparation stops the chain before the report and the exit.
 */
using System.Collections;
using Orvel.Game;
using Orvel.Messages;
using Parameter = Orvel.Game.SettingParameter.FromOutGameParamator;

namespace Orvel.InGame;

/// <summary>A won battle: the field is cleared, the server told, and the result shown.</summary>
public partial class GameUIManager
{
    /// <summary>
    /// Guards OnWinOpen against a second run, and is also what GoToOutGame reads to tell a win from
    /// a plain exit.
    /// </summary>
    public bool isWinUIView { get; private set; }

    public bool isClearViewOpen => false;

    public bool IsGameResultOpen => false;

    public void ClearViewBackKey()
    {
    }

    public void GameResultBackKey()
    {
    }

    /// <summary>Once in a battle.</summary>
    public void OnWinOpen()
    {
        if (isWinUIView)
            return;
        // Set before the coroutine starts, so that a call during the sequence already returns
        // above.
        isWinUIView = true;
        CloseLose();
        Start(ResultOpenWaitAsync());
    }

    /// <summary>Clears the field before the result.</summary>
    protected virtual IEnumerator PrepareResultSequence()
    {
        // The field is cleared and its blocks locked only if the clear view is not on yet; the
        // camera effects below are refreshed either way.
        if (!battleMain.blockController.IsClearEffectViewMode)
        {
            battleMain.fieldStatusManagerObj.ClearedReset();
            battleMain.blockController.RockBlockAllForResultOrvelView(true);
            battleMain.blockController.SetClearEffectView(true);
        }
        battleMain.CameraMoveObj.m_EffectCameraMng.RefleshEffectForResult();
        yield return CloseDialogs();
    }

    protected virtual IEnumerator RunResultSequence()
    {
        if (IsQuestLogged)
        {
            // The clear is sent before the log is requested, so that the log fetched can reflect
            // it.
            yield return DefineNetwork.PostProcessQuestRequestForSoloClear(Parameter.logID, GetTurnTimeInt(), battleMain.CheckQuestMissionClearIDs(), TakeLog());
            yield return DefineNetwork.GetQuestLogRequest(Parameter.logID);
        }
        yield return ToOutSceneMoveFadeOutWait();
    }

    /// <summary>A battle that was begun without a quest of the server has nobody to tell.</summary>
    private bool IsQuestLogged => battleMain.isSoloGame && Parameter.getQuestLogResult?.quest_log != null;

    private IEnumerator ResultOpenWaitAsync()
    {
        yield return PrepareResultSequence();
        if (!_isGameOver)
            yield return RunResultSequence();
    }

    private IEnumerator CloseDialogs()
    {
        // Dialogs still loading are waited for first, since one that arrives after CloseDialogAll
        // would not be closed by it. The second loop holds the result back until none is open.
        while (CheckDialogLoading)
            yield return null;
        CloseDialogAll();
        while (isDialogOpen)
            yield return null;
    }

    private InGameLog TakeLog()
    {
        // Sums up the waves of the current turn actor only. max_block is the one value that comes
        // from the block controller and not from this total.
        var total = battleMain.GetTotalHistoryDataByWaveHistoryList(battleMain.GetWaveHistoryListByTurnActor(battleMain.TurnActorNetworkNumber));
        return new InGameLog(
            wave_life: total.wave_life,
            max_height: total.max_height,
            max_trick: total.max_trick,
            max_combo: total.max_combo,
            max_block: battleMain.blockController.GetUsedBlockNum(),
            max_damage: total.max_damage,
            block_drop: total.block_drop,
            block_damage: total.block_dmage,
            total_damage: total.total_damage,
            total_attack_damage: total.total_attack_damage,
            total_skill_damage: total.total_skill_damage,
            total_ability_damage: total.total_ability_damage,
            trick_count: total.trick_count,
            trick_balance_count: total.trick_balance_count,
            trick_fit_count: total.trick_fit_count,
            use_skills: [.. total.use_skills]);
    }
}
