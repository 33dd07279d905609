using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>So many of an item, as a growth step costs them.</summary>
public readonly record struct BuildUpMaterial(int itemID, int count)
{
    /// <summary>How many the player has.</summary>
    public int Held => PlayerDataStore.DataStore.Items.Count(itemID, 0);

    public bool IsOwned => Held >= count;
}
