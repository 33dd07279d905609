namespace Orvel.Masters;

/// <summary>The values of <c>cost_type</c>; any other costs nothing.</summary>
public static class QuestCostType
{
    public const int Free = 1;
    public const int Stamina = 2;
    public const int Item = 3;
}
