namespace Orvel.Benchmarks;

/// <summary>Something that must be fast. Every class that implements this can be run by its name.</summary>
internal interface IBenchmark
{
    string Name { get; }

    IEnumerable<Measurement> Run();
}
