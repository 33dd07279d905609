/*
 * Gives the constants inherited from EffectTarget a name for enemy gimmick skill effects.
 */
namespace Orvel.Masters;

public class enemygimmick_skilleffectmaster_taget_DEFINE : EffectTarget;
