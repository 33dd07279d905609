using System.Globalization;
using System.Runtime.CompilerServices;

namespace Orvel;

/// <summary>Numbers, dates and the order of names read the same on every machine. Each program and all tests begin with it.</summary>
file static class Culture
{
    [ModuleInitializer]
    internal static void Use() =>
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.GetCultureInfo("ja-JP");
}
