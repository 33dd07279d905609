/*
 * Writes a cue sheet as a zip archive into the temporary folder and reads it back through
 * CueSheet. Sound tests take their cues from it by name, and Dispose deletes the file.
 */
using System.IO.Compression;

namespace Orvel.Engine.Tests;

/// <summary>A small cue sheet with a second of a steady tone, a short one, and two pieces of music.</summary>
internal sealed class SheetFile : IDisposable
{
    private readonly string _path = Path.Combine(Path.GetTempPath(), $"orvel-{Guid.NewGuid():N}.acb");

    public SheetFile()
    {
        // The block closes the archive before the sheet is read; the zip's directory is written
        // only then.
        using (var archive = ZipFile.Open(_path, ZipArchiveMode.Create))
        {
            Add("cues.txt", "tone SE patch tone\nblip SE patch blip\nsong BGM score song\nloop BGM score loop\n");
            Add("a.patch", "tone\n  sine note=A4 for=1 env=0.001/0.1/1/0.001\nblip\n  sine note=A4 for=0.1\n");
            Add("song.score", "play A\ntrack lead tone\nsection A\nchords I\nlead 1 - - -\n");
            Add("loop.score", "play ( A )\ntrack lead tone\nsection A\nchords I\nlead 1 - - -\n");

            void Add(string name, string text)
            {
                // Closed at the end of each Add, since an archive being created allows just one
                // open entry at a time.
                using var writer = new StreamWriter(archive.CreateEntry(name).Open());
                writer.Write(text);
            }
        }
        Sheet = CueSheet.Read(_path);
    }

    public CueSheet Sheet { get; }

    public Cue this[string cue] => Sheet.Find(cue)!;

    public void Dispose() => File.Delete(_path);
}
