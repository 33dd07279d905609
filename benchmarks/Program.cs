using System.Reflection;
using Orvel.Benchmarks;

// dotnet run -c Release --project benchmarks -- [NAME ...]
var benchmarks = Assembly.GetExecutingAssembly().GetTypes()
    .Where(type => type.IsAssignableTo(typeof(IBenchmark)) && !type.IsInterface)
    .Select(type => (IBenchmark)Activator.CreateInstance(type)!)
    .Where(benchmark => args.Length == 0 || args.Contains(benchmark.Name))
    .OrderBy(benchmark => benchmark.Name)
    .ToList();

var slow = 0;
foreach (var benchmark in benchmarks)
{
    // A benchmark that ran the game has bound this thread's awaits to frames that nobody runs any more.
    SynchronizationContext.SetSynchronizationContext(null);
    foreach (var (what, value, unit, limit) in benchmark.Run())
    {
        slow += value > limit ? 1 : 0;
        Console.WriteLine($"{benchmark.Name,-12} {what,-50} {value,10:N1} {unit,-4} {(value > limit ? $"over {limit:N0}" : "")}");
    }
}

return benchmarks.Count == 0 ? 2 : slow == 0 ? 0 : 1;
