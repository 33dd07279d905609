using System.Collections;

namespace Orvel.Engine;

/// <summary>The pages of all sprites and skeletons that the fields of a prefab hold, and not those that a later line has replaced.</summary>
internal static class NamedPages
{
    public static HashSet<SpritePage> Of(SceneObject original)
    {
        HashSet<SpritePage> pages = [];
        foreach (var x in original.WithAllBelow())
            foreach (var component in x.Components)
                foreach (var member in component.Filled)
                    Add(member.Get(component), pages);
        return pages;
    }

    private static void Add(object? value, HashSet<SpritePage> pages)
    {
        if (value is Sprite sprite)
            pages.Add(sprite.Page);
        else if (value is Skeleton skeleton)
            pages.UnionWith(skeleton.Pages);
        else if (value is IList items)
            foreach (var item in items)
                Add(item, pages);
        else if (value != null && Records.IsRecord(value.GetType()))
            foreach (var member in TypeMembers.Of(value.GetType()).All)
                Add(member.Get(value), pages);
    }
}
