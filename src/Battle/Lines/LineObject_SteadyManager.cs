/*
 * Gives other code the scene objects of the attack and goal lines.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The two lines themselves.</summary>
public sealed class LineObject_SteadyManager : Component
{
    public SceneObject AttackLineObj { get; set; } = null!;
    public SceneObject GoalLineObj { get; set; } = null!;
}
