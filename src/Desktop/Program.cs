using BrindleCove.Desktop;

return DesktopGame.Run(args, content: Path.Combine(AppContext.BaseDirectory, "baked"));
