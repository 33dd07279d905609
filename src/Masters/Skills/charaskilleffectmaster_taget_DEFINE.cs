/*
 * Takes its target codes from EffectTarget and adds none of its own.
 */
namespace Orvel.Masters;

public class charaskilleffectmaster_taget_DEFINE : EffectTarget;
