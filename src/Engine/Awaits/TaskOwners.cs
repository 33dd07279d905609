namespace Orvel.Engine;

/// <summary>Tasks that nobody awaits.</summary>
public static class TaskOwners
{
    /// <summary>Lets a task run on its own; its error reaches the error handler with the owner's name, its cancelling nobody.</summary>
    public static async void Forget(this Task task, object owner)
    {
        try { await task; }
        catch (Exception error) { Errors.Report(owner.ToString() ?? "a task", error); }
    }
}
