using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Two displays for the opening film, one for each way to hold it.</summary>
public sealed class OutGame_TutorialPrefabManager : Component
{
    private const string Boy = "10100100", Girl = "10100200";

    private OutGame_TutorialDownLoad portrait = null!;
    private OutGame_TutorialDownLoad landscape = null!;

    private OutGame_TutorialDownLoad _useDisplay = null!;

    /// <summary>Plays the film there, with the player's own hero.</summary>
    public void SetDisplay(bool isUpright, ContentDownload? download)
    {
        _useDisplay = isUpright ? portrait : landscape;
        _useDisplay.Download = download;
        if (Tutorial.Instance.Gender == DefineEtc.PLAYER_GENDER.FEMALE)
            Cast(_useDisplay.Object);
        _useDisplay.Object.IsOn = true;
    }

    public void BackKey() => _useDisplay.BackKey();

    public Task WaitForTap() => Delay.Until(() => _useDisplay.IsLeft, EndToken);

    /// <summary>Whatever the boy does in the film, the girl can do too.</summary>
    private static void Cast(SceneObject film)
    {
        foreach (var figure in film.AllBelow<Figure>(withInactive: true))
            if (figure.Skeleton?.Name is { } name && name.Split('@')[0] == Boy)
                figure.Skeleton = Skeleton.Load(name.Replace(Boy, Girl, StringComparison.Ordinal));
    }
}
