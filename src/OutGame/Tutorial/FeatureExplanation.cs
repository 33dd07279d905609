using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What a screen tells about itself when the player first sees it.</summary>
/// <param name="Flag">Remembers that it has been told.</param>
/// <param name="Pages">Names of pictures with their titles.</param>
/// <param name="Quest">It waits until this quest has been won; 0 for none.</param>
/// <param name="Then">What follows when the player has read it.</param>
internal sealed record FeatureExplanation(Type Screen, Tutorial.DIALOG_FLAG Flag, string[] Pages, int Quest = 0, Func<Task>? Then = null)
{
    public bool IsDue => (Tutorial.Instance.DialogFlags & Flag) == 0 && (Quest == 0 || PlayerQuests.IsCleared(Quest));
}
