using BrindleCove.Content.Baking;
using BrindleCove.Desktop;
using BrindleCove.Play;

try
{
    if (BakeBehind.Run(args) is { } exitCode)
        return exitCode;
    return DesktopGame.Run(args, Bakery.Folder, options => new BakeBehind(options.Scene));
}
catch (BakeException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
