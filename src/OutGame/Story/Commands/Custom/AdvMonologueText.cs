/*
 * Fades a label in or out: the monologue, or the speech title if argument 6 is true. A row with a
 * text switches the label on at alpha 0, enters the text in the backlog without a name and fades
 * it to 1; a row without one fades the label to 0 and then switches it off.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Writes over the picture what nobody says. Without a text it goes.</summary>
internal sealed class AdvMonologueText(StoryRow row) : StoryFadeCommand(row)
{
    private const float UsualSeconds = 0.2f;

    public override IEnumerator? Run(StoryEngine engine)
    {
        if ((Truth(6) ? engine.Window.SpeechTitleText : engine.Window.MonologueText) is not { } label)
            return null;
        var place = label.Object.Position;
        label.Object.Position = new Vector2(Number(1, place.X), Number(2, place.Y));
        var text = engine.Parameters.Fill(Row.Text ?? "");
        if (text == "" && !label.Object.IsOn)
            return null;
        if (text != "")
        {
            (label.Object.IsOn, label.Text, label.Color) = (true, text, label.Color.WithAlpha(0));
            engine.Backlog.Add(new StoryLogEntry("", text));
        }
        Tween.StopAll(label.Object); // A title may have to go while it still comes.
        // The fade starts from the present alpha, so a label caught half shown goes from there
        // without a jump.
        return WaitFor(Tween.Number(label.Object, label.Color.A, text == "" ? 0 : 1, Number(3, UsualSeconds), alpha => label.Color = label.Color.WithAlpha(alpha))
            .Then(() => label.Object.IsOn = text != ""));
    }
}
