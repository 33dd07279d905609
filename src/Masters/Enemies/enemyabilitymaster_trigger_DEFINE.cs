/*
 * Gives the constants inherited from CommonTrigger a name for enemy ability triggers.
 */
namespace Orvel.Masters;

public class enemyabilitymaster_trigger_DEFINE : CommonTrigger;
