namespace Orvel.Game;

/// <summary>What is known of this build of the game.</summary>
public sealed record BuildManifestObject(string appVersion = "", string buildNo = "", string buildMessage = "", string buildDate = "", string scmCommitId = "", string scmBranch = "");
