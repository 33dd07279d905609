using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Changes the light on a picture, or gives it back the first one.</summary>
internal sealed class AdvSetBGColor(StoryRow row) : StoryFadeCommand(row)
{
    /// <summary>The first colours of pictures, by the names of their objects; they hold for the whole run.</summary>
    private static readonly Dictionary<string, Color> COLOR_LIST = [];

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (Row.Arg(1) == "")
            Log.Error("Arg1がnullです。色を変更する対象の名前を入力してください");
        if (engine.FindObject(Row.Arg(1))?.Get<Image>() is not { } image)
            return null;
        COLOR_LIST.TryAdd(Row.Arg(1), image.Color);
        var (color, seconds) = (image.Color, 1f);
        new StoryOptions()
            .Number("r", share => color = color with { R = share })
            .Number("g", share => color = color with { G = share })
            .Number("b", share => color = color with { B = share })
            .Number("a", share => color = color with { A = share })
            .Number("time", time => seconds = time)
            .Read(Row.Arg(2));
        if (Truth(6))
            color = COLOR_LIST[Row.Arg(1)];
        if (seconds <= 0)
        {
            image.Color = color;
            return null;
        }
        var from = image.Color;
        return WaitFor(Tween.Run(image.Object, seconds, share => image.Color = Color.Blend(from, color, share)));
    }
}
