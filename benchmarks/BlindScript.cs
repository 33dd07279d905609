using System.Numerics;
using Orvel.Engine;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Benchmarks;

/// <summary>
/// Drops every block in the middle and goes on after each defeat, with characters who have learnt nothing but what battles teach:
/// who plays like this must not get far where a victory means something, and never get stuck before.
/// </summary>
internal static class BlindScript
{
    private const int MostBlocks = 200;

    public static (bool IsWon, int Continues) Play(_SD_QuestMaster quest, int seed)
    {
        BattleHere.SetChance(seed);
        var battle = BattleHere.Begin(quest.ID, EarnedParty.WithoutGrowth(quest));
        for (var blocks = 0; blocks < MostBlocks && !HasEnded(battle, quest); blocks++)
            Drop(battle);
        return (battle.isSettled && battle.PartyMembersManagerObj.GetNowHP() > 0, battle.ContinueCount);
    }

    private static bool HasEnded(OrvelBattleMain battle, _SD_QuestMaster quest)
    {
        if (!battle.isSettled)
            return false;
        if (battle.PartyMembersManagerObj.GetNowHP() > 0 || quest.retry_ng > 0)
            return true;
        while (battle.isSettled)
            PressContinue();
        battle.WaitForTurn();
        return false;
    }

    private static void PressContinue()
    {
        Scenes.Find<ContinueWindowManager>()?.OnButtonContinue();
        Scenes.Find<InGameContinueConfirmWindowManager>()?.OnButtonContinue();
        HeadlessLoop.Advance();
    }

    private static void Drop(OrvelBattleMain battle)
    {
        var held = battle.blockController.GeneOrvelObject!;
        held.Object.Position = new Vector2(0, held.Object.Position.Y);
        battle.OrvelBattleTouchManagerObj.Drop(held);
        battle.WaitForTurn();
    }
}
