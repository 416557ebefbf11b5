using BrindleCove.Content.Baking;
using BrindleCove.Desktop;
using BrindleCove.Game;
using BrindleCove.Play;

try
{
    return DesktopGame.Run(args, Bakery.Folder, options =>
    {
        Bakery.Bake([Bakery.NameOf(options.Scene)]);
        var content = BakedContent.Open(Bakery.Folder);
        return content with { Scenes = new ScenesOnDemand(content.Scenes, options.Scene) };
    });
}
catch (BakeException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
