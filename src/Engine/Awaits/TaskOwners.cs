namespace Orvel.Engine;

/// <summary>Tasks that nobody awaits.</summary>
public static class TaskOwners
{
    /// <summary>Lets a task run on its own; its error reaches the error handler with the owner's name, its cancelling nobody.</summary>
    public static void Forget(this Task task, object owner)
    {
        if (task.IsCompleted)
            ReportError();
        else
            task.GetAwaiter().OnCompleted(ReportError);

        void ReportError()
        {
            if (task.Exception is { } error)
                Errors.Report(owner.ToString() ?? "a task", error.GetBaseException());
        }
    }
}
