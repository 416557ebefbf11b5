using BrindleCove.Desktop;
using BrindleCove.Engine;

return DesktopGame.Run(args, new HostOptions());
