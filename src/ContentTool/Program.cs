using Orvel.ContentTool;

if (args is not ["masters", var content, var target])
{
    Console.Error.WriteLine("usage: ContentTool masters CONTENT TARGET");
    return 2;
}

var faults = MasterPacker.Pack(content, target);
foreach (var fault in faults)
    Console.Error.WriteLine(fault);
return faults.Count == 0 ? 0 : 1;
