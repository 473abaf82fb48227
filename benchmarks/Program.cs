using Kavora.Benchmarks;

// Each part measures in a process of its own, started by the one that writes the table.
switch (args.FirstOrDefault())
{
    case null:
        return Table.Write();
    case "start":
        Road.Measure(args[1]);
        return 0;
    case "frame":
        SpinningFrame.Measure();
        return 0;
    case "feature":
        FeatureFrame.Measure();
        return 0;
    case "speed":
        Speed.Measure();
        return 0;
    case "memory":
        Memory.Measure();
        return 0;
    case "pay-back":
        return PayBack.Measure(args[1..]);
    default:
        Console.Error.WriteLine($"{args[0]} is no part; the parts are start, frame, feature, speed, memory and pay-back");
        return 2;
}
