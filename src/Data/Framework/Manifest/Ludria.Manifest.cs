/*
 * Keeps in one JSON file which version of each content list is in use. Loading starts from the
 * shipped lists and takes over stored entries only where the identity matches. A change reads the
 * whole manifest, alters it and writes it back, and nothing is kept in memory between calls.
 */
using System.Text.Json;
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>What the game is and which content it uses.</summary>
public static partial class Ludria
{
    private const string ManifestDomain = "app", ManifestFile = "app.runtimemanifest";

    /// <summary>
    /// Only the version is filled in; the other values stay empty.
    /// </summary>
    public static BuildManifestObject Manifest_GetBuildManifest() => new(Device.Version);

    /// <summary>A manifest that cannot be read counts as none.</summary>
    public static RuntimeManifestObject Manifest_LoadRuntimeManifest()
    {
        try
        {
            // A missing or empty file, a JSON null and a null resourceInfos all lead to the
            // shipped lists below.
            if (Persist_Load(ManifestDomain, ManifestFile) is { Length: > 0 } text && JsonSerializer.Deserialize<RuntimeManifestObject>(text) is { resourceInfos: not null } stored)
                return new RuntimeManifestObject().UpdateFromStored(stored);
        }
        catch (JsonException error)
        {
            Log.Warning($"'{ManifestFile}' cannot be read: {error.Message}");
        }
        return new RuntimeManifestObject();
    }

    /// <summary>False when it could not be stored.</summary>
    public static bool Manifest_UpdateRuntimeManifest(RuntimeManifestObject manifest) => Persist_Update(ManifestDomain, ManifestFile, JsonSerializer.Serialize(manifest));

    /// <summary>
    /// Without the file, the next load gives the shipped lists again.
    /// </summary>
    public static void Manifest_RestoreRuntimeManifest() => Persist_Delete(ManifestDomain, ManifestFile);

    /// <summary>Tells a server which content is used here.</summary>
    public static string Manifest_ResourceVersionDescription() =>
        string.Join(",", Manifest_LoadRuntimeManifest().resourceInfos.Select(static x => $"{x.listIdentity}:{x.listVersion}"));

    /// <summary>
    /// Only the entry with the list's identity gets the new version; an identity that the manifest
    /// lacks adds no entry.
    /// </summary>
    private static void RememberVersion(AssetBundleList list) => Manifest_UpdateRuntimeManifest(new RuntimeManifestObject(
        [.. Manifest_LoadRuntimeManifest().resourceInfos.Select(x => x.listIdentity == list.identity ? x with { listVersion = list.version } : x)]));
}
