using Orvel.Engine;

namespace Orvel.Game;

public partial class FairPlayPointMeter
{
    /// <summary>The colour from a number of points on.</summary>
    [Serializable]
    public sealed class ColorSetting
    {
        public float thresholdPoint;
        public Color color;
    }
}
