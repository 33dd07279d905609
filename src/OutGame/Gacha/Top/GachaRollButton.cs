/*
 * Turns one GachaDraw into a button. Look picks the face and the title, Message picks the line of
 * text, and the draw itself gives price, icon and whether a press is possible. Show stores the
 * draw together with the callback, and OnChosen later passes the one to the other.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Draws from a gacha, once or ten times.</summary>
public sealed class GachaRollButton : Component
{
    /// <summary>
    /// Indexed by button_decoration_id; an id outside the array gives an empty message.
    /// </summary>
    private static readonly string[] BUTTON_MESSAGE = ["", "★2以上1体確定！", "有償限定", "1日1回"];

    private readonly List<ExtendsButton> baseButtons = [];
    private readonly List<SceneObject> buttonTitles = [];

    private SceneObject buttonArea = null!;
    private Image costIconImage = null!;
    private Label costText = null!;
    private SceneObject gachaMessageBG = null!;
    private Label messageText = null!;
    private Sprite _orb = null!, _ticket = null!, _rareTicket = null!;

    private GachaDraw _draw = null!;
    private Action<GachaDraw> _chosen = static _ => { };

    /// <summary>The look of a button, as the tables number it.</summary>
    private enum GachaRollButtonType
    {
        Single = 1,
        Multi = 2,
        Charged = 3,
        Rare = 4,
        ChargedMulti = 5,
    }

    private GachaRollButtonType Design => (GachaRollButtonType)_draw.Button.button_design_id;

    public void Show(GachaDraw draw, float scale, Action<GachaDraw> chosen)
    {
        (_draw, _chosen) = (draw, chosen);
        buttonArea.Scale = new Vector2(scale);
        var (face, title) = Look();
        for (var i = 0; i < baseButtons.Count; i++)
            baseButtons[i].Object.IsOn = i == face;
        for (var i = 0; i < buttonTitles.Count; i++)
            buttonTitles[i].IsOn = i == title;
        // This follows IsOpen and not IsAffordable: a player short of orbs can still press, and
        // GachaRoll.Ask then shows him Dialog_GachaBuyOrb.
        baseButtons[face].IsInteractable = draw.IsOpen;
        // IsTicketOnly is asked first, because such a draw reports UsesTickets too once there are
        // enough tickets.
        costIconImage.Sprite = draw.IsTicketOnly ? _rareTicket : draw.UsesTickets ? _ticket : _orb;
        costText.Text = draw.IsAffordable ? $"{draw.Cost:#,0}" : DefineTexts.ToRichTextFormat_FontColor($"{draw.Cost:#,0}", DefineFontColor.ORVEL_OVERFLOW.Hex);
        messageText.Text = Message();
        gachaMessageBG.IsOn = messageText.Text.Length > 0;
    }

    public void OnChosen() => _chosen(_draw);

    /// <summary>
    /// Both numbers are indices, into baseButtons and buttonTitles. The first matching arm wins, so
    /// Charged with several cards has to stand before plain Charged. A Charged button for one card
    /// with a daily limit gives (2, 3). Single, Multi and unknown ids go by the number of cards:
    /// ten give (1, 1).
    /// </summary>
    private (int Face, int Title) Look() => Design switch
    {
        GachaRollButtonType.Charged when _draw.Cards > 1 => (2, 4),
        GachaRollButtonType.Charged => (2, _draw.Button.limit_type == gachabuttonmaster_limit_type_DEF.DAILY_LIMIT ? 3 : 2),
        GachaRollButtonType.ChargedMulti => (2, 4),
        GachaRollButtonType.Rare => (3, 2),
        _ => _draw.Cards > 1 ? (1, 1) : (0, 0),
    };

    /// <summary>What is promised for a ten-draw holds only for orbs.</summary>
    private string Message() => _draw switch
    {
        { Remaining: not GachaDraw.Unlimited } => $"残り{_draw.Remaining}回",
        { IsTicketOnly: true } => "チケット",
        { UsesTickets: true } => "",
        _ => BUTTON_MESSAGE.ElementAtOrDefault(_draw.Button.button_decoration_id) ?? "",
    };
}
