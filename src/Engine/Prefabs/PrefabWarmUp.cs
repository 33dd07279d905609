/*
 * Prepares the engine's code ahead of its first use. Run reads the type names, compiles the listed
 * readers, then goes through the component types of the engine's assembly, filling the member
 * cache and compiling each. The caches it fills in TypeNames and TypeMembers are behind locks, so
 * other threads may ask for them meanwhile.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Orvel.Engine;

/// <summary>
/// The first screen of a run would wait for the machine code of all that reads and makes it. The program has it compiled on
/// another thread while its window opens.
/// </summary>
internal static class PrefabWarmUp
{
    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Type[] Readers =
    [
        typeof(SourceReader), typeof(SourceLine), typeof(Token), typeof(Cursor), typeof(Prefab), typeof(PrefabBuilder), typeof(ElementKind),
        typeof(PlaceReader), typeof(Extent), typeof(ValueReader), typeof(References), typeof(Member), typeof(TypeMembers), typeof(Records),
        typeof(Copier), typeof(Copies), typeof(Birth), typeof(SceneObject), typeof(Rectangle), typeof(Component), typeof(Resources), typeof(TextArchive),
        typeof(Callbacks), typeof(ChildList), typeof(ComponentList), typeof(ColorNames), typeof(Color), typeof(TextStyle), typeof(TextBlock), typeof(Layouts),
    ];

    public static void Run()
    {
        // Called for its side effect, reading the names of the loaded assemblies; the result isn't
        // needed.
        TypeNames.InUse(typeof(Button));
        foreach (var type in Readers)
            Compile(type);
        foreach (var type in typeof(Component).Assembly.GetTypes())
        {
            if (!type.IsAssignableTo(typeof(Component)))
                continue;
            TypeMembers.Of(type);
            Compile(type);
        }
    }

    private static void Compile(Type type)
    {
        // Abstract methods have no body, and open generic ones can't be compiled before their type
        // arguments are known.
        foreach (var method in type.GetMembers(All).OfType<MethodBase>())
            if (!method.IsAbstract && !method.ContainsGenericParameters)
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
        // Lambdas and iterators keep their bodies in nested types.
        foreach (var nested in type.GetNestedTypes(All))
            if (!nested.ContainsGenericParameters)
                Compile(nested);
    }
}
