using Fenggu.Desktop;

Log.Written += (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine($"{level}: {text}");
};
try
{
    return Launcher.Run(Settings.Read(args));
}
catch (CannotStartException reason)
{
    Launcher.Tell(reason.Message);
    return 1;
}
