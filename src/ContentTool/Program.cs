using Orvel.ContentTool;

if (args is not ["masters", var content, var target])
{
    Console.Error.WriteLine("usage: ContentTool masters CONTENT TARGET");
    return 2;
}

var faults = MasterPacker.Pack(content, Path.Combine(target, "masters"));
foreach (var fault in faults)
    Console.Error.WriteLine(fault);
if (faults.Count > 0)
    return 1;
PagePacker.Pack(content, Path.Combine(target, "pages"));
return 0;
