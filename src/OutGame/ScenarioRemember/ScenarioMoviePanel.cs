/*
 * Offers the opening film on a tap and, if OpeningFilm.Show returns true, starts the home music
 * again and ends the loading state.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The opening film, below all chapters.</summary>
public sealed class ScenarioMoviePanel : Component
{
    public async Task OnClicked()
    {
        if (!await OpeningFilm.Show<Dialog_AskPlayMovie>())
            return;
        AudioManager.Instance.PlayBGM(DefineAudio.BGM_ID.OUT_HOME);
        FadeManager.Instance.EndLoading();
    }
}
