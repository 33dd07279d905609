namespace Orvel.Engine;

/// <summary>The attachments that a figure has for its slots.</summary>
/// <param name="Attachments">By the number of the slot; the first one is shown unless something else is said.</param>
public sealed record Skin(string Name, Attachment[][] Attachments)
{
    public Attachment? Find(int slot, string name)
    {
        foreach (var attachment in Attachments[slot])
            if (attachment.Name == name)
                return attachment;
        return null;
    }
}
