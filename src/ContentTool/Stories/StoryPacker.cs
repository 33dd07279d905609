using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>Packs the scenes of content/stories, each as a chapter of its own, so that only its own voices and pictures load.</summary>
public static class StoryPacker
{
    /// <summary>Answers the faults, each with file and line.</summary>
    public static IReadOnlyList<string> Pack(string content, string target)
    {
        var faults = new List<string>();
        var archive = new TextArchive();
        var known = new StoryContent(content);
        foreach (var scene in StoryScene.ReadAll(Path.Combine(content, "stories")))
            archive.Add($"{scene.Number}{StoryChapter.Extension}", scene.Heading.File, StoryWriter.Write(known, scene, faults).Write());
        if (faults.Count > 0)
            return faults;
        Directory.CreateDirectory(target);
        archive.Write(Path.Combine(target, TextArchive.FileName), content);
        return faults;
    }
}
