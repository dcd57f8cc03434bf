using Fenggu.Tools;

var commands = Discover.All<IDevCommand>();
if (commands.Find(command => command.Name == args.FirstOrDefault()) is not { } chosen)
{
    foreach (var command in commands) Console.Error.WriteLine($"./dev {command.Name} {command.Usage}");
    Console.Error.WriteLine("./dev format [--verify-no-changes]  lays the code out");
    return 2;
}

var errors = 0;
Log.Written += (level, text) =>
{
    if (level != LogLevel.Error) return;
    errors++;
    Console.Error.WriteLine(text);
};
try
{
    return Math.Max(chosen.Run(Arguments.For(chosen, args[1..])), errors > 0 ? 1 : 0);
}
catch (UsageException wrong)
{
    Console.Error.WriteLine($"{wrong.Message}\n./dev {chosen.Name} {chosen.Usage}");
    return 2;
}
