/*
 * Adds up tower height, blocks and trick points over the given players and writes the three sums;
 * CoopBattleView calls it again whenever player data changes.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>How far everybody has come together.</summary>
public sealed class CoopAllPlayerDataView : Component
{
    private readonly Label allHeightText = null!, allBlockNumText = null!, allTrickPtText = null!;

    public void Show(IReadOnlyList<CoopPlayerData> players)
    {
        allHeightText.Text = $"{players.Sum(static x => x.heightMeter)}";
        allBlockNumText.Text = $"{players.Sum(static x => x.blockCount)}";
        allTrickPtText.Text = $"{players.Sum(static x => x.trickPoint)}";
    }
}
