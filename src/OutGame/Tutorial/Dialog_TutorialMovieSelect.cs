using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks a new player how the opening film is to be shown. The back key takes what is chosen.</summary>
[Screen("Tutorial/Dialog_TutorialDisplaySelect")]
public sealed class Dialog_TutorialMovieSelect : Dialog_AskPlayMovie
{
    public override void BackKey() => OnAgree();
}
