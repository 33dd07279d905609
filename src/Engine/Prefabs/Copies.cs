namespace Orvel.Engine;

/// <summary>
/// Copies of live objects and of the originals of prefabs: placement, flags and every field that a prefab can set, at their
/// present values. References inside point into the copy, others stay. Listeners, routines and private state are not copied.
/// </summary>
public static class Copies
{
    /// <summary>Copies an object with all below it, under a parent or to the top level.</summary>
    public static SceneObject Copy(this SceneObject original, SceneObject? parent = null)
    {
        Birth.Open();
        SceneObject copy;
        try { copy = Copier.CopyTree(original, parent); }
        catch
        {
            Birth.Abandon(null);
            throw;
        }
        copy.Name = $"{original.Name}(Clone)";
        Birth.Close(copy);
        return copy;
    }

    /// <summary>Copies the component's whole object and answers the same component of the copy.</summary>
    public static T Copy<T>(this T original, SceneObject? parent = null) where T : Component
    {
        var place = original.Object.Components.ToList().IndexOf(original);
        return (T)original.Object.Copy(parent).Components[place];
    }

    /// <summary>Adds a copy next to a template that is itself switched off.</summary>
    public static T AddCopy<T>(this T template) where T : Component
    {
        var copy = template.Copy(template.Object.Parent);
        copy.Object.IsOn = true;
        return copy;
    }
}
