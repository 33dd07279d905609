/*
 * Renders a score while it is heard, on a thread of its own for each playback. Begin hands out a
 * running tape at once, and Play tops it up between short sleeps. The thread ends when the score
 * is over or the tape is stopped.
 */
namespace Orvel.Engine;

/// <summary>A piece of music. Each playback is played anew, a little ahead of what is heard.</summary>
internal sealed class MusicSound(Score score) : CueSound
{
    private const int FramesAhead = Sound.Rate / 2;
    private const int Pause = 50;

    public override float Length => score.Loops ? Endless : (float)score.Seconds;

    public override Task<SoundTape> Begin(float speed)
    {
        var tape = SoundTape.Running();
        Task.Factory.StartNew(() => Play(tape), CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default).Forget("a piece of music");
        return Task.FromResult(tape);
    }

    private void Play(SoundTape tape)
    {
        var player = new ScorePlayer(score);
        Span<float> block = stackalloc float[Sound.Block * 2];
        while (!tape.IsStopped && !player.IsOver)
        {
            // Filling ends at most one block past half a second, which leaves room in the tape's
            // loop, so that samples not yet read are not overwritten.
            while (tape.FramesLeft < FramesAhead && !player.IsOver)
            {
                player.Next(block);
                tape.Write(block);
            }
            Thread.Sleep(Pause);
        }
        tape.Finish();
    }
}
