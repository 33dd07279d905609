namespace Orvel.Game;

public static partial class BgmManager
{
    /// <summary>A piece that is wanted. Its cue sheet bears its name and holds nothing else.</summary>
    private sealed class BgmInfo(string name, float fadeInTime, float fadeOutTime) : IDisposable
    {
        private readonly SoundResource resource = SoundResource.Request(name);
        private bool isDone;

        public string Name => name;

        public void Step()
        {
            if (isDone || !resource.IsDone)
                return;
            SoundPlayer.Bgm.Play(name, fadeOutTime, fadeInStartOffset: fadeOutTime, fadeInTime);
            isDone = true;
        }

        public void Dispose() => resource.Dispose();
    }
}
