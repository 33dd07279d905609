/*
 * Presents the outcome of one roll in a fixed order. SetData stores the draw and turns the
 * response into cards; Init then sets up header, footer and background and starts Present, which
 * plays the show, fills the slots and at last opens the bonus dialogs. SetData has to come before
 * Init, which already reads _draw. Another draw goes through GachaRoll.Ask, which opens a new
 * result on success.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Plays the show of a draw, then lays out its cards and tells what else it has brought.</summary>
[Screen(DefineOutGameUI.GACHA_RESULT, IsCurtained = true)]
public sealed class OutGame_GachaResult : Menubase
{
    /// <summary>A single card stands in the middle.</summary>
    private const int MiddlePlace = 4;
    private const float SingleScale = 2.2f;

    private readonly List<GachaResultCard> _cards = [];
    private readonly List<GachaRarityLook> charaRealityEffect = [];

    private SceneObject rootObject = null!;
    private SceneObject _layout = null!;
    private ExtendsButton OneMoreButton = null!;

    private GachaDraw _draw = null!;
    private RollGachaResult _result = null!;
    private GachaCard[] _drawn = [];
    private int? _promised;

    /// <param name="owned">The characters that the player had before.</param>
    public void SetData(GachaDraw draw, bool withTickets, RollGachaResult result, IReadOnlySet<int> owned)
    {
        (_draw, _result, _drawn) = (draw, result, GachaCard.Of(result, owned));
        // One less than the number of cards, so ten cards give 9. It is null for a single card and
        // for a draw paid with tickets.
        _promised = draw.Cards > 1 && !withTickets ? draw.Cards - 1 : null;
    }

    public void OnClickOneMore()
    {
        if (!CanNotAction)
            DrawAgain().Forget(this);
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.GACHA,
            m_BackGroundData = GachaTopBanner.BackgroundOf(_draw.Gacha),
            m_Music = DefineAudio.BGM_ID.OUT_GACHA,
        });
        rootObject.IsOn = false;
        Present().Forget(this);
    }

    private async Task Present()
    {
        await new GachaManager(_drawn, _promised).Play(() => MenuController.Instance.EndLoading(this));
        ShowCards();
        await GachaBonusDialogs.Show(_draw.Gacha, _result.option);
    }

    private void ShowCards()
    {
        // For a single card slot 4 reads _drawn[0], while slot 3 asks for index -1 and gets null,
        // as do all the others. With more cards slot i shows card i.
        var first = _drawn.Length == 1 ? MiddlePlace : 0;
        _layout.Scale = new Vector2(_drawn.Length == 1 ? SingleScale : 1);
        for (var i = 0; i < _cards.Count; i++)
        {
            var card = _drawn.ElementAtOrDefault(i - first);
            _cards[i].Object.IsOn = card != null;
            // Indexed in step with _cards, so it needs at least as many entries. An empty slot
            // passes 0.
            charaRealityEffect[i].Show(card?.Rarity ?? 0);
            if (card != null)
                _cards[i].Show(card);
        }
        OneMoreButton.IsInteractable = _draw.IsOpen;
        rootObject.IsOn = true;
    }

    private async Task DrawAgain()
    {
        await GachaRoll.Ask(_draw);
        // The draw may have used up the limit or the tickets, so the button is judged again
        // whatever Ask returned.
        OneMoreButton.IsInteractable = _draw.IsOpen;
    }
}
