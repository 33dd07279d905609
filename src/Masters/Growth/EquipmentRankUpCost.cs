/*
 * Carries the price of one equipment rank step, compared by value.
 */
namespace Orvel.Masters;

public readonly record struct EquipmentRankUpCost(int Coins, int ItemId, int ItemCount);
