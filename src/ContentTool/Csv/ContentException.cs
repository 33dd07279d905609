namespace Orvel.ContentTool;

/// <summary>A fault in a content file. The text has the form that build tools turn into a link to the line.</summary>
public sealed class ContentException(string file, int line, string fault)
    : Exception($"{file}({line}): error : {fault}");
