using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The custom rank of a piece of equipment: a number, or a mark for the highest.</summary>
public class ItemCustomRankDisplay : Component
{
    private const int HighestNumber = 9;

    private SceneObject m_CustomRankMax = null!;
    private Image m_CustomRankNum = null!;

    /// <summary>The rank that was shown last.</summary>
    public int CurrentSetRank { get; private set; }

    public void SetCustomRank(int rank, Sprite? sprite)
    {
        CurrentSetRank = rank;
        m_CustomRankMax.IsOn = rank > HighestNumber;
        m_CustomRankNum.Object.IsOn = rank <= HighestNumber;
        m_CustomRankNum.Sprite = sprite;
    }

    public void Hide() => m_CustomRankMax.IsOn = m_CustomRankNum.Object.IsOn = false;
}
