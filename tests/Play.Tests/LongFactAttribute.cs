namespace Orvel.Play.Tests;

/// <summary>A test that takes its time, as whole matches between real programs do.</summary>
internal sealed class LongFactAttribute : FactAttribute
{
    public LongFactAttribute()
    {
        if (Environment.GetEnvironmentVariable("ORVEL_LONG_TESTS") != "1")
            Skip = "Runs with ./test --long.";
    }
}
