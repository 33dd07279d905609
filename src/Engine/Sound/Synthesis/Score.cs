namespace Orvel.Engine;

/// <summary>A piece of music, written out note by note. Places and lengths are counted in beats.</summary>
internal sealed class Score
{
    public double Tempo { get; set; } = 120;

    public int BeatsPerBar { get; set; } = 4;

    /// <summary>Where the middle of a beat lies; 0.5 is straight.</summary>
    public double Swing { get; set; } = 0.5;

    public float Gain { get; set; } = 1;

    public double EchoBeats { get; set; } = 0.75;

    public List<ScoredNote> Notes { get; } = [];

    public double LoopStart { get; set; }

    public double End { get; set; }

    public bool Loops { get; set; }

    /// <summary>Without what rings on after the last beat.</summary>
    public double Seconds => End * 60 / Tempo;
}
