/*
 * Drives a StateMachine, made from a prefab text, through states that play clips. Setting the
 * parameter chooses Show or Hide, whose clips lead on to the resting states Shown and Hidden when
 * they end. The name of a state is heard through Left at the moment the machine leaves it.
 */
namespace Orvel.Engine.Tests;

public class StateMachineTests : PrefabTest
{
    private readonly StateMachine _states;

    public StateMachineTests()
    {
        Write("in.clip", "clip 3\n    self turn 0: 0  3: 30 linear");
        Write("out.clip", "clip 3\n    self turn 0: 30  3: 0 linear");
        _states = Read("""
            prefab StateMachine  parameter IsShow  whenTrue Show  whenFalse Hide
                states
                    - name Hidden
                    - name Show  clip in  next Shown
                    - name Shown
                    - name Hide  clip out  next Hidden
            """).Make<StateMachine>();
        _states.Left.Add(Say);
    }

    /// <summary>
    /// Hidden is the start because it stands first, although the parameter is still false and
    /// whenFalse names Hide. Three frames reach time 2 of 3, as the first one shows time 0; the
    /// fourth leads on to Shown, which has no clip and therefore counts as complete at 1.
    /// </summary>
    [Fact]
    public void The_truth_chooses_a_state_whose_end_leads_on()
    {
        Assert.Equal("Hidden", _states.State);
        _states.Set("IsShow", true);
        Assert.Equal(("Show", 0), (_states.State, _states.Progress));
        Frames(3);
        Assert.Equal(2 / 3f, _states.Progress, 3);
        Frames(1);
        Assert.Equal(("Shown", 1), (_states.State, _states.Progress));
        Assert.Equal("Hidden Show", Said());
        _states.Set("IsShow", false);
        Frames(4);
        Assert.Equal("Hidden", _states.State);
    }

    /// <summary>
    /// One frame back from 3 leaves 20 of 30 degrees. Arriving at 0 does not count as an end, so
    /// next is not followed.
    /// </summary>
    [Fact]
    public void Backwards_from_its_end_a_clip_returns_to_its_beginning_and_stays()
    {
        _states.Speed = -1;
        _states.Play("Show", from: 1);
        Frames(2);
        Assert.Equal(-20, _states.Object.Angle, 2);
        Frames(5);
        Assert.Equal((0, "Show"), (_states.Progress, _states.State));
        Assert.Equal(0, _states.Object.Angle, 3);
    }
}
