namespace Orvel.Engine;

/// <summary>A component whose motions clips can start by name: a figure with a skeleton.</summary>
public interface IMotionPlayer
{
    /// <param name="at">Seconds of the motion that have passed already.</param>
    void PlayMotion(string name, float at);
}
