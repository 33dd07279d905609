namespace Orvel.Engine;

/// <summary>A place in the order of a figure's parts. It shows one attachment at a time, or none.</summary>
/// <param name="Bone">Number of the bone that carries what the slot shows, unless a part has a bone of its own name.</param>
/// <param name="Leader">Number of the slot whose attachment this one takes part in: brows belong to the face. −1 for none.</param>
public sealed record Slot(string Name, int Bone, int Leader = -1);
