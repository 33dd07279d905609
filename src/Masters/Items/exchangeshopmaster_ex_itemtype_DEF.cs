/*
 * Declares nothing itself and takes its members from RewardCategory, so a change there shows here
 * too.
 */
namespace Orvel.Masters;

public class exchangeshopmaster_ex_itemtype_DEF : RewardCategory;
