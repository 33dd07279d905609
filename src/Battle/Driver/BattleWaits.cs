/*
 * Builds one line of text from a fixed table of names and states, read from the battle and its
 * controllers at the moment of the call. Entries whose state is true are joined in table order;
 * with none left, a fallback phrase is returned.
 */
namespace Orvel.InGame;

/// <summary>Tells what a battle is waiting for, for messages about one that stands still.</summary>
public static class BattleWaits
{
    public static string Describe(OrvelBattleMain battle)
    {
        var blocks = battle.blockController;
        // State is an object so that bool and bool? fit the same table, and "is true" drops both
        // false and the null that a missing controller gives. The managers reached without a
        // question mark must already exist. If only isFall and isSkillPlaying are true, the result
        // is "a skill, the structure".
        return string.Join(", ", new (string Name, object? State)[]
        {
            ("loading", !battle.initFinished),
            ("the start direction", battle.IsStartDirecting),
            ("the quest's message", battle.uimanager.isQuestStartMessagePlaying),
            ("a dialog", battle.uiController?.isDaialogOpen),
            ("the end of the battle", battle.isSettled),
            ("a change of wave", battle.isWaveChangeView()),
            ("the check of the hit points", battle.isGameOverHPCheckSequence),
            ("trick points", battle.TrickPointEffectPlaying),
            ("a skill", battle.playerActionController?.isSkillPlaying),
            ("the party's attack", battle.playerActionController?.isPlayerAttackAction),
            ("the camera", battle.isCameraMove),
            ("the structure", blocks?.isFall),
            ("the structure after a push", blocks?.IsReCheckMove),
            ("an enemy's name", battle.EnemyDisturbNameViewsManagerObj.isDisturbStartWait()),
            ("a performing enemy", battle.EnemysManagerObj.IsEnemyPerformingProcess()),
            ("a pressed target", battle.EnemysManagerObj.isTargetButtonDown()),
            ("skill gauges", battle.PartyMembersManagerObj.isSPGaugeMove()),
            ($"damage ({battle.DamageDealtHolds})", battle.isWaitingForDamageDealt),
            ($"icons ({battle.BuffIconUpdateHolds})", battle.isWaitingForBuffIconUpdate),
            ($"a disturbance ({battle.enemyActionController?.DisturbHolds})", battle.enemyActionController?.IsWaitingForDisturbSetting),
            ($"a block ({blocks?.SpawnHolds})", blocks?.isSpawnedBlockAction),
        }.Where(static x => x.State is true).Select(static x => x.Name).DefaultIfEmpty("nothing that it names"));
    }
}
