namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InFile()
    {
        var file = Container(9, File, Blank.View("file-panel"));
        file.Opened.Says(Line(50));
        Empties(File, file.Collectable(Knife, Blank.Part("knife")));
    }
}
