using System.Collections;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The driver of a battle that one player fights alone.</summary>
public sealed class SoloPlayOrvelBattleMain : OrvelBattleMain
{
    /// <summary>Time scales of the stored choices 0, 1 and 2.</summary>
    private static readonly float[] Speeds = [1, 1.5f, 3];

    public override void InitTimeScale()
    {
        var choice = CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_INGAME_FASTMODE, 0);
        fasttimeScale_after = choice is 1 or 2 ? Speeds[choice] : Speeds[0];
    }

    public override int GetTimeScaleFlag() => Math.Max(0, Array.IndexOf(Speeds, fasttimeScale_after));

    public override void ToggleTimeScale()
    {
        if (isAutoMode)
            return;
        PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
        var next = (GetTimeScaleFlag() + 1) % Speeds.Length;
        fasttimeScale_after = Speeds[next];
        CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_INGAME_FASTMODE, next);
    }

    public override void ToggleAutoMode()
    {
        uimanager.SkipQuestMessage();
        uiController.SetAutoMode(!isAutoMode);
    }

    /// <summary>
    /// A continue in the last turn counts as a turn too, so the limit may have been passed. A party that falls in that turn has not
    /// held out.
    /// </summary>
    protected override bool CheckGameEndTurnLimit()
    {
        if (!isSoloGame || modelData.QuestData is not { limit_turn: > 0 } quest || TurnCount + 1 < quest.limit_turn)
            return false;
        var isWon = quest.limit_turn_win_flag != 0;
        if (isWon && PartyMembersManagerObj.GetNowHP() < 1)
            return false;
        if (isWon)
            uiController.SetWin();
        else
            uiController.SetGameOver();
        return true;
    }

    protected override IEnumerator StartGameWhenReady()
    {
        while (!dataLoadController.CheckPreloadVoiceFinish())
            yield return null;
        IsStartDirecting = true;
        yield return Start(GameStartObj.SetStartDirecting(isMatchMode: false));
        Start(GameStartObj.StartDirectingASync());
    }
}
