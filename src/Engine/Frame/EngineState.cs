namespace Orvel.Engine;

/// <summary>There is one engine in a process. Tests begin with a fresh one.</summary>
public static class EngineState
{
    /// <summary>Forgets all objects, waits and factors, without running any callback.</summary>
    public static void Reset()
    {
        Scenes.Reset();
        Camera.Reset();
        Canvas.Reset();
        Display.Reset();
        PostProcessing.Reset();
        PointerHold.Reset();
        Callbacks.Reset();
        Graveyard.Reset();
        RoutineRunner.Reset();
        Delay.Reset();
        Animations.Reset();
        SureEvents.Reset();
        Tween.Reset();
        Input.Reset();
        Layouts.Reset();
        PhysicsWorld.Reset();
        SoundCategory.Reset();
        FrameStreams.Reset();
        MainThread.Reset();
        OutsideWork.Reset();
        Errors.Reset();
        Peer.Reset();
        Clock.Reset();
        Pace.Reset();
        ScriptRunner.Reset();
        MainThread.Enter();
        FrameStreams.Use();
    }
}
