using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Joins two places of the skill board. Its object is called after both, such as "w112_114".</summary>
public sealed class SkillBoardWire : Component
{
    private Image m_wireGlow = null!;
    private SceneObject m_locked = null!;
    private SceneObject m_releasable = null!;
    private SceneObject m_unlocked = null!;

    public Image GlowWire => m_wireGlow;

    public BoardUnlockState CurrentState
    {
        set
        {
            (m_locked.IsOn, m_releasable.IsOn, m_unlocked.IsOn) = (value == BoardUnlockState.Lock, value == BoardUnlockState.Releasable, value == BoardUnlockState.Unlocked);
            m_wireGlow.Object.IsOn = value is BoardUnlockState.Releasable or BoardUnlockState.Unlocked;
        }
    }
}
