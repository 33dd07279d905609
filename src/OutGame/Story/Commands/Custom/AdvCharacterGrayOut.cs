/*
 * Fades each character layer to white if its object's name is among the row's arguments, and to
 * the shade otherwise; a row that names nobody shades them all.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Puts everybody into the shade but those who speak.</summary>
internal sealed class AdvCharacterGrayOut(StoryRow row) : StoryCommand(row)
{
    private const float FadeTime = 0.2f;

    private static readonly Color Shade = new(0.9f, 0.88f, 0.96f);

    public override IEnumerator? Run(StoryEngine engine)
    {
        foreach (var layer in engine.Stage.Characters)
            layer.FadeTo(Row.Arguments.Contains(layer.Object.Name) ? Color.White : Shade, FadeTime);
        return null;
    }
}
