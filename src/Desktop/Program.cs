using System.Globalization;
using Fenggu.Desktop;

// DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=0 brings the system's commas and minus signs back, which the painters' figures don't have.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
Log.Written += (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine($"{level}: {text}");
};
Notice.HasReader = !args.Any(word => word is "--trace" or "--guest");
try
{
    return Launcher.Run(Settings.Read(args));
}
catch (CannotStartException reason)
{
    Notice.Show(reason.Message);
}
catch (Exception fault)
{
    Log.Error($"{fault}");
    Notice.Show("游戏出错，只能关闭。请重新打开；若仍打不开，请重新下载，把整个文件夹解压出来再运行。");
}
return 1;
