using Orvel.Server;

// A server of its own for tests that kill it: it tells its address and runs until then.
await using var server = await GameServer.StartAsync(new ServerSettings { DataFolder = args[0], ContentFolder = args[1] });
Console.WriteLine(server.Address);
await Task.Delay(Timeout.Infinite);
