using Orvel.Engine;
using R3;

namespace Orvel.Game;

public static class GraphicExpansion
{
    /// <summary>Takes each value as the alpha of what is drawn, while that is switched on.</summary>
    public static Observer<float> ToAlphaObserver(this Drawable graphic) => new AlphaObserver(graphic);

    private sealed class AlphaObserver(Drawable graphic) : Observer<float>
    {
        protected override void OnNextCore(float value)
        {
            if (graphic.IsOn)
                graphic.Alpha = value;
        }

        protected override void OnErrorResumeCore(Exception error) => Errors.Report(graphic.ToString(), error);

        protected override void OnCompletedCore(Result result)
        {
        }
    }
}
