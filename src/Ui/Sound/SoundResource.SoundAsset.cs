/*
 * Loads each cue sheet once for all its holders and counts them. Share only puts a new sheet in
 * the list; Step, run through SoundResource.Update, starts the load and later gives the result to
 * SoundManager. Each Share needs one Release, and the last one takes the cues out again.
 */
using Orvel.Engine;

namespace Orvel.Game;

public sealed partial class SoundResource
{
    /// <summary>A cue sheet that somebody needs. It counts as done also when it could not be loaded, and is silent then.</summary>
    private sealed class SoundAsset
    {
        private const int RESUEST_COUNT_MAX = 4;

        private static readonly List<SoundAsset> AssetList = [];

        private Task<CueSheet>? _loader;
        private int _referenceCount;

        private SoundAsset(string acbName) => Name = acbName;

        public string Name { get; }

        public bool IsDone { get; private set; }

        public static SoundAsset Share(string acbName)
        {
            var asset = AssetList.Find(asset => asset.Name == acbName);
            if (asset == null)
                AssetList.Add(asset = new SoundAsset(acbName));
            asset._referenceCount++;
            return asset;
        }

        /// <summary>Takes over what has been loaded, then begins to load what waits, a few at a time.</summary>
        public static void Step()
        {
            var loading = 0;
            foreach (var asset in AssetList)
            {
                // Finish clears the loader, so that only loads still running are counted below.
                if (asset._loader is { IsCompleted: true } loader)
                    asset.Finish(loader);
                loading += asset._loader != null ? 1 : 0;
            }
            foreach (var asset in AssetList)
            {
                // Sheets wait in the order they were asked for while four loads run. A failed one
                // is done too and is not tried again.
                if (asset.IsDone || asset._loader != null || loading == RESUEST_COUNT_MAX)
                    continue;
                // The path is looked up only now, so a file downloaded since Share is found.
                asset._loader = CueSheet.Load(SoundAssets.GetAssetPath(asset.Name + SoundAssets.Extension));
                loading++;
            }
        }

        public void Release()
        {
            if (--_referenceCount > 0)
                return;
            AssetList.Remove(this);
            // Before that no cues were made known; after a failed load RemoveCueInfo finds no such
            // sheet and returns.
            if (IsDone)
                SoundManager.RemoveCueInfo(Name);
        }

        private void Finish(Task<CueSheet> loader)
        {
            if (loader.IsCompletedSuccessfully)
                SoundManager.AddCueInfo(loader.Result);
            else
                Log.Error($"file[{Name}{SoundAssets.Extension}] load error. {loader.Exception?.InnerException?.Message}");
            _loader = null;
            IsDone = true;
        }
    }
}
