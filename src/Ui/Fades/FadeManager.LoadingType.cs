/*
 * Tells FadeManager which loading view to show; None means none runs.
 */
namespace Orvel.Game;

public partial class FadeManager
{
    public enum LoadingType
    {
        None = 0,
        LongLoading = 1,
        shortLoading = 2,
    }
}
