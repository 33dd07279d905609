namespace Orvel.Engine;

/// <summary>How loud people find a sound, as broadcasters measure it.</summary>
internal static class Loudness
{
    private const int Window = Sound.Rate / 10 * 2, WindowsOfPiece = 4;
    private const float Offset = -0.691f;
    private const double Silence = 1e-7, ShareOfQuiet = 0.1;

    /// <summary>Loudness of the loudest tenth of a second, in LUFS.</summary>
    /// <param name="samples">Left and right in turn.</param>
    public static float OfLoudestMoment(float[] samples)
    {
        double sum = 0, loudest = Silence;
        var squares = Squares(samples);
        for (var i = 0; i < samples.Length; i++)
        {
            sum += squares[i] - (i >= Window ? squares[i - Window] : 0);
            loudest = Math.Max(loudest, sum);
        }
        return ToLufs(loudest * 2 / Window);
    }

    /// <summary>Loudness of a whole piece, in LUFS. Rests and what is much quieter than the rest don't count.</summary>
    public static float OfPiece(float[] samples)
    {
        var parts = Squares(samples).Chunk(Window * WindowsOfPiece).Select(static part => part.Average() * 2.0).Where(static energy => energy > Silence).ToList();
        return parts.Count == 0 ? float.NegativeInfinity : ToLufs(parts.Where(energy => energy > parts.Average() * ShareOfQuiet).Average());
    }

    private static float ToLufs(double energy) => Offset + 10 * (float)Math.Log10(energy);

    private static float[] Squares(float[] samples)
    {
        Ear[] ears = [new(), new()];
        var squares = new float[samples.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            var heard = ears[i % 2].Hear(samples[i]);
            squares[i] = heard * heard;
        }
        return squares;
    }

    /// <summary>Hears high sound better than low. The numbers are those of the standard for this sample rate.</summary>
    private sealed class Ear
    {
        private double _x1, _x2, _y1, _y2, _z1, _z2;

        public float Hear(float x)
        {
            var y = 1.53084123 * x - 2.6509799951 * _x1 + 1.1690790799 * _x2 + 1.6636551132 * _y1 - 0.712595428 * _y2;
            var z = y - 2 * _y1 + _y2 + 1.9891696736 * _z1 - 0.9891990357 * _z2;
            (_x2, _x1, _y2, _y1, _z2, _z1) = (_x1, x, _y1, y, _z1, z);
            return (float)z;
        }
    }
}
